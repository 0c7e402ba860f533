/*
 * Reads one ad by the id in the route params and shows it, with related ads below if the params
 * ask for them. Opening a related ad changes the params of this same screen, so the read, the view
 * count and the header follow the new id without a further screen on the stack. Both ways back,
 * the header icon and the hardware button, run through one handler that first refreshes the ad in
 * the list it came from. The farmer's own unsold ad also gets a button that leads to Sell.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import {
  Error,
  RowGuard,
  useRead,
  useTimesOpened,
  ZUDActivityIndicator,
  ZUDHeaderButton,
  ZUDHeaderIcon,
  ZUDScreen,
} from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { hardwareBack } from '@/platform/hardwareBack';

import { getAdByAdIdApi, getAdDataByAdIdToStoreApi, getRelatedAdsApi } from '../actions/lists';
import { AdTile, type OpenAd } from '../components/AdTile';
import { SingleAdTile } from '../components/SingleAdTile';
import type { AdData, TabContext } from '../types';
import { useAdCallbacks } from '../useAdCallbacks';
import { useCommentSheet } from '../useCommentSheet';

/**
 * Typed as plain strings so that includes accepts whatever navFrom holds, while satisfies still
 * checks each entry against TabContext.
 */
const tabs: readonly string[] = ['ALL_ADS', 'SAVED_ADS', 'MY_ADS'] satisfies TabContext[];

/** One ad, with others of its kind below. */
export default function SingleAd({ navigation, route }: ScreenProps<'SingleAd'>) {
  const { paramAdId, navFrom, showComments, commentId, showRelatedAds } = route.params;
  const dispatch = useAppDispatch();
  // Falls back to an empty string, so the tiles and the check for ownership get a string in either
  // case.
  const userId = useAppSelector(({ auth }) => auth.userId) ?? '';
  // A push may open the comments of the ad that is open already.
  const timesOpened = useTimesOpened();
  // The slice has room for a single ad, which may still be the one shown before. It counts only if
  // its id matches, so after a switch from ad 5 to ad 8 the old ad isn't shown under the new id.
  // Both ids are compared as strings, so 8 and '8' match.
  const {
    data: ad,
    hasFailed,
    reload,
  } = useRead(paramAdId, (signal) => dispatch(getAdByAdIdApi(paramAdId, signal)), {
    select: ({ ravkoBazaar: { singleAd } }) =>
      singleAd && String(singleAd.id) === String(paramAdId) ? singleAd : undefined,
    version: timesOpened,
  });
  const callbacks = useAdCallbacks('SINGLE_AD');

  const { onViewAd } = callbacks;
  const shownId = ad?.id;
  // Depends on the id and not on the ad itself, so a view isn't reported again when the same ad is
  // merely read anew. Opening the screen another time does report it.
  useEffect(() => {
    if (shownId) onViewAd(shownId);
  }, [onViewAd, shownId, timesOpened]);

  // Only an ad that came from one of the three tabs is refreshed there. With any other navFrom
  // this just goes back.
  const onBackPressHandler = useCallback(() => {
    // The list shows what has changed here. Nobody waits for that on a slow network.
    if (tabs.includes(navFrom)) {
      startAndForget(dispatch(getAdDataByAdIdToStoreApi(paramAdId, navFrom as TabContext)));
    }
    navigation.goBack();
  }, [dispatch, navigation, navFrom, paramAdId]);
  // Listens only while this screen has the focus, so a form opened above it keeps its own way
  // back. Returning true says that the press is dealt with; otherwise the default would go back a
  // second time.
  useFocusEffect(
    useCallback(
      () =>
        hardwareBack.subscribe(() => {
          onBackPressHandler();
          return true;
        }),
      [onBackPressHandler],
    ),
  );

  // While no ad is loaded, the left side is undefined and can't equal a string, so the result is
  // false and isSold isn't read.
  const isEditable = ad?.userId === userId && !ad.isSold;
  useLayoutEffect(() => {
    // The whole ad goes along as the starting point of the form. With null for both coordinates
    // Sell looks up no place.
    const onAdEditHandler = () =>
      ad &&
      navigation.navigate('Sell', {
        categoryId: ad.catId,
        subCategoryId: ad.subCatId,
        adEditFlag: true,
        adData: ad,
        lat: null,
        lon: null,
      });
    navigation.setOptions({
      headerLeft: () => (
        <ZUDHeaderIcon title={appStrings.back} iconName="arrow-back" onPress={onBackPressHandler} />
      ),
      headerRight: isEditable
        ? () => (
            <ZUDHeaderButton
              title={appStrings.edit}
              iconName="edit"
              backgroundColor={appColors.sfSecondaryColor}
              color={appColors.black}
              onSelect={onAdEditHandler}
            />
          )
        : undefined,
    });
  }, [navigation, onBackPressHandler, isEditable, ad]);

  /** A related ad takes the place of this one. */
  const onAdPressHandler = useCallback<OpenAd>(
    (adId, from, isForeign) =>
      navigation.setParams({
        paramAdId: adId,
        navFrom: from,
        showComments: false,
        commentId: null,
        showRelatedAds: isForeign,
      }),
    [navigation],
  );

  // An ad that is there is shown even if a later read fails. Without one, a failed read or a
  // missing id gives the error, and anything else is still loading.
  const renderContent = () => {
    if (!ad) {
      return hasFailed || !paramAdId ? (
        <Error tryAgainHandler={reload} />
      ) : (
        <ZUDActivityIndicator iconSize="large" />
      );
    }
    // The key changes each time the screen is opened again, which builds the content anew: it
    // starts at the top, and showComments takes effect afresh.
    return (
      <ScrollView key={timesOpened} showsVerticalScrollIndicator={false} testID="singleAd">
        <SingleAdTile
          {...callbacks}
          postData={ad}
          userId={userId}
          openCommentsModal={showComments}
          commentId={commentId}
        />
        {showRelatedAds && <RelatedAds ad={ad} userId={userId} onAdPress={onAdPressHandler} />}
      </ScrollView>
    );
  };

  return <ZUDScreen errorTitle={appStrings.errorboundaryloadad}>{renderContent()}</ZUDScreen>;
}

interface RelatedAdsProps {
  ad: AdData;
  userId: string;
  onAdPress: OpenAd;
}

/**
 * Sits below the ad with its own read, callbacks and comment sheet, which start only when it is
 * rendered.
 */
function RelatedAds({ ad, userId, onAdPress }: RelatedAdsProps) {
  const dispatch = useAppDispatch();
  const { data: ads = [] } = useRead(
    [ad.id, ad.subCatId],
    (signal) => dispatch(getRelatedAdsApi(ad.id, ad.subCatId, signal)),
    { select: ({ ravkoBazaar }) => ravkoBazaar.subCatRelatedAds },
  );
  const callbacks = useAdCallbacks('RELATED_ADS');
  // One sheet serves all the tiles: each of them opens it through openComments, and its element is
  // rendered once after them.
  const comments = useCommentSheet('RELATED_ADS');
  const [expanded, setExpanded] = useState<string>();
  // At most one tile is expanded. With 'a' open, a tap on 'b' closes 'a' and opens 'b', and a tap
  // on 'b' again closes it.
  const onToggleDetails = useCallback(
    (adId: string) => setExpanded((open) => (open === adId ? undefined : adId)),
    [],
  );
  // Must stay below the hooks, which have to run in the same order at each render. Without related
  // ads the heading is left out too.
  if (!ads.length) return null;
  return (
    <>
      <View style={styles.band}>
        <Text accessibilityRole="header" style={globalStyles.titleStyle}>
          {appStrings.relatedads}
        </Text>
      </View>
      {ads.map((related) => (
        <RowGuard
          key={related.id}
          item={related}
          render={() => (
            <AdTile
              {...callbacks}
              postData={related}
              userId={userId}
              commentContext="RELATED_ADS"
              isExpanded={expanded === related.id}
              onToggleDetails={onToggleDetails}
              onOpenComments={comments.openComments}
              onAdPress={onAdPress}
            />
          )}
        />
      ))}
      {comments.element}
    </>
  );
}

const styles = StyleSheet.create({
  band: { padding: 15, backgroundColor: appColors.mintCreamMPCard },
});
