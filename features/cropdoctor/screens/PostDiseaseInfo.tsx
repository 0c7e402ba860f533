import { useRead, ZUDScreen } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import {
  DiseaseView,
  useDiseaseProducts,
  useSpeakingSection,
  type DiesaseInfo,
} from '@/features/advisory';

import { fetchDiagnoseInfoByDiseaseIdApi } from '../actions';
import { DiseaseRead } from '../components/DiseaseRead';
import { openTreatmentProduct } from '../openings';

/** All about a disease that is known by its id alone, such as a tag of a question. */
export default function PostDiseaseInfo({ navigation, route }: ScreenProps<'PostDiseaseInfo'>) {
  const { diseaseId } = route.params;
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const read = useRead<DiesaseInfo>([diseaseId, language], async (signal) => {
    const [disease] = await dispatch(fetchDiagnoseInfoByDiseaseIdApi(diseaseId, signal));
    return disease!;
  });
  const products = useDiseaseProducts(diseaseId);
  const speech = useSpeakingSection(diseaseId);

  return (
    <ZUDScreen errorTitle={appStrings.errorboundarypestinfo}>
      <DiseaseRead read={read} onBack={navigation.goBack}>
        {(disease) => (
          <DiseaseView
            disease={disease}
            products={products}
            speech={speech}
            onProductClick={(product) => openTreatmentProduct(product, 'CP_PRODUCT')}
            onBack={navigation.goBack}
          />
        )}
      </DiseaseRead>
    </ZUDScreen>
  );
}
