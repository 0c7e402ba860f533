/*
 * Shows one earlier diagnosis, read by the id in the route and read again when the language
 * changes. The plot and the products are second reads that depend on the first: each gets false as
 * its key until the diagnosis brings a plot id or a disease. The first disease fills the page;
 * without one the same metrics and suggestion stand in a plainer view. Pressing the metrics opens
 * a map over the page, with banners that come from the store.
 */
import { useState } from 'react';

import { useRead, ZUDScreen } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { showFailure } from '@/core/toasts';
import { openWebPage } from '@/core/utils';
import { DiseaseView, useDiseaseProducts, useSpeakingSection } from '@/features/advisory';
import { fetchMapBannersApi, updateUserBannerClicksApi, type BannerData } from '@/features/shop';

import { fetchCropDoctorResultByCropDocIdApi, getDorozaruUserLocationApi } from '../actions';
import { DiseaseRead } from '../components/DiseaseRead';
import { MapModal } from '../components/MapModal';
import { MetricsCard } from '../components/MetricsCard';
import { FarmerPhoto, ShareResult } from '../components/OverPhotos';
import { SuggestionTile } from '../components/SuggestionTile';
import { UndetectedView } from '../components/UndetectedView';
import { openTreatmentProduct } from '../openings';

/** An earlier diagnosis, with what an expert has added and what was measured on the plot. */
export default function CropDocDiagnosedResult({
  navigation,
  route,
}: ScreenProps<'CropDocDiagnosedResult'>) {
  const { cropDocId } = route.params;
  const dispatch = useAppDispatch();
  const language = useLanguage();
  // A push can open another diagnosis over it.
  const [shownMapOf, setShownMapOf] = useState<string>();
  const mapBanners = useAppSelector(({ products }) => products.mapBanners);

  const result = useRead([cropDocId, language], (signal) =>
    dispatch(fetchCropDoctorResultByCropDocIdApi(cropDocId, signal)),
  );
  // Undefined while the diagnosis loads and falsy for a plot that isn't mapped; in both cases the
  // plot read below gets false and the metrics go without an area unit.
  const plotId = result.data?.metricStress.plotId;
  const plot = useRead(
    plotId ? [cropDocId, plotId] : false,
    (signal) =>
      dispatch(getDorozaruUserLocationApi(cropDocId, plotId!, signal)).catch((error) => {
        // An aborted read, as when the page closes or the key changes, is no error worth
        // recording. The error is thrown on in either case, so that `useRead` still learns that
        // the read failed.
        if (!signal.aborted) recordErrorHandler(error, 'loadMap');
        throw error;
      }),
    { quiet: true },
  );
  // Only the first disease is shown, so only its products are read; false stands for a diagnosis
  // that is still loading or names no disease.
  const products = useDiseaseProducts(result.data?.diseaseDetails[0]?.id ?? false);
  const speech = useSpeakingSection(cropDocId);

  const onPlotDetailsPress = () => {
    // Speech stops before the plot is checked, so a press on the metrics silences the page even
    // when there is no map to open.
    speech.stopSpeaking();
    if (!plotId) return;
    logUserEvent('cd_plot_map', cropDocId, plotId, 'open');
    // The map doesn't wait for its banners: it opens at once with those the store already holds,
    // and a failed fetch shows a message but leaves the map open.
    dispatch(fetchMapBannersApi()).catch(showFailure);
    // The id is kept instead of a plain yes or no. If the map was opened for "a" and the route
    // then changes to "b", the comparison below fails and the map of "a" doesn't appear over "b".
    setShownMapOf(cropDocId);
  };
  const onBannerPressHandler = ({ id, bannerName = '', redirectLink, type }: BannerData) => {
    logUserEvent('mobile_app_banners', id, bannerName, 'click', {
      navigationId: redirectLink,
      eventFrom: 'mapBanners',
    });
    // The map is closed before the web page opens, so it doesn't cover the page. Counting the
    // click isn't awaited and can't hold up the opening.
    setShownMapOf(undefined);
    startAndForget(dispatch(updateUserBannerClicksApi(id, type)));
    openWebPage(redirectLink, { title: bannerName });
  };

  return (
    <ZUDScreen errorTitle={appStrings.errorboundarycropdocpestinfo}>
      <DiseaseRead read={result} onBack={navigation.goBack}>
        {({ uploadedImage, suggestedMessage, metricStress, diseaseDetails }) => {
          // Undefined for an empty list, which is what leads to the undetected view below.
          const [disease] = diseaseDetails;
          const metrics = (
            <MetricsCard
              metrics={metricStress}
              areaUnit={plot.data?.areaUnit}
              onPress={onPlotDetailsPress}
            />
          );
          const suggestion = <SuggestionTile suggestionData={suggestedMessage} />;
          return disease ? (
            <DiseaseView
              disease={disease}
              products={products}
              speech={speech}
              onProductClick={(product) => openTreatmentProduct(product, 'HOME_CD_PRODUCT')}
              onBack={navigation.goBack}
              overPhotos={
                <>
                  <FarmerPhoto imageUrl={uploadedImage} />
                  <ShareResult cropDocId={cropDocId} />
                </>
              }
              belowName={metrics}
              belowSymptoms={suggestion}
            />
          ) : (
            <UndetectedView
              uploadedImage={uploadedImage}
              isExplained={!!suggestedMessage}
              onBack={navigation.goBack}
            >
              {metrics}
              {suggestion}
            </UndetectedView>
          );
        }}
      </DiseaseRead>
      {shownMapOf === cropDocId && (
        <MapModal
          onClose={() => setShownMapOf(undefined)}
          plot={plot}
          bannersData={mapBanners}
          onBannerPress={onBannerPressHandler}
        />
      )}
    </ZUDScreen>
  );
}
