/*
 * Shows one blog article in a web view, with a share button in the header that carries the same
 * address. The address comes from the route; it reaches the web view only if isStoreAddress
 * accepts it against the store's bases. When the page fails, the failure is recorded with the
 * address as its message, and a panel with a button back is drawn instead.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ZUDButton, ZUDScreen, ZUDShare } from '@/components';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { getStoreBases, isStoreAddress, noteMissingApp } from '@/core/utils';
import { WebView } from '@/platform/webView';

/** One article of the web store's blog. */
export default function BlogsInner({ navigation, route }: ScreenProps<'BlogsInner'>) {
  const { blogUrl } = route.params;
  // A layout effect sets the header before the screen is painted, so the button doesn't turn up a
  // moment late. It depends on blogUrl because the button is built with it: without that, new
  // params would leave the header sharing the former article.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <ZUDShare
          linkType="blogs"
          linkId={blogUrl}
          linkFormat="UNGUESSABLE"
          linkName="Ravko Tivoran Blog"
          iconColor={appColors.dimGray}
          iconAlignment={styles.share}
          containerStyle={styles.shareTarget}
        />
      ),
    });
  }, [navigation, blogUrl]);
  return (
    <ZUDScreen header="white" errorTitle={appStrings.errorboundaryblogstab}>
      <View style={styles.rule} />
      <WebView
        // A link from outside can name any address; only the store's pages are shown here.
        url={isStoreAddress(blogUrl, getStoreBases()) ? blogUrl : ''}
        userAgent="QuorviaNativeApp"
        onError={() => recordErrorHandler(new Error(blogUrl), 'renderBlogsErrorView')}
        onAppAsked={noteMissingApp}
        renderError={() => (
          <View style={styles.error}>
            <Text style={[globalStyles.defaultText, styles.errorText]}>
              {appStrings.somethingwentwrongblog}
            </Text>
            <ZUDButton id="goBack" title={appStrings.goback} onSelect={() => navigation.goBack()} />
          </View>
        )}
      />
    </ZUDScreen>
  );
}

const styles = StyleSheet.create({
  share: { alignSelf: 'center' },
  shareTarget: { marginRight: 8 },
  rule: { height: 1, backgroundColor: appColors.borderColor },
  error: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 15,
    padding: 20,
    backgroundColor: appColors.white,
  },
  errorText: { textAlign: 'center' },
});
