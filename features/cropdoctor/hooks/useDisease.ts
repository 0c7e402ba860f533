import { useRead } from '@/components';
import { useAppDispatch } from '@/core/state';
import { useLanguage } from '@/core/strings';
import type { DiesaseInfo } from '@/features/advisory';

import { fetchDiagnoseInfoByDiseaseIdApi } from '../actions';

/** All that is known of one disease. `false` asks nothing; a quiet read tells of no failure. */
export function useDisease(diseaseId: string | false, quiet = false) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  return useRead<DiesaseInfo>(
    diseaseId && [diseaseId, language],
    async (signal) => {
      const [disease] = await dispatch(fetchDiagnoseInfoByDiseaseIdApi(String(diseaseId), signal));
      return disease!;
    },
    { quiet },
  );
}
