import dayjs from 'dayjs';

interface TitledEntry {
  id: string;
  title: string;
}

export const getUserFullname = (firstName?: string | null, lastName?: string | null): string =>
  [firstName, lastName].filter(Boolean).join(' ');

const getTitleByCode = (entries: readonly TitledEntry[], code: string): string | undefined =>
  (entries.find(({ id }) => id === code) ?? entries[0])?.title;

/** Title of a language of the settings; the first one's for an unknown code. */
export const getUserLanguageByCode = getTitleByCode;

/** Title of a farmer type; the first one's for an unknown code. */
export const getUserTypeByCode = getTitleByCode;

/** Clock text such as "01:15" or "01:02:05"; hours only when there are any. */
export function getHourMinSecFromSecs(value: number | string): string {
  const total = Math.max(0, parseInt(String(value), 10) || 0);
  const hours = Math.floor(total / 3600);
  const parts = [Math.floor(total / 60) % 60, total % 60];
  return (hours ? [hours, ...parts] : parts).map((part) => String(part).padStart(2, '0')).join(':');
}

/** Place label of a post, from its tags: crop, district, state, country, postcode, language. */
export function getUserLocationByTags(
  tags: readonly (string | null | undefined)[] | null | undefined,
): string {
  const place = tags?.[2] || tags?.[3];
  return place ? `${place} ` : '';
}

const longestHeaderTitle = 15;

export function getTrimmedHeaderTitle(title: string | null | undefined): string {
  const text = title ?? '';
  return text.length > longestHeaderTitle ? `${text.slice(0, longestHeaderTitle)}...` : text;
}

export const getCropDetailsByCropId = <Crop extends { id: string }>(
  crops: readonly Crop[],
  cropId: string,
): Crop | undefined => crops.find((crop) => crop?.id === cropId);

/** True while today lies in a week range of a crop, counted from its sowing; weeks start at 1. */
export function getCurrentWeekFlag(
  sowingDate: string | number | Date | null | undefined,
  startWeek: number,
  endWeek: number,
): boolean {
  const now = dayjs();
  const sown = dayjs(sowingDate);
  return (
    now.isAfter(sown.add(7 * (startWeek - 1), 'day')) && now.isBefore(sown.add(7 * endWeek, 'day'))
  );
}

/** Place of a week block in the list that stands under `key`; −1 when it isn't there. */
export const getStageTaskIndexBasedOnStageType = <Key extends number | string>(
  groups: { readonly [K in Key]?: readonly { stageName: string }[] },
  key: Key,
  stageName: string,
): number => (groups[key] ?? []).findIndex((block) => block.stageName === stageName);
