import { ErrorBoundary, ZUDActivityIndicator } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { getStoreState, useAppSelector, type RootState } from '@/core/state';
import { appStrings } from '@/core/strings';
import { PRODUCTS_FROM, type StoreProduct } from '@/features/shop';

import { DiseaseView } from '../components/DiseaseView';
import { useDiseaseProducts } from '../hooks/useDiseaseProducts';
import { useSpeakingSection } from '../hooks/useSpeakingSection';
import { getWebStoreAddress } from '../treatment';

/** The record lies in the guide's group, or in the full list of one stage. */
const findDisease =
  (pestDiseaseId: string | null, diseaseId: string) =>
  ({ cropAdvisory }: RootState) => {
    const records = pestDiseaseId
      ? cropAdvisory.pestAndDiseaseData.find((group) => group?.id === pestDiseaseId)?.diseaseexcel
      : cropAdvisory.detailedPestAndDiseaseData;
    return records?.find((disease) => disease?.id === diseaseId);
  };

/** One pest or disease of a crop. */
export default function PestsDiseasesInfo({ navigation, route }: ScreenProps<'PestsDiseasesInfo'>) {
  const { pestDiseaseId, diseaseId } = route.params;
  const held = useAppSelector(findDisease(pestDiseaseId, diseaseId));
  // The store may hold the lists of a crop opened since.
  const disease = held ?? route.params.disease;

  const speech = useSpeakingSection(diseaseId);
  const products = useDiseaseProducts(diseaseId);

  const onProductPressHandler = ({ productId, handle = '' }: StoreProduct) => {
    const auth = getStoreState()?.auth;
    if (auth?.appSettings.additionalSettings?.enableNativeStore) {
      navigation.navigate('SingleProductDetail', {
        productId,
        from: PRODUCTS_FROM.OTHER,
        isFetch: false,
      });
    } else {
      const redirectUrl = getWebStoreAddress(auth?.vivuDavedBaseUrl, handle, 'CP_PRODUCT');
      navigation.navigate('VivuDavedTab', {
        screen: 'Store',
        params: { hasHeader: true, redirectUrl },
      });
    }
  };

  return (
    <ErrorBoundary errorTitle={appStrings.errorboundarypestinfo}>
      {disease ? (
        <DiseaseView
          disease={disease}
          speech={speech}
          products={products}
          onProductClick={onProductPressHandler}
          onBack={navigation.goBack}
        />
      ) : (
        <ZUDActivityIndicator iconSize="large" />
      )}
    </ErrorBoundary>
  );
}
