import { useRead } from '@/components';
import { useAppDispatch } from '@/core/state';
import { useLanguage } from '@/core/strings';
import type { DiesaseInfo } from '@/features/advisory';

import { fetchDiagnoseInfoByDiseaseIdApi } from '../actions';

/** All that is known of one disease. `false` asks nothing. */
export function useDisease(diseaseId: string | false) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  return useRead<DiesaseInfo>(diseaseId && [diseaseId, language], async (signal) => {
    const [disease] = await dispatch(fetchDiagnoseInfoByDiseaseIdApi(String(diseaseId), signal));
    return disease!;
  });
}
