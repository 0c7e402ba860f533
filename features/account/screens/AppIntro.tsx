import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  ErrorBoundary,
  ZUDImage,
  ZUDLink,
  ZUDSmallButton,
  ZUDStatusBar,
  ZUDTextButton,
  useFootRoom,
} from '@/components';
import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, deviceDimensions, globalStyles } from '@/core/theme';
import { Html } from '@/platform/html';

import { SlidePager } from '../components/SlidePager';
import type { Slide } from '../types';

const { deviceWidth, deviceHeight } = deviceDimensions;
const pictureSide = deviceWidth * (deviceHeight <= 640 ? 0.6 : 0.8);

function IntroSlide({ title, image, text }: Slide) {
  return (
    <ScrollView contentContainerStyle={styles.slide}>
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      <ZUDImage imageUrl={image} imageStyle={styles.picture} />
      <Html html={text ?? ''} contentWidth={deviceWidth - 40} textStyle={styles.text} />
    </ScrollView>
  );
}

export default function AppIntro({ navigation }: ScreenProps<'AppIntro'>) {
  const slides = useAppSelector(({ auth }) => auth.appIntroSliders);
  const { top } = useSafeAreaInsets();
  const bottom = useFootRoom();

  const leave = (contextName: string, action: string, handler: string) => {
    try {
      logUserEvent('app_intro_sliders', null, contextName, action);
      navigation.navigate('LocationAccess');
    } catch (error) {
      recordErrorHandler(error, handler);
    }
  };
  const onDone = () => leave('sliders done', 'done', 'onDone');
  const onSkip = () => leave('sliders skip', 'skip', 'onSkip');

  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom + 15 }]}>
      <ZUDStatusBar barStyle="dark-content" backgroundColor={appColors.white} />
      <ErrorBoundary errorTitle={appStrings.errorboundaryappintro}>
        <SlidePager
          slides={slides}
          renderSlide={(slide) => <IntroSlide {...slide} />}
          nextButton={<ZUDTextButton id="next" title={appStrings.next} />}
          doneButton={<ZUDSmallButton id="done" title={appStrings.gotit} onSelect={onDone} />}
          skipButton={<ZUDLink id="skip" title={appStrings.skip} onSelect={onSkip} />}
        />
      </ErrorBoundary>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.white },
  slide: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 20 },
  title: { ...globalStyles.header4Style, ...globalStyles.textCentrBoldFont },
  picture: { width: pictureSide, height: pictureSide },
  text: { ...globalStyles.defaultText, fontFamily: appFonts.regularFont, textAlign: 'center' },
});
