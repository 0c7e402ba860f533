/*
 * Shows one pest or disease together with speech and matching shop products, all drawn by
 * DiseaseView. The disease comes whole through the route; when the language has changed since, its
 * counterpart in the store replaces it. A tapped product opens either in the native shop or in the
 * web store tab, depending on a setting in the signed-in state.
 */
import { ErrorBoundary } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { getStoreState, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { PRODUCTS_FROM, type StoreProduct } from '@/features/shop';

import { DiseaseView } from '../components/DiseaseView';
import { useDiseaseProducts } from '../hooks/useDiseaseProducts';
import { useHasOtherLanguage } from '../hooks/useHasOtherLanguage';
import { useSpeakingSection } from '../hooks/useSpeakingSection';
import { getWebStoreAddress } from '../treatment';

/** One pest or disease of a crop. */
export default function PestsDiseasesInfo({ navigation, route }: ScreenProps<'PestsDiseasesInfo'>) {
  const { disease: handed } = route.params;
  // The handed object keeps the language in which it was read, so only after a switch is the store
  // searched, by id, in both the grouped and the single-stage lists.
  const hasOtherLanguage = useHasOtherLanguage(handed);
  // The pest guide beneath is read in the new one.
  const translated = useAppSelector(({ cropAdvisory }) =>
    hasOtherLanguage
      ? [
          ...cropAdvisory.pestAndDiseaseData.flatMap(({ diseaseexcel }) => diseaseexcel),
          ...cropAdvisory.detailedPestAndDiseaseData,
        ].find(({ id }) => id === handed.id)
      : undefined,
  );
  // Until a translation is found the handed disease stays on screen. Both have the same id, so
  // speech and products keep their key when the text changes.
  const disease = translated ?? handed;
  const speech = useSpeakingSection(disease.id);
  const products = useDiseaseProducts(disease.id);

  // The setting is read from the store at the press, so the choice follows its value at that
  // moment and needs no subscription.
  const onProductPressHandler = ({ productId, handle }: StoreProduct) => {
    const auth = getStoreState()?.auth;
    if (auth?.appSettings.additionalSettings?.enableNativeStore) {
      navigation.navigate('SingleProductDetail', {
        productId,
        from: PRODUCTS_FROM.OTHER,
        isFetch: false,
      });
    } else {
      // The handle is encoded for the address: "neem oil" gives products/neem%20oil, with the same
      // text as utm_term. Without a store address the deployment's own base is used.
      const redirectUrl = getWebStoreAddress(auth?.vivuDavedBaseUrl, handle, 'CP_PRODUCT');
      navigation.navigate('VivuDavedTab', {
        screen: 'Store',
        params: { hasHeader: true, redirectUrl },
      });
    }
  };

  return (
    <ErrorBoundary errorTitle={appStrings.errorboundarypestinfo}>
      <DiseaseView
        disease={disease}
        speech={speech}
        products={products}
        onProductClick={onProductPressHandler}
        onBack={navigation.goBack}
      />
    </ErrorBoundary>
  );
}
