/*
 * Shows one web page under a title, with a button that goes back. The route's parameters give the
 * heading and the page's path segment, and the language is added to the address as a query value.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ZUDButton, useFootRoom } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import type { ScreenProps } from '@/core/navigation';
import { requestAddress } from '@/core/requests';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, appFonts, globalStyles } from '@/core/theme';
import { noteMissingApp } from '@/core/utils';
import { WebView } from '@/platform/webView';

import { GreenPage } from '../components/GreenPage';

/** A legal page of the identity service. */
export default function PrivacyPolicy({ navigation, route }: ScreenProps<'PrivacyPolicy'>) {
  const { title, content } = route.params;
  // Added to the fixed padding of 10, so a foot room of 34 gives 44 and the button stays clear of
  // the bottom edge.
  const bottom = useFootRoom();
  const language = useLanguage();
  // The content is encoded as a single path segment: a slash in it becomes %2F and a space %20, so
  // it can't add further segments or a query to the address. The language is added separately
  // below, through `requestAddress`.
  const page = `${apiEndpoints.userServiceBaseUrl}/${encodeURIComponent(content)}`;
  return (
    <GreenPage errorTitle={appStrings.errorboundaryprivacypolicy} color={appColors.greenPea}>
      <View style={[styles.content, { paddingBottom: 10 + bottom }]}>
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
        <WebView
          url={requestAddress(page, { query: { lang: language } })}
          userAgent="QuorviaNativeApp"
          onAppAsked={noteMissingApp}
          spinnerColor={appColors.sfPrimaryColor}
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
      </View>
    </GreenPage>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, paddingTop: 20, paddingHorizontal: 15 },
  title: {
    ...globalStyles.header5Style,
    fontFamily: appFonts.boldFont,
    textAlign: 'center',
    color: appColors.greenPea,
  },
  text: { flex: 1, marginTop: 10 },
});
