/*
 * Turns a map's props into plain data: a MapLibre style with raster pictures below and an optional
 * outline above, and a box for the first view. The outline comes as text and is parsed first. Its
 * source and the two layers that draw it are added together or not at all, because a layer can't
 * name a source that the style lacks.
 */
import type { GeoJSON } from 'geojson';
import type { StyleSpecification } from 'maplibre-gl';

import type { MapRegion, PlotMapProps } from './types';

function readOutline(text: string | null | undefined): GeoJSON | undefined {
  try {
    // JSON such as null or {} parses well but has no type, so it counts as no outline; which type
    // it is isn't checked.
    const outline = JSON.parse(text ?? '') as Partial<GeoJSON> | null;
    return outline?.type ? (outline as GeoJSON) : undefined;
  } catch {
    return undefined;
  }
}

/** The whole map in the form that the phone's and the browser's engine share. */
export function makeMapStyle({
  tiles,
  attribution,
  outline,
}: Pick<PlotMapProps, 'tiles' | 'attribution' | 'outline'>): Omit<
  StyleSpecification,
  'font-faces'
> {
  const plot = readOutline(outline);
  return {
    version: 8,
    sources: {
      pictures: { type: 'raster', tiles: [tiles], tileSize: 256, maxzoom: 19, attribution },
      ...(plot && { plot: { type: 'geojson', data: plot } }),
    },
    layers: [
      { id: 'pictures', type: 'raster', source: 'pictures' },
      ...(plot
        ? ([
            {
              id: 'ground',
              type: 'fill',
              source: 'plot',
              paint: { 'fill-color': '#f4c444', 'fill-opacity': 0.2 },
            },
            {
              id: 'border',
              type: 'line',
              source: 'plot',
              paint: { 'line-color': '#f4c444', 'line-width': 3 },
            },
          ] as const)
        : []),
    ],
  };
}

/** West, south, east and north of the first view; a region without extent shows a field's surroundings. */
export function getBounds(region: MapRegion): [number, number, number, number] {
  const { latitude, longitude } = region;
  // A delta of 0 or NaN falls back to 0.005: latitude 17 then gives 16.9975 to 17.0025. A negative
  // delta counts by its size, so south stays below north.
  const half = (delta: number) => Math.abs(delta || 0.005) / 2;
  const [high, wide] = [half(region.latitudeDelta), half(region.longitudeDelta)];
  return [longitude - wide, latitude - high, longitude + wide, latitude + high];
}
