import { useRead } from '@/components';
import { useAppDispatch } from '@/core/state';

import {
  fetchPestsBioProductsByDiseaseIdApi,
  fetchPestsChemicalProductsByDiseaseIdApi,
} from '../actions';

/**
 * The products that treat one disease, as `TreatNow` takes them. A list is absent until it has
 * arrived: never those of the disease looked at before.
 */
export function useDiseaseProducts(diseaseId: string) {
  const dispatch = useAppDispatch();
  const biological = useRead(diseaseId, (signal) =>
    dispatch(fetchPestsBioProductsByDiseaseIdApi(diseaseId, signal)),
  );
  const chemical = useRead(diseaseId, (signal) =>
    dispatch(fetchPestsChemicalProductsByDiseaseIdApi(diseaseId, signal)),
  );
  return { biologicalAgriProducts: biological.data, chemicalAgriProducts: chemical.data };
}
