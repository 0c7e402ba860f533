/*
 * Cuts the crops into rows of four tiles and hands the tapped crop back through `onSelect`.
 */
import { View } from 'react-native';

import { globalStyles } from '@/core/theme';
import { formatFlatListData } from '@/core/utils';

import { CropSmallTile, type CropTileRecord } from '../media/CropSmallTile';

const COLUMNS = 4;

interface CropGridProps<Crop extends CropTileRecord> {
  crops: readonly Crop[];
  onSelect: (crop: Crop) => void;
}

/** Crops to choose one of, four to a line. For a page that scrolls as a whole. */
export function CropGrid<Crop extends CropTileRecord>({ crops, onSelect }: CropGridProps<Crop>) {
  const cells = formatFlatListData(crops, COLUMNS) ?? [];
  // The cell count has to be a multiple of 4, because a fractional row count is cut down: 8 cells
  // give rows 0–3 and 4–7, but of 6 only the first four would be drawn.
  const rows = Array.from({ length: cells.length / COLUMNS }, (_, row) =>
    cells.slice(row * COLUMNS, (row + 1) * COLUMNS),
  );
  return rows.map((row) => (
    <View key={row[0]!.id} style={globalStyles.rowContentStart}>
      {row.map((cell) => (
        <CropSmallTile key={cell.id} cropData={cell} onSelect={() => onSelect(cell as Crop)} />
      ))}
    </View>
  ));
}
