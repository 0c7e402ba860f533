/*
 * Shows one ad: author, pictures with the bookmark star, title, price, details that unfold, counts
 * and the row of actions. The card changes nothing itself. Whether it is expanded comes from its
 * owner, and each press goes out through a callback, mostly with the ad's id. Claps and bookmarks
 * are read through useWishAmong under a name made from the ad's id, so the star, the clap count
 * and the clap button follow the list that this hook returns.
 */
import { LayoutAnimation, StyleSheet, Text, View } from 'react-native';

import {
  CardPart,
  Icon,
  IconButton,
  PostImageCarousel,
  Touchable,
  useWishAmong,
} from '@/components';
import { logUserEvent } from '@/core/analytics';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, appFonts, globalStyles, shadow, touchTarget } from '@/core/theme';

import type { AdData } from '../types';
import { adClap, adStar } from '../wishNames';
import { AdActions } from './AdActions';
import { AuthorHead } from './AuthorHead';
import { SoldOutTag } from './SoldOutTag';

/** What whoever holds a copy of an ad does with it. */
export interface AdCallbacks {
  onAdClap: (adId: string, isLike: boolean) => void;
  /**
   * Called when the details are toggled by a user who isn't among the ad's viewers yet.
   */
  onViewAd: (adId: string) => void;
  /**
   * isBookmark is the wanted state: the card passes the opposite of what it shows.
   */
  onAdBookmark: (adId: string, isBookmark: boolean) => void;
}

export interface AdCardProps extends AdCallbacks {
  postData: AdData;
  /** The signed-in user. */
  userId: string;
  /**
   * Kept by the owner, so onToggleDetails has to lead to a new value here or nothing unfolds.
   */
  isExpanded: boolean;
  onToggleDetails: (adId: string) => void;
  onImagePress: () => void;
  onVideoPress: () => void;
  onOpenComments: (adId: string) => void;
  hasBoldLabels?: boolean;
}

/**
 * Goes to CardPart as the height of the counts and the actions together, so a change to either has
 * to be checked against it.
 */
const FOOT_HEIGHT = 85;

/** An ad with all that can be done with it, for the lists and for the screen of its own. */
export function AdCard({
  postData: ad,
  userId,
  isExpanded,
  onToggleDetails,
  onImagePress,
  onVideoPress,
  onAdClap,
  onViewAd,
  onAdBookmark,
  onOpenComments,
  hasBoldLabels = false,
}: AdCardProps) {
  // The lists remember their cards as they were drawn.
  useLanguage();
  // Both lists hold user ids. Membership of the signed-in user decides whether the star is filled
  // and, further down, whether the clap is lit.
  const isBookmarked = useWishAmong(adStar(ad.id), ad.bookmarks).includes(userId);
  // One list serves the count and the clap button, so the two can't disagree.
  const claps = useWishAmong(adClap(ad.id), ad.claps);

  // configureNext applies to the next layout change, so it has to come before the callback that
  // causes it.
  const toggleExpand = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    onToggleDetails(ad.id);
    // Spares a request once the user is listed. If views is undefined, the test is true and the
    // view is reported. Closing the details reports it as well, as long as the list lacks the
    // user.
    if (!ad.views?.includes(userId)) onViewAd(ad.id);
  };
  const onCommentIconPress = () => {
    logUserEvent('ravko_bazaar_comment', ad.id, ad.title, 'reply');
    onOpenComments(ad.id);
  };

  // The double negation before the price matters: React Native would try to draw an empty string
  // or a 0 outside a Text, which is an error. In the details, an entry is left out when its value
  // is empty, but what gets printed is its selectedValue. Without a views list no number stands
  // before the word.
  return (
    <View style={styles.card} testID="adCard">
      <View style={styles.head}>
        <AuthorHead authors={ad.users} writtenAt={ad.createdAt} />
        <View style={styles.marks}>
          {ad.isSold && <SoldOutTag tagText={appStrings.soldout} />}
          <View style={styles.views}>
            <Icon name="visibility" size={16} color={appColors.nevada} />
            <Text style={[globalStyles.defaultSmallText, styles.quiet]}>
              {ad.views?.length}
              {appStrings.views}
            </Text>
          </View>
        </View>
      </View>

      <View>
        <PostImageCarousel
          // A recycled card begins with the first picture of its ad.
          key={ad.id}
          postedImages={ad.media}
          onImagePress={onImagePress}
          onVideoPress={onVideoPress}
        />
        <IconButton
          icon={{ name: isBookmarked ? 'star' : 'star-border' }}
          label="bookmark"
          testID={isBookmarked ? 'bookmarked' : 'bookmark'}
          color={appColors.sfSecondaryColor}
          onPress={() => onAdBookmark(ad.id, !isBookmarked)}
          style={styles.star}
        />
      </View>

      <View style={styles.body}>
        <Text style={globalStyles.titleStyle}>{ad.title}</Text>
        {!!ad.price && (
          <Text style={[globalStyles.titleStyle, styles.price]} testID="price">
            ₹{ad.price}
          </Text>
        )}
        <Touchable
          onPress={toggleExpand}
          testID="viewDetails"
          accessibilityState={{ expanded: isExpanded }}
          style={styles.detailsRow}
        >
          <Text style={[globalStyles.defaultText, styles.detailsTitle]}>
            {appStrings.viewdetails}
          </Text>
          <Icon
            name={isExpanded ? 'keyboard-arrow-up' : 'keyboard-arrow-down'}
            color={appColors.sfPrimaryColor}
          />
        </Touchable>
        {isExpanded &&
          ad.additionalInfo
            .filter(({ value }) => value !== '')
            .map(({ key, label, selectedValue }) => (
              <Text key={key} style={[globalStyles.defaultText, styles.detail]}>
                <Text style={hasBoldLabels && styles.boldLabel}>{label}: </Text>
                {selectedValue}
              </Text>
            ))}
        <CardPart height={FOOT_HEIGHT}>
          <View style={styles.counts}>
            <Text style={[globalStyles.defaultSmallText, styles.quiet]}>
              {claps.length}
              {appStrings.claps}
            </Text>
            <Text style={[globalStyles.defaultSmallText, styles.quiet]}>
              {ad.replyCount} {appStrings.comments}
            </Text>
          </View>
          <AdActions
            ad={ad}
            isClapped={claps.includes(userId)}
            onAdClap={onAdClap}
            onCommentPress={onCommentIconPress}
          />
        </CardPart>
      </View>
    </View>
  );
}

/**
 * The head has a padding of 12, which the marks cancel with a margin of -12 so that the sold-out
 * tag reaches the card's edge; the view count takes the 12 back and stays in line. The star lies
 * over the pictures, with half the touch target as its corner radius.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 10, backgroundColor: appColors.white, ...shadow(3) },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12 },
  marks: { alignItems: 'flex-end', gap: 4, marginRight: -12 },
  views: { flexDirection: 'row', alignItems: 'center', gap: 4, marginRight: 12 },
  quiet: { color: appColors.nevada },
  star: {
    position: 'absolute',
    top: 10,
    right: 10,
    borderRadius: touchTarget / 2,
    backgroundColor: 'rgba(255,255,255,0.9)',
  },
  body: { paddingTop: 12, paddingHorizontal: 15 },
  price: { marginTop: 4, color: appColors.sfPrimaryColor },
  detailsRow: {
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  detailsTitle: { color: appColors.sfPrimaryColor },
  detail: { marginBottom: 6 },
  boldLabel: { fontFamily: appFonts.boldFont },
  counts: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 10,
    paddingTop: 4,
    paddingBottom: 8,
  },
});
