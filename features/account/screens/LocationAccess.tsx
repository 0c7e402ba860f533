import { ZUDButton, ZUDLink } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';
import { images } from '@/src/assets/images';

import { OnboardingPage } from '../components/OnboardingPage';
import { OnboardingQuestion } from '../components/OnboardingQuestion';
import { useOwnPosition } from '../hooks/useOwnPosition';

export default function LocationAccess({ navigation }: ScreenProps<'LocationAccess'>) {
  const { isReading, locationAccessHandler } = useOwnPosition('location_access', () =>
    navigation.navigate('FarmerType'),
  );

  const onSkipLocationAccess = () => {
    try {
      logUserEvent('location_access', null, 'skip location', 'skip');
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
