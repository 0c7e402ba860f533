import type { CropKey } from '../crops';
import type { PersonKey } from '../people';

/** "@key" names somebody, "#key" a disease. */
export type Answer = [by: PersonKey, text: string];

/** A question as the sample data tells it. */
export interface Question {
  by: PersonKey;
  crop: CropKey;
  hoursAgo: number;
  title: string;
  description?: string;
  /** Paths in the media store, or the id of a video as "youtube:id". */
  media?: string[];
  isSolved?: boolean;
  answers?: Answer[];
}
