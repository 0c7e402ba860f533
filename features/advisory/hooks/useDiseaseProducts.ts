import { useRead } from '@/components';
import { useAppDispatch } from '@/core/state';

import {
  fetchPestsBioProductsByDiseaseIdApi,
  fetchPestsChemicalProductsByDiseaseIdApi,
} from '../actions';

/**
 * The products that treat one disease, as `TreatNow` takes them. A list is absent until it has
 * arrived: never those of the disease looked at before. `false` asks for none.
 */
export function useDiseaseProducts(diseaseId: string | false) {
  const dispatch = useAppDispatch();
  const biological = useRead(diseaseId, (signal) =>
    dispatch(fetchPestsBioProductsByDiseaseIdApi(String(diseaseId), signal)),
  );
  const chemical = useRead(diseaseId, (signal) =>
    dispatch(fetchPestsChemicalProductsByDiseaseIdApi(String(diseaseId), signal)),
  );
  return { biologicalAgriProducts: biological.data, chemicalAgriProducts: chemical.data };
}

export type DiseaseProducts = ReturnType<typeof useDiseaseProducts>;
