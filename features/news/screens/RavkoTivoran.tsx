/*
 * Shows sample cards in a vertical pager, one to a page, and a web view laid over them on demand.
 * Each card sits in a horizontal scroll of its own: swiping it left uncovers a strip, at which the
 * row slides back and calls onOpen, and the screen sets hasOverlay. The close button clears that
 * flag, which unmounts the web view. Without a network the offline panel takes the pager's place.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { FlatList, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import {
  Error,
  ErrorBoundary,
  Icon,
  IconButton,
  ZUDHeader,
  ZUDImage,
  ZUDStatusBar,
} from '@/components';
import { useNavigate, type ScreenProps } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, isNarrowPhone } from '@/core/theme';
import { OfflinePanel } from '@/features/shop';
import { WebView } from '@/platform/webView';

import { samplePicture } from '../samplePicture';

/**
 * The entries differ only in their id, which is the list's key. A card gets its picture from here,
 * while its heading and text are written out in RavkoBlogNews.
 */
const articles = ['1', '2', '3'].map((id) => ({
  id,
  blogType: '',
  imageUrl: samplePicture,
  content: '',
}));

/** A swipe to the left uncovers this much beside a card. */
const actionWidth = 70;
const headerHeight = 60;

/** Sample pages of a magazine. */
export default function RavkoTivoran({ navigation }: ScreenProps<'RavkoTivoran'>) {
  const navigate = useNavigate();
  const { height: windowHeight } = useWindowDimensions();
  // The height of one page. The View around the list, getItemLayout and the cards must share this
  // value, since paging moves by the height of the list: in a window of 800 a page is 740, and
  // index 2 lies at offset 1480. A card of another height would drift further from its page with
  // each swipe.
  const height = windowHeight - headerHeight;
  // Until the state of the network is known it counts as offline.
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork ?? false);
  // The overlay depends on this flag alone and stands outside the online branch, so it stays open
  // when the network goes away.
  const [hasOverlay, setHasOverlay] = useState(false);
  // The overlay comes last among the children and is positioned absolutely, so it covers both the
  // header and the pager. The pager goes on existing beneath it and is at the same card after
  // closing.
  return (
    <View style={globalStyles.mainContainer}>
      <ZUDStatusBar barStyle="light-content" backgroundColor={appColors.sfPrimaryColor} />
      <LinearGradient
        colors={[appColors.sfPrimaryColor, appColors.sfGradientEndGreenColor, appColors.white]}
        style={styles.header}
      >
        <ZUDHeader
          title="Ravko Tivoran"
          onPressBack={() => navigation.goBack()}
          rightIcon={<Icon set="community" name="bookmark-outline" size={16} />}
          rightIconLabel="Bookmarks"
          onPressRightIcon={() => navigate('RavkoPranelTab', { screen: 'RavkoTivoranBookmark' })}
        />
      </LinearGradient>
      <View style={{ height }}>
        <ErrorBoundary>
          {isOnline ? (
            <FlatList
              data={articles}
              keyExtractor={({ id }) => id}
              renderItem={({ item }) => (
                <SwipedCard
                  height={height}
                  imageUrl={item.imageUrl}
                  onOpen={() => setHasOverlay(true)}
                />
              )}
              getItemLayout={(_items, index) => ({ length: height, offset: height * index, index })}
              pagingEnabled
              disableIntervalMomentum
              snapToAlignment="center"
              decelerationRate={0.9}
              maxToRenderPerBatch={1}
              showsVerticalScrollIndicator={false}
            />
          ) : (
            <OfflinePanel />
          )}
        </ErrorBoundary>
      </View>
      {hasOverlay && (
        <View style={styles.overlay}>
          <View style={styles.overlayHeader}>
            <Text style={[globalStyles.titleStyle, styles.grow]}>{appStrings.youtube}</Text>
            <IconButton
              icon={{ name: 'close' }}
              label={appStrings.close}
              onPress={() => setHasOverlay(false)}
            />
          </View>
          <WebView
            url="https://www.youtube.com/"
            userAgent="QuorviaNativeApp"
            cacheEnabled={false}
            layer="software"
            spinnerColor={appColors.sfPrimaryColor}
            renderError={() => <Error showTryAgain={false} />}
          />
        </View>
      )}
    </View>
  );
}

interface SwipedCardProps {
  /**
   * Must be the page height worked out by the screen, as the card is drawn exactly that high.
   */
  height: number;
  imageUrl: string;
  /**
   * Called once for each swipe that opens the row, not for each scroll event.
   */
  onOpen: () => void;
}

/** As soon as it is swiped open, it closes again and its page opens. */
function SwipedCard({ height, imageUrl, onOpen }: SwipedCardProps) {
  const { width } = useWindowDimensions();
  // Needed to scroll the row back from code. It is null until the row is mounted, hence the
  // optional call.
  const row = useRef<ScrollView>(null);
  // Remembers that this swipe has already opened the page. Scroll events go on coming during the
  // swipe and on the way back, and without it each one past the threshold would call onOpen again.
  // It is a ref and not state because the next event must see the change at once and nothing is
  // redrawn for it.
  const isOpen = useRef(false);
  // The way back is only started here; onOpen follows at once, so the overlay comes up while the
  // row is still sliding beneath it.
  const closeRow = () => {
    row.current?.scrollTo({ x: 0, animated: true });
    onOpen();
  };
  // The card is as wide as the window and the empty View after it adds 70, so the row can move
  // from 0 to 70 and comes to rest at one of the two. A throttle of 16 lets events through about
  // once a frame, often enough for the thresholds to be noticed.
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToOffsets={[0, actionWidth]}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        const { x } = nativeEvent.contentOffset;
        // The threshold lies 5 short of the full 70, so opening doesn't hang on reaching the last
        // pixel. At 66 the row counts as open and is sent back; from 65 down to 5 neither branch
        // runs and the ref keeps its value; at 4 it is cleared and the next swipe can open again.
        // The gap between the two thresholds keeps a trembling finger from opening the page twice.
        if (x > actionWidth - 5 && !isOpen.current) {
          isOpen.current = true;
          closeRow();
        } else if (x < 5) {
          isOpen.current = false;
        }
      }}
    >
      <View style={[styles.card, { width, height }]}>
        <RavkoImageContainer imageUrl={imageUrl} />
        <RavkoBlogNews />
        <RavkoFooter />
      </View>
      <View style={{ width: actionWidth }} />
    </ScrollView>
  );
}

/**
 * The picture is 240 high in a frame of 255, and the tag ends 4 above the frame's bottom. So the
 * tag reaches 11 below the picture and hangs over its lower edge.
 */
function RavkoImageContainer({ imageUrl }: { imageUrl: string }) {
  const iconSize = isNarrowPhone ? 16 : 20;
  return (
    <View style={styles.frame}>
      <ZUDImage imageUrl={imageUrl} resizeMode="cover" imageStyle={styles.picture} />
      <View style={styles.chips}>
        <View style={styles.chip}>
          <Icon set="community" name="bookmark-outline" size={iconSize} />
        </View>
        <View style={styles.chip}>
          <Icon set="community" name="share-variant-outline" size={iconSize} />
        </View>
      </View>
      <Text style={[globalStyles.defaultSmallText, styles.tag]}>{appStrings.blog}</Text>
    </View>
  );
}

/**
 * The heading is cut after two lines and the text after ten. The block may also shrink, so in a
 * low window it gives way and the footer keeps its place in the card.
 */
const RavkoBlogNews = () => (
  <View style={styles.text}>
    <Text numberOfLines={2} style={globalStyles.titleStyle}>
      “One good monsoon, and a harvest that paid for the new well”
    </Text>
    <Text numberOfLines={10} style={[globalStyles.defaultText, styles.body]}>
      When Raju sowed his two acres in June, he had changed three things: he tested the soil, he
      treated the seed, and he gave the fertiliser in small portions. The plants stood evenly, and
      he sprayed only twice. In October he brought home a third more than the year before. With the
      money he has dug a well, and his neighbours now come to look at his field.
    </Text>
  </View>
);

/**
 * The hint names the gesture that SwipedCard waits for. It takes the free width and so pushes the
 * other text to the right edge.
 */
const RavkoFooter = () => (
  <View style={styles.footer}>
    <Text style={[globalStyles.defaultSmallText, styles.grow]}>
      Swipe left for more information
    </Text>
    <Text style={[globalStyles.defaultText, styles.more]}>{appStrings.readmore}</Text>
  </View>
);

/**
 * The tag hides its overflow because iOS otherwise doesn't clip the background of a Text to its
 * rounded corners.
 */
const styles = StyleSheet.create({
  header: { height: 70 },
  grow: { flex: 1 },
  card: { gap: 12, padding: 15, backgroundColor: appColors.white },
  frame: { height: 255 },
  picture: { width: '100%', height: 240, borderRadius: 16 },
  chips: { position: 'absolute', top: 10, right: 10, flexDirection: 'row', gap: 8 },
  chip: { padding: 8, borderRadius: 20, backgroundColor: appColors.white },
  tag: {
    position: 'absolute',
    left: 12,
    bottom: 4,
    paddingVertical: 5,
    paddingHorizontal: 14,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: appColors.sfSecondaryColor,
  },
  text: { flexShrink: 1, gap: 8 },
  body: { color: appColors.nevada },
  footer: { flexDirection: 'row', alignItems: 'center' },
  more: { fontFamily: appFonts.mediumFont, color: appColors.sfPrimaryColor },
  overlay: { position: 'absolute', inset: 0, backgroundColor: appColors.white },
  overlayHeader: { flexDirection: 'row', alignItems: 'center', paddingLeft: 15 },
});
