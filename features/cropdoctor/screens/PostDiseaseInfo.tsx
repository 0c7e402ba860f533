/*
 * Shows a disease for which the opener has only an id. The disease and its products are read
 * separately by that id, so the page needn't wait for the products.
 */
import { ZUDScreen } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { appStrings } from '@/core/strings';
import { DiseaseView, useDiseaseProducts, useSpeakingSection } from '@/features/advisory';

import { DiseaseRead } from '../components/DiseaseRead';
import { useDisease } from '../hooks/useDisease';
import { openTreatmentProduct } from '../openings';

/** All about a disease that is known by its id alone, such as a tag of a question. */
export default function PostDiseaseInfo({ navigation, route }: ScreenProps<'PostDiseaseInfo'>) {
  const { diseaseId } = route.params;
  const read = useDisease(diseaseId);
  const products = useDiseaseProducts(diseaseId);
  // Keyed by the disease like the two reads above, so text, products and speech belong to the same
  // disease when the route changes.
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
