/*
 * Describes the advisory data by sample objects, each typed against the interface it stands for.
 * Every list holds one sample element, and larger shapes are built from smaller ones, so a change
 * to diseaseShape also reaches pestGroupShape. The order of the constants matters, since each is
 * evaluated on loading and must come after those it contains.
 */
import { cropShape } from '@/components';
import type { Shape } from '@/core/requests';

import { NO_WEEK } from './season';
import type {
  CropGroup,
  CropGuideStage,
  DiesaseInfo,
  DiseaseData,
  PestStageGroup,
  StageType,
  TaskDiseases,
} from './types';

export const cropGroupShape: Shape<CropGroup> = { cropType: '', plants: [cropShape] };

export const stageTypeShape: Shape<StageType> = { id: '', imageUrl: '' };

/**
 * The weeks use NO_WEEK, not 0, because season.ts compares with exactly that value to tell a block
 * without a period; 0 would pass for a real week.
 */
export const stageShape: Shape<CropGuideStage> = {
  id: '',
  stageName: '',
  description: '',
  stageTypesConcat: '',
  stageType: [''],
  stageTypes: [{ id: '' }],
  weekPeriod: { startWeek: NO_WEEK, endWeek: NO_WEEK },
  stageTasks: [
    {
      id: '',
      imageUrl: '',
      taskCategory: '',
      taskName: '',
      taskDescription: '',
      taskInstructions: '',
    },
  ],
};

const treatmentShape = { treatmentDescription: '', collectionZud: [''] };

/**
 * Holds both ways of naming a disease, its own name and that of its causes, so one shape fits
 * either source.
 */
export const diseaseShape: Shape<DiesaseInfo> = {
  id: '',
  diseasecausename: '',
  causeCategories: [{ type: '' }],
  diseaseCauses: [{ name: '', causeCategories: [{ type: '' }] }],
  imageUrls: [''],
  symptoms: '',
  priventiveMeasures: '',
  causeDescription: '',
  treatment: { biologicalTreatment: treatmentShape, chemicalTreatment: treatmentShape },
};

export const pestGroupShape: Shape<PestStageGroup> = {
  id: '',
  typeName: '',
  diseaseexcel: [diseaseShape],
};

/**
 * The five lists of a task differ only in their field, so they share this one object.
 */
const relatedShape: Shape<DiseaseData[]> = [{ diseaseId: '', name: '', type: '', imageUrl: '' }];

export const taskDiseasesShape: Shape<TaskDiseases> = {
  taskInsects: relatedShape,
  taskDiseases: relatedShape,
  taskNematodes: relatedShape,
  taskDisorders: relatedShape,
  taskDeficiencies: relatedShape,
};
