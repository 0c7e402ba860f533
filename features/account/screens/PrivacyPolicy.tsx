import { HeaderShownContext } from '@react-navigation/elements';
import { use } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ErrorBoundary, ZUDButton, ZUDStatusBar } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import type { ScreenProps } from '@/core/navigation';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles } from '@/core/theme';
import { WebView } from '@/platform/webView';

/** A legal page of the identity service. */
export default function PrivacyPolicy({ navigation, route }: ScreenProps<'PrivacyPolicy'>) {
  const { title, content } = route.params;
  const { top, bottom } = useSafeAreaInsets();
  const hasHeader = use(HeaderShownContext);
  return (
    <View style={[styles.page, { paddingTop: (hasHeader ? 0 : top) + 20 }]}>
      <ZUDStatusBar
        barStyle="light-content"
        backgroundColor={appColors.greenPea}
        hidden={false}
        translucent={false}
      />
      <View style={[styles.panel, { paddingBottom: 10 + bottom }]}>
        <ErrorBoundary errorTitle={appStrings.errorboundaryprivacypolicy}>
          <Text style={styles.title} accessibilityRole="header">
            {title}
          </Text>
          <WebView
            url={`${apiEndpoints.userServiceBaseUrl}/${encodeURIComponent(content)}`}
            userAgent="QuorviaNativeApp"
            showsLoading
            showsVerticalScrollBar={false}
            accessibilityLabel={title}
            style={styles.text}
          />
          <ZUDButton
            id="goback"
            title={appStrings.goback}
            buttonColor={appColors.sfSecondaryColor}
            disableLeafCurve
            onSelect={() => navigation.goBack()}
          />
        </ErrorBoundary>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.greenPea },
  panel: {
    flex: 1,
    paddingTop: 20,
    paddingHorizontal: 15,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: appColors.white,
  },
  title: {
    ...globalStyles.header5Style,
    fontFamily: appFonts.boldFont,
    textAlign: 'center',
    color: appColors.greenPea,
  },
  text: { flex: 1, marginTop: 10 },
});
