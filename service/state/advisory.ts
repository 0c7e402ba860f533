/*
 * Turns the season tables and the disease tables into the records of the crop guide, in the
 * language asked for. Records get their ids from `idOf` over a short text such as `block cotton
 * 0`, and no table of ids is kept beside the data. A reader takes ids from `stagesOf` or
 * `pestGroupsOf` and hands one back to `taskDiseasesOf` or `pestsOf`, which find the entry again.
 * That works only while both sides build the text in the same way.
 */
import type {
  CropGuideStage,
  DiesaseInfo,
  DiseaseData,
  PestStageGroup,
  StageType as StageTypeRecord,
  TaskData,
  TaskDiseases,
} from '@/features/advisory/types';

import { inLanguage } from '../languages';

import { adviceIn } from './advice';
import {
  blockTitle,
  hasCropCare,
  seasons,
  stageIcons,
  stageTypes,
  workTexts,
  type StageType,
} from './cropCare';
import { cropKeys, cropRecord, NO_SEASON, otherCrop, type CropKey } from './crops';
import {
  diseaseId,
  diseaseName,
  diseaseOf,
  diseaseTexts,
  kindName,
  pestStages,
  seasonalPests,
  type DiseaseKey,
  type PestStage,
} from './diseases';
import { idOf } from './ids';

const stageTypeId = (type: StageType) => idOf(`stage type ${type}`);

const stageTypeRecord = (type: StageType): StageTypeRecord => ({
  id: stageTypeId(type),
  imageUrl: stageIcons[type],
});

/** The steps of a crop's season, in their order. */
export const stageTypesOf = (key: CropKey): StageTypeRecord[] =>
  [...new Set((seasons[key] ?? []).flatMap(({ types }) => types))].map(stageTypeRecord);

/**
 * `block` and `task` are positions from 0: sowing cotton is the second task of the first block, so
 * `task cotton 0 1`. Putting a task in front of others changes the ids of those behind it.
 */
const taskId = (key: CropKey, block: number, task: number) => idOf(`task ${key} ${block} ${task}`);

const numbered = (steps: string[]) =>
  `<ol>${steps.map((step) => `<li>${step}</li>`).join('')}</ol>`;

/** Where a task sends the farmer in the store: page and name of the collection. */
const goodsFor: Partial<Record<string, [handle: string, name: string]>> = {
  feed: ['fertilizers', 'Fertilizers'],
  protect: ['crop-protection', 'Crop protection'],
  treatSeed: ['seeds', 'Seeds'],
  sow: ['seeds', 'Seeds'],
};

/** The season of a crop, block by block. `store` is the web store's address. */
export const stagesOf = (key: CropKey, language: string, store: string): CropGuideStage[] =>
  (seasons[key] ?? []).map((block, index) => {
    // A crop without a season, such as mango, has null for weeks and gets `NO_SEASON` at both
    // ends.
    const [startWeek, endWeek] = block.weeks ?? [NO_SEASON, NO_SEASON];
    return {
      id: idOf(`block ${key} ${index}`),
      stageName: blockTitle(block, language),
      description: adviceIn(language, block.description),
      stageTypesConcat: block.types
        .map((type) => inLanguage(stageTypes[type], language))
        .join(', '),
      stageType: block.types.map(stageTypeId),
      stageTypes: block.types.map(stageTypeRecord),
      weekPeriod: { startWeek, endWeek },
      stageTasks: block.tasks.map(({ work, nutshell, steps }, place): TaskData => {
        // Work that needs nothing from the store, such as `weed`, has no entry, and its link stays
        // an empty string.
        const goods = goodsFor[work];
        // `store` must end with a slash, because the path is joined straight to it.
        const link = goods
          ? `<p><a href="${store}collections/${goods[0]}">${goods[1]}</a></p>`
          : '';
        return {
          id: taskId(key, index, place),
          ...workTexts(work, language),
          taskDescription: adviceIn(language, nutshell),
          taskInstructions: numbered(steps.map((step) => adviceIn(language, step))) + link,
        };
      }),
    };
  });

/**
 * Built once when the module loads. It walks the same tables by the same positions as `stagesOf`,
 * so each id maps to the disease keys of that very task.
 */
const diseasesByTask = new Map(
  cropKeys.flatMap((key) =>
    (seasons[key] ?? []).flatMap(({ tasks }, block) =>
      tasks.map(({ diseases }, task) => [taskId(key, block, task), diseases] as const),
    ),
  ),
);

/** What a task is about, by kind; undefined for a task that there isn't. */
export function taskDiseasesOf(id: string, language: string): TaskDiseases | undefined {
  const found = diseasesByTask.get(id);
  // An empty list is truthy: a task without diseases gets five empty lists, not undefined.
  if (!found) return undefined;
  const ofKind = (kind: ReturnType<typeof diseaseOf>['kind']): DiseaseData[] =>
    found
      .filter((key) => diseaseOf(key).kind === kind)
      .map((key) => ({
        diseaseId: diseaseId(key),
        name: diseaseName(key, language),
        type: kindName(key, language),
        imageUrl: diseaseOf(key).photos[0] ?? '',
      }));
  return {
    taskInsects: ofKind('insect'),
    taskDiseases: ofKind('disease'),
    taskNematodes: ofKind('nematode'),
    taskDisorders: ofKind('disorder'),
    taskDeficiencies: ofKind('deficiency'),
  };
}

/**
 * The texts are spread first, so the two fields after them win if a name occurs twice.
 */
const pestRecord = (key: DiseaseKey, language: string): DiesaseInfo => ({
  ...diseaseTexts(key, language),
  diseasecausename: diseaseName(key, language),
  causeCategories: [{ type: kindName(key, language) }],
});

const groupId = (stage: PestStage) => idOf(`pest stage ${stage}`);

/** A group of the guide shows this many; more stand behind "View All". */
const SHOWN = 4;

/**
 * Of six keys in a stage the first four become records here, while `pestsOf` gives all six. A crop
 * without seasonal pests has no groups.
 */
export const pestGroupsOf = (crop: CropKey, language: string): PestStageGroup[] =>
  (Object.entries(seasonalPests[crop] ?? {}) as [PestStage, DiseaseKey[]][]).map(
    ([stage, keys]) => ({
      id: groupId(stage),
      typeName: inLanguage(pestStages[stage], language),
      diseaseexcel: keys.slice(0, SHOWN).map((key) => pestRecord(key, language)),
    }),
  );

/** All pests of one group. */
export function pestsOf(crop: CropKey, group: string, language: string): DiesaseInfo[] {
  // The stage is found by computing the id of each one and comparing. An unknown group leads to an
  // empty list.
  const stage = (Object.keys(pestStages) as PestStage[]).find((key) => groupId(key) === group);
  const keys = (stage && seasonalPests[crop]?.[stage]) ?? [];
  return keys.map((key) => pestRecord(key, language));
}

/** Every crop, the farmer's own first, and last the one that stands for all others. */
export const sortedCrops = (own: readonly CropKey[], language: string) => [
  ...[...own, ...cropKeys.filter((key) => !own.includes(key))].map((key) =>
    cropRecord(key, language),
  ),
  otherCrop(language),
];

/**
 * Unlike `sortedCrops`, this leaves out the farmer's own crops and adds no closing entry for the
 * others.
 */
export const otherCrops = (own: readonly CropKey[], onlyCropCare: boolean, language: string) =>
  cropKeys
    .filter((key) => !own.includes(key) && (!onlyCropCare || hasCropCare(key)))
    .map((key) => cropRecord(key, language));
