/*
 * Shows one disease of a diagnosis, from data handed over by the opener where possible. A
 * connection check on opening decides between the page and an error with a retry button. The retry
 * checks again, and if it finds a network the disease is read afresh. Going back leads to the list
 * of results, not to the page that opened this one.
 */
import { useCallback, useEffect, useState } from 'react';

import { Error, ZUDScreen } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { appStrings } from '@/core/strings';
import {
  DiseaseView,
  useDiseaseProducts,
  useHasOtherLanguage,
  useSpeakingSection,
} from '@/features/advisory';
import { network } from '@/platform/network';

import { DiseaseRead } from '../components/DiseaseRead';
import { FarmerPhoto, ShareResult } from '../components/OverPhotos';
import { useDisease } from '../hooks/useDisease';
import { openCropDoctorTab, openTreatmentProduct } from '../openings';

/** Looks for the network when the page opens, and when it is asked to. */
function useConnectionCheck() {
  // Starts as true so that the page shows at once; the error takes its place only after a check
  // has found no network.
  const [isConnected, setIsConnected] = useState(true);
  const check = useCallback(
    () => startAndForget(async () => setIsConnected((await network.fetch()).isConnected)),
    [],
  );
  useEffect(check, [check]);
  return { isConnected, check };
}

/**
 * All about one disease of a diagnosis. What the opener doesn't hand over is read here, and all of it once
 * a network is found at a further look.
 */
export default function ImageDiseaseInfo({ route }: ScreenProps<'ImageDiseaseInfo'>) {
  const { diseaseId, cropDoctorId, uploadedImageUrl, showIcons, diagnoseData } = route.params;
  const { isConnected, check } = useConnectionCheck();
  const [hasTriedAgain, setHasTriedAgain] = useState(false);
  // Both are needed: the first look never forces a read, and a retry that still finds no network
  // doesn't either. Offline at opening gives false, a retry while offline false, and a retry with
  // a network true.
  const isReadAgain = hasTriedAgain && isConnected;
  const hasOtherLanguage = useHasOtherLanguage(diagnoseData);
  // With the disease handed over in the right language and no retry, the key is false and the
  // handed data is shown. Otherwise the id is passed, and what is read takes precedence over the
  // handed data, which stays as the fallback until then.
  const read = useDisease(
    (!diagnoseData || hasOtherLanguage || isReadAgain) && diseaseId,
    isReadAgain,
  );
  // Products handed over by the opener are used as they are, an empty list included; only when
  // there are none at all does the id go in here.
  const products = useDiseaseProducts(!route.params.products && diseaseId);
  const speech = useSpeakingSection(diseaseId);
  const openHistory = () => openCropDoctorTab('CropDoctorResults');

  return (
    <ZUDScreen errorTitle={appStrings.errorboundarycropdocpestinfo}>
      {isConnected ? (
        <DiseaseRead read={{ ...read, data: read.data ?? diagnoseData }} onBack={openHistory}>
          {(disease) => (
            <DiseaseView
              disease={disease}
              products={route.params.products ?? products}
              speech={speech}
              onProductClick={(product) => openTreatmentProduct(product, 'CD_PRODUCT')}
              onBack={openHistory}
              overPhotos={
                <>
                  <FarmerPhoto imageUrl={uploadedImageUrl} />
                  {showIcons && <ShareResult cropDocId={cropDoctorId} />}
                </>
              }
            />
          )}
        </DiseaseRead>
      ) : (
        <Error
          errorMsg={appStrings.somethingwentwrong}
          tryAgainHandler={() => {
            // Set before the check, so that the check's result alone then decides whether
            // everything is read again.
            setHasTriedAgain(true);
            check();
          }}
        />
      )}
    </ZUDScreen>
  );
}
