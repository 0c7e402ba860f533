import type { MediaItem } from '@/components/media/types';

import { inLanguage, languageOf } from '../../languages';
import { crops, type AskedCrop } from '../crops';
import { diseaseId, diseases, type DiseaseKey } from '../diseases';
import { userIdOf } from '../identity';
import { daysAgo, idOf } from '../ids';
import { people, type Person, type PersonKey } from '../people';
import { places } from '../places';

import { englishQuestions } from './en';
import { hindiQuestions } from './hi';
import { kannadaQuestions } from './kn';
import { tamilQuestions } from './ta';
import { teluguQuestions } from './te';
import type { Question } from './types';

export interface ForumPost {
  id: string;
  userId: string;
  crop: AskedCrop;
  title: string;
  description: string;
  tags: string[];
  media: MediaItem[];
  upvotes: string[];
  viewedUsers: string[];
  postedAt: string;
  isDeleted: boolean;
  isSolved: boolean;
  /** Longitude and latitude. */
  position: number[];
}

export interface ForumComment {
  id: string;
  postId: string;
  userId: string;
  /** The text with its mentions marked up. */
  commentFormat: string;
  upvotes: string[];
  /** One that lies ahead is an answer still to come: nobody sees it yet. */
  commentedAt: string;
}

export interface ForumState {
  posts: ForumPost[];
  comments: ForumComment[];
  /** Posts that somebody has reported, by the member's id: she sees them no more. */
  reported: Map<string, string[]>;
}

const personId = (key: PersonKey) => userIdOf(people[key].phone);
const everybody = Object.keys(people) as PersonKey[];

/** The same part of the members at every start, more of them the higher the share. */
const someOf = (what: string, share: number): string[] =>
  everybody
    .filter((key) => parseInt(idOf(what + key).slice(0, 4), 16) / 65_536 < share)
    .map(personId);

/** As the app's mention input writes it. */
const markUp = (trigger: '@' | '#', name: string, id: string) => `{${trigger}}[${name}](${id})`;

const withMentions = (text: string) =>
  text
    .replace(/@(\w+)/g, (found, key: PersonKey) => {
      const person: Person | undefined = people[key];
      return person ? markUp('@', person.name.join(' '), personId(key)) : found;
    })
    .replace(/#(\w+)/g, (found, key: DiseaseKey) =>
      diseases[key]
        ? markUp('#', inLanguage(diseases[key].name, languageOf(text)), diseaseId(key))
        : found,
    );

const mediaOf = (media: string): MediaItem => {
  const [kind, id] = media.split(':');
  if (kind === 'youtube' && id) return { mediaUrl: id, mediaType: 'youtube' };
  return { mediaUrl: media, mediaType: media.startsWith('videos/') ? 'video' : 'image' };
};

function postOf(question: Question): ForumPost {
  const person: Person = people[question.by];
  const { address, latitude, longitude } = places[person.place];
  const { title, crop, hoursAgo } = question;
  // What has stood longer was seen by more, and a third of them clapped.
  const seen = Math.min(0.9, 0.15 + hoursAgo / 100);
  return {
    id: idOf(`post ${title}`),
    userId: personId(question.by),
    crop,
    title,
    description: question.description ?? '',
    tags: [
      inLanguage(crops[crop].name, person.language),
      address.district,
      address.state,
      address.country,
      address.postcode,
      person.language,
    ],
    media: (question.media ?? []).map(mediaOf),
    upvotes: someOf(title, seen / 3),
    viewedUsers: someOf(title, seen),
    postedAt: daysAgo(hoursAgo / 24),
    isDeleted: false,
    isSolved: question.isSolved ?? false,
    position: [longitude, latitude],
  };
}

const commentsOf = ({ title, hoursAgo, answers = [] }: Question): ForumComment[] =>
  answers.map(([by, text], index) => ({
    id: idOf(`comment ${title} ${index}`),
    postId: idOf(`post ${title}`),
    userId: personId(by),
    commentFormat: withMentions(text),
    upvotes: someOf(text, by === 'venkatramana' ? 0.25 : 0.06),
    // Answers come soon, and the thanks for them a little later.
    commentedAt: daysAgo((hoursAgo * (1 - 0.2 * (index + 1))) / 24),
  }));

export function createForumState(): ForumState {
  const questions = [
    ...teluguQuestions,
    ...hindiQuestions,
    ...englishQuestions,
    ...tamilQuestions,
    ...kannadaQuestions,
  ];
  return {
    posts: questions.map(postOf),
    comments: questions.flatMap(commentsOf),
    reported: new Map(),
  };
}
