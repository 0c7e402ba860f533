import { useRef, useState } from 'react';

import { ZUDButton, ZUDLink } from '@/components';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';
import { showToaster } from '@/core/toasts';
import { position } from '@/platform/position';
import { images } from '@/src/assets/images';

import { updateUserLocationApi } from '../actions/profile';
import { OnboardingPage } from '../components/OnboardingPage';
import { OnboardingQuestion } from '../components/OnboardingQuestion';
import { useOnboardingEvent } from '../hooks/useOnboardingEvent';

export default function LocationAccess({ navigation }: ScreenProps<'LocationAccess'>) {
  const dispatch = useAppDispatch();
  const logEvent = useOnboardingEvent('location_access');
  const [isReading, setIsReading] = useState(false);
  const isBusy = useRef(false);

  const fetchCurrentLocationCoordinates = async () => {
    setIsReading(true);
    try {
      const { latitude, longitude } = await position.getCurrent({ timeoutMs: 5000 });
      logEvent('location success', 'success', null, { latitude, longitude });
      startAndForget(dispatch(updateUserLocationApi(latitude, longitude)));
      // She may have skipped this meanwhile.
      if (navigation.isFocused()) navigation.navigate('FarmerType');
    } catch {
      showToaster(appStrings.noteenabledeviceloc, 'LONG', 'TOP', 'NOTE');
    }
    setIsReading(false);
  };

  const locationAccessHandler = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    try {
      logEvent('location', 'save');
      if (await getPositionAccess()) await fetchCurrentLocationCoordinates();
    } catch (error) {
      recordErrorHandler(error, 'locationAccessHandler');
    }
    isBusy.current = false;
  };

  const onSkipLocationAccess = () => {
    try {
      logEvent('skip location', 'skip');
      navigation.navigate('PincodeAccess');
    } catch (error) {
      recordErrorHandler(error, 'onSkipLocationAccess');
    }
  };

  return (
    <OnboardingPage errorTitle={appStrings.errorboundarylocationaccess}>
      <OnboardingQuestion
        picture={images.sprayingImg}
        title={appStrings.location}
        text={appStrings.locationcontent}
      >
        <ZUDButton
          id="allow"
          title={appStrings.allowaccess}
          buttonColor={appColors.sfSecondaryColor}
          isLoading={isReading}
          onSelect={locationAccessHandler}
        />
        <ZUDLink id="skip" title={appStrings.skip} onSelect={onSkipLocationAccess} />
      </OnboardingQuestion>
    </OnboardingPage>
  );
}
