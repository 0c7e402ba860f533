import type {
  AdData,
  AdDraft,
  AdFieldMetadata,
  AdInfoField,
  AdLocationDetails,
  AdMedia,
  FieldChange,
} from './types';

/*
 * What the sell form shows and sends is worked out from its draft, the definitions and the place, so
 * whatever arrives late changes nothing of the seller's.
 */

/** What the form is opened with and what it has learnt since. */
export interface SellFormSources {
  /** The edited ad; null for a new one. */
  adData: AdData | null;
  /** Empty until they are read. */
  definitions: readonly AdFieldMetadata[];
  /** Where a new ad is posted from. */
  place: AdLocationDetails | null;
}

const toKey = (fieldKey: string) => fieldKey.toLowerCase();
const priceKey = toKey('cost');
const addressKey = toKey('addressDetails');

const drawnTypes = ['textinput', 'textarea', 'dropdown'];

const same = (text: string): FieldChange => ({ value: text, selectedValue: text });

/** A list without an empty choice shows its first one when it has no other. */
export const getShownOption = ({ options }: AdFieldMetadata, value: string) =>
  options.find(({ id }) => id === value) ?? options[0];

export const isFieldValid = (required: boolean | undefined, value: string) =>
  !required || value.trim() !== '';

/** Nothing could be chosen from a list that came without its choices. */
const isDrawn = ({ hide, fieldType, options }: AdFieldMetadata) =>
  !hide && drawnTypes.includes(fieldType) && (fieldType !== 'dropdown' || options.length > 0);

function getEntries({ fields }: AdDraft, { adData, definitions, place }: SellFormSources) {
  if (adData) {
    return adData.additionalInfo.map((entry) => ({ ...entry, ...fields[toKey(entry.key)] }));
  }
  return definitions.map(({ fieldKey, fieldLabel, defaultValue }): AdInfoField => {
    const key = toKey(fieldKey);
    const own = (key === addressKey && place?.displayName) || defaultValue;
    return { key: fieldKey, label: fieldLabel, ...same(own), ...fields[key] };
  });
}

/** The draft of a new ad, or the edited one as the seller finds it. */
export const startDraft = (adData: AdData | null): AdDraft => ({
  title: adData?.title ?? '',
  dontDisturb: adData?.dontDisturb ?? false,
  media: adData?.media ?? [],
  waitingFiles: [],
  fields: Object.fromEntries(
    (adData?.additionalInfo ?? []).map(({ key, value, selectedValue }) => [
      toKey(key),
      { value, selectedValue },
    ]),
  ),
});

/** The form as it stands. */
export function getSellForm(draft: AdDraft, sources: SellFormSources) {
  const { adData, definitions, place } = sources;
  const entries = getEntries(draft, sources);
  const shownFields = definitions.flatMap((definition) => {
    if (!isDrawn(definition)) return [];
    const entry = entries.find(({ key }) => toKey(key) === toKey(definition.fieldKey));
    if (!entry) return [];
    const option =
      definition.fieldType === 'dropdown' ? getShownOption(definition, entry.value) : undefined;
    return [{ definition, entry, value: option ? option.id : entry.value, option }];
  });
  const { title, dontDisturb, media, fields } = draft;
  const begun = startDraft(adData).fields;
  const findTyped = (key: string) =>
    fields[key]?.value === begun[key]?.value ? undefined : fields[key]?.value;
  return {
    title,
    dontDisturb,
    media,
    price: findTyped(priceKey) ?? adData?.price ?? '',
    address:
      findTyped(addressKey) ?? (adData ? adData.contactDetails.address : place?.displayName) ?? '',
    shownFields,
    /** As it is sent: what a list shows counts as chosen. */
    additionalInfo: entries.map((entry): AdInfoField => {
      const option = shownFields.find((field) => field.entry === entry)?.option;
      return option ? { ...entry, value: option.id, selectedValue: option.title } : entry;
    }),
  };
}

export type SellForm = ReturnType<typeof getSellForm>;

export const changeField = (
  draft: AdDraft,
  fieldKey: string,
  value: string,
  optionTitle?: string,
): AdDraft => ({
  ...draft,
  fields: {
    ...draft.fields,
    [toKey(fieldKey)]: { value, selectedValue: optionTitle || value },
  },
});

/** The text that tells why the ad can't be posted yet. */
export function getSellRefusal({ title, media, shownFields }: SellForm, waitingFiles: number) {
  if (media.length + waitingFiles === 0) return 'warningonemediafile';
  if (!title.trim()) return 'warningwhatselling';
  const isFilled = shownFields.every(({ definition, value }) =>
    isFieldValid(definition.required, value),
  );
  return isFilled ? undefined : 'warningallfieldmandatory';
}

const shortTitle = 15;
/** A few words only: the seller is asked whether to tell more. */
export const isShortTitle = ({ title }: SellForm) => title.length <= shortTitle;

/** What the edited ad shows and the sent one doesn't: the seller has taken it out. */
export const getRemovedMedia = (adData: AdData, sent: readonly AdMedia[]): string[] =>
  adData.media
    .map(({ mediaUrl }) => mediaUrl)
    .filter((url) => !sent.some(({ mediaUrl }) => mediaUrl === url));
