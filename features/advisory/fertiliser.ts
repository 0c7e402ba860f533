import { hasSowingDate } from './cropFacts';
import type { CropData } from './types';

/** The phosphate product that a combination starts from, by its parts of N, P and K in a hundred. */
const phosphates = [
  { name: 'dap', n: 0.18, p: 46, k: 0 },
  { name: '10:26:26', n: 0.1, p: 26, k: 0.26 },
  { name: '20:20:00:13', n: 0.2, p: 20, k: 0 },
  { name: '12:32:16', n: 0.12, p: 32, k: 0.16 },
] as const;

export interface Combination {
  /** The phosphate product: a grade, or "dap". */
  name: (typeof phosphates)[number]['name'];
  /** Kilograms for the whole farm. */
  urea: number;
  phosphate: number;
  mop: number;
}

export type AreaUnit = 'acre' | 'hectare' | 'gunta';

export const areaUnits: readonly AreaUnit[] = ['acre', 'hectare', 'gunta'];

export const isAreaUnit = (unit: unknown): unit is AreaUnit => areaUnits.includes(unit as AreaUnit);

const scaleToFarm: Record<AreaUnit, (perAcre: number, area: number) => number> = {
  acre: (perAcre, area) => perAcre * area,
  hectare: (perAcre, area) => perAcre * 2.47 * area,
  gunta: (perAcre, area) => (perAcre * area) / 40,
};

/**
 * What a farm needs of each combination. N, P and K are kilograms an acre. The whole phosphorus
 * comes from one product; urea and potash top up what it doesn't bring along.
 */
export function calculateFertilisers(
  [n, p, k]: readonly [n: number, p: number, k: number],
  area: number,
  unit: AreaUnit,
): Combination[] {
  const onFarm = (perAcre: number) => scaleToFarm[unit](Math.max(0, perAcre), area);
  return phosphates.map((product) => {
    const phosphate = (p * 100) / product.p;
    return {
      name: product.name,
      urea: onFarm(((n - product.n * phosphate) * 100) / 46),
      phosphate: onFarm(phosphate),
      mop: onFarm(((k - product.k * phosphate) * 100) / 60),
    };
  });
}

/** The area as the farmer types it: "12", "12." and "12.5", but not empty. */
export const isAreaText = (text: string): boolean => /^\d+\.?\d*$/.test(text);

export const isNutrientText = (text: string): boolean => /^\d*$/.test(text);

/** Without an area there is nothing to calculate or save. */
export const isAreaMissing = (text: string): boolean => text === '' || text === '0.0';

/**
 * What the farmer saved, with all its decimals: the field has room for three. An area of 0 came with the
 * sowing date alone.
 */
export const writeOwnArea = (area: number | null | undefined): string =>
  (area ? Number(area).toFixed(3) : '').replace(/0{1,2}$/, '');

export const addHalf = (text: string): string => (Number(text) + 0.5).toFixed(1);

/** Stops at nothing: there is no field smaller than that. */
export const takeHalf = (text: string): string =>
  Number(text) > 0 ? Math.max(0, Number(text) - 0.5).toFixed(1) : text;

/** The fields of N, P and K as texts. */
export type NutrientTexts = [n: string, p: string, k: string];

export const noNutrients: NutrientTexts = ['', '', ''];

const write = (
  values: readonly number[] | null | undefined,
  toText: (value: number) => string,
): NutrientTexts =>
  values?.length ? [toText(values[0]!), toText(values[1]!), toText(values[2]!)] : noNutrients;

/** What the farmer saved: there a 0 was not given. */
export const writeOwnNutrients = (npk: readonly number[] | null | undefined): NutrientTexts =>
  write(npk, (value) => (value ? String(value) : ''));

/** What is recommended: there a 0 is an amount. */
export const writeRecommendedNutrients = (
  npkValues: readonly number[] | null | undefined,
): NutrientTexts => write(npkValues, (value) => String(value ?? ''));

export interface CalculatorInputs {
  unit: AreaUnit;
  area: string;
  nutrients: NutrientTexts;
}

/** What the calculator begins with: the farmer's own field, or what the crop needs. */
export function getDefaults(cropData: CropData, isUserCrop: boolean): CalculatorInputs {
  const { farmArea, npk, npkValues } = cropData;
  const recommended = writeRecommendedNutrients(npkValues);
  const unit = cropData.farmAreaType || 'acre';
  const isOwnField = isUserCrop && hasSowingDate(cropData);
  return {
    // An area in a unit that nobody knows says nothing.
    ...(isOwnField && isAreaUnit(unit)
      ? { unit, area: writeOwnArea(farmArea) }
      : { unit: 'acre', area: '' }),
    nutrients:
      isOwnField && Array.isArray(npk) && npk.some(Boolean) ? writeOwnNutrients(npk) : recommended,
  };
}
