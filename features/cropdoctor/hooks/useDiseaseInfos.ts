import { useRead } from '@/components';
import { recordErrorHandler } from '@/core/errors';
import { useLanguage } from '@/core/strings';
import type { DiesaseInfo } from '@/features/advisory';

import { getDiagnoseInfoByDiseaseIdApi } from '../actions';

/** All that is known of each of these diseases, by its own id. One that can't be read is missing. */
export function useDiseaseInfos(diseaseIds: readonly string[]) {
  const language = useLanguage();
  return useRead(
    [language, ...diseaseIds],
    async (signal) => {
      const infos: Record<string, DiesaseInfo> = {};
      const readInfo = async (diseaseId: string) => {
        const [info] = await getDiagnoseInfoByDiseaseIdApi(diseaseId, undefined, true, signal);
        infos[diseaseId] = info!;
      };
      await Promise.all(
        diseaseIds.map((diseaseId) =>
          readInfo(diseaseId).catch((error) => {
            if (!signal.aborted) recordErrorHandler(error, 'loadDiseaseData');
          }),
        ),
      );
      return infos;
    },
    { quiet: true },
  );
}
