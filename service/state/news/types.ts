export type StoryKey =
  | 'monsoon'
  | 'cottonPrice'
  | 'soilCard'
  | 'bollworm'
  | 'dripSubsidy'
  | 'chilliExport'
  | 'heatWave'
  | 'insurance'
  | 'onionStore'
  | 'drone'
  | 'seedCheck'
  | 'milletDay';

export type SubjectKey =
  | 'whitefly'
  | 'drip'
  | 'seedTreatment'
  | 'neemOil'
  | 'mulch'
  | 'soilSample'
  | 'sprayTime'
  | 'storage'
  | 'compost'
  | 'tomatoStakes'
  | 'urea';

export type Section = 'weather' | 'market' | 'scheme' | 'crop';

type Text = [title: string, text: string];

/** Everything that the news say in one language. */
export interface NewsTexts {
  stories: Record<StoryKey, Text>;
  /** What a farmer can do now: closes every article of the section. */
  advice: Record<Section, string>;
  /** Told as a tip, a film and a blog article. */
  subjects: Record<SubjectKey, Text>;
  /** Goes behind a subject's title in the blog. */
  guide: string;
}
