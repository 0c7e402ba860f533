import { appStrings } from '@/core/strings';

export type CropTabName = 'advisoryTab' | 'guideTab' | 'protectionTab' | 'calculatorTab';
/** What a tab is called towards the crop choice, which opens another crop on the same one. */
export type CropTabCode = 'cropAdvisory' | 'cropCare' | 'pestCare' | 'fertilizerCal';

interface CropTab {
  name: CropTabName;
  code: CropTabCode;
  title: 'cropadvisory' | 'cropguide' | 'pestguide' | 'fertilizercal';
  errorTitle:
    | 'errorboundarycropcropadvisory'
    | 'errorboundarycropcare'
    | 'errorboundarypestcare'
    | 'errorboundaryfertilizercal';
}

const tabs: readonly CropTab[] = [
  {
    name: 'advisoryTab',
    code: 'cropAdvisory',
    title: 'cropadvisory',
    errorTitle: 'errorboundarycropcropadvisory',
  },
  {
    name: 'guideTab',
    code: 'cropCare',
    title: 'cropguide',
    errorTitle: 'errorboundarycropcare',
  },
  {
    name: 'protectionTab',
    code: 'pestCare',
    title: 'pestguide',
    errorTitle: 'errorboundarypestcare',
  },
  {
    name: 'calculatorTab',
    code: 'fertilizerCal',
    title: 'fertilizercal',
    errorTitle: 'errorboundaryfertilizercal',
  },
];

/** A crop without crop care has only the last two. */
export const getCropTabs = (hasCropCare: boolean): readonly CropTab[] =>
  hasCropCare ? tabs : tabs.slice(2);

/**
 * The screen of a crop, opened on the tab of this code. A crop that lacks the tab opens on its
 * calculator.
 */
export function getCropScreen(hasCropCare: boolean, code: string) {
  const shown = getCropTabs(hasCropCare);
  const found = shown.findIndex((tab) => tab.code === code);
  const tabIndex = found < 0 ? shown.length - 1 : found;
  const { name, title } = shown[tabIndex]!;
  return {
    route: hasCropCare ? ('CropInfoWithCropCare' as const) : ('CropInfoWithoutCropCare' as const),
    tabIndex,
    headerTitle: appStrings[title],
    cropInfoTabCode: code,
    defaultTabCode: name,
  };
}

/** The screen of one of the farmer's crops, on its first tab. */
export const getFirstCropScreen = (hasCropCare: boolean) =>
  getCropScreen(hasCropCare, getCropTabs(hasCropCare)[0]!.code);
