/*
 * Shows the three lists of ads as tabs, with a button for selling laid over them. Each tab brings
 * its own content and a read-ahead that asks for its first page. Showing a tab marks its list for
 * reloading, and a tap on an ad logs the view and leads to SingleAd. Which tab comes first depends
 * on the route params, so a screen that leads here steers it through them.
 */
import { useCallback } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import {
  placeOverCards,
  useRead,
  useTimesOpened,
  ZUDFloatingButton,
  ZUDStatusBar,
  ZUDTopTabs,
} from '@/components';
import { logUserEvent } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';
import { fetchRPPromotionalBannerApi } from '@/features/shop';

import {
  fetchAllAdsApi,
  fetchMyAdsApi,
  fetchSavedAdsApi,
  updateReloadTabAdsFlagToStore,
} from '../actions/lists';
import { useAdsPageSize } from '../components/AdList';
import type { OpenAd } from '../components/AdTile';
import { AllAds } from '../components/AllAds';
import { MyAds, SavedAds } from '../components/OwnAds';
import type { TabContext } from '../types';

/**
 * The keys are the names of the tabs below, the values are the contexts that the list actions
 * take. Since the literals are kept, onShow accepts only these names, and a new tab needs an entry
 * here too.
 */
const contexts = {
  allAdsTab: 'ALL_ADS',
  savedAdsTab: 'SAVED_ADS',
  myAdsTab: 'MY_ADS',
} as const satisfies Record<string, TabContext>;

const log = (event: string, adId: string | null, contextName: string, action: string) =>
  logUserEvent(event, adId, contextName, action);

/** The classifieds: everybody's ads, the saved ones and the farmer's own. */
export default function Buy({ navigation, route }: ScreenProps<'Buy'>) {
  const dispatch = useAppDispatch();
  const language = useAppSelector(({ auth }) => auth.selectedLanguage);
  useRead(language, (signal) => dispatch(fetchRPPromotionalBannerApi(signal)));
  const pageSize = useAdsPageSize();
  const { defaultTabCode, navigationSource, hasNewAd } = route.params ?? {};
  // Holds when the page has been opened before and the params name neither a source nor a new ad.
  // After a new ad Sell passes hasNewAd, so this is false and its defaultTabCode 'allAdsTab'
  // counts.
  const isReturn = useTimesOpened() > 0 && !navigationSource && !hasNewAd;

  const onAdPress = useCallback<OpenAd>(
    (paramAdId, navFrom, showRelatedAds) => {
      log('ravko_bazaar_ad_view', paramAdId, 'ravkoBazaarAd', 'view');
      navigation.navigate('SingleAd', {
        paramAdId,
        navFrom,
        showComments: false,
        commentId: null,
        showRelatedAds,
      });
    },
    [navigation],
  );

  const tabs = [
    {
      name: 'allAdsTab',
      title: appStrings.listings,
      content: <AllAds onAdPress={onAdPress} />,
      // The two undefined arguments leave the optional ones before the signal unset, so this is
      // the plain first page.
      readAhead: (signal: AbortSignal) =>
        dispatch(fetchAllAdsApi(1, pageSize, undefined, undefined, signal)),
      errorTitle: appStrings.errorboundaryallads,
    },
    {
      name: 'savedAdsTab',
      title: appStrings.savedads,
      content: <SavedAds onAdPress={onAdPress} />,
      readAhead: (signal: AbortSignal) => dispatch(fetchSavedAdsApi(1, pageSize, signal)),
      errorTitle: appStrings.errorboundarysavedads,
    },
    {
      name: 'myAdsTab',
      title: appStrings.myads,
      content: <MyAds onAdPress={onAdPress} />,
      readAhead: (signal: AbortSignal) => dispatch(fetchMyAdsApi(1, pageSize, signal)),
      errorTitle: appStrings.errorboundarymydads,
    },
  ] as const;

  /** What is shown again is read again: other copies of its ads may have changed meanwhile. */
  const onShow = (name: keyof typeof contexts) => {
    Keyboard.dismiss();
    // Only the tab being shown is named: 'savedAdsTab' gives 'SAVED_ADS', and the other two
    // contexts are not sent.
    dispatch(updateReloadTabAdsFlagToStore(true, contexts[name]));
    // The event carries the title that stands on the tab, not its internal name.
    const title = tabs.find((tab) => tab.name === name)?.title ?? '';
    log('ravko_bazaar_tabs', null, title, 'click');
  };

  return (
    <View style={styles.page}>
      <ZUDStatusBar barStyle="dark-content" backgroundColor={appColors.sfPrimaryColor} />
      <ZUDTopTabs
        tabs={tabs}
        // Who comes back finds the tab that she has left. A push, a link and a new ad lead to theirs.
        firstTab={isReturn ? undefined : defaultTabCode}
        onShow={onShow}
      />
      <View style={placeOverCards}>
        <ZUDFloatingButton
          id="sell"
          title={appStrings.sell}
          hasIcon
          iconName="edit"
          onSelect={() => {
            log('ravko_bazaar_sell', null, 'sell', 'click');
            navigation.navigate('SellSelection');
          }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.solitude1 },
});
