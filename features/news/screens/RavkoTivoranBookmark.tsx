/*
 * Lists sample bookmarks as cards with a picture, a heading and a bookmark button. The screen
 * keeps no state and fetches nothing: the entries are built once when the module loads, and the
 * store is read just for the network, which decides between the list and the offline panel.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { FlatList, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { ErrorBoundary, IconButton, ZUDHeader, ZUDImage, ZUDStatusBar } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { appColors, appFonts, globalStyles } from '@/core/theme';
import { OfflinePanel } from '@/features/shop';

import { samplePicture } from '../samplePicture';

/**
 * Built outside the component, so the list gets the same array at each render and sees no new data
 * when only the screen is redrawn. Picture and time are alike on all entries, and the id tells
 * them apart as the key.
 */
const bookmarks = ['1', '2', '3'].map((id) => ({
  id,
  blogType: '',
  imageUrl: samplePicture,
  content: '',
  createdAt: '12 min',
}));

/** Nothing can be taken off the samples. */
const bookmarkHandler = () => undefined;

/** Sample pages that were kept. */
export default function RavkoTivoranBookmark({ navigation }: ScreenProps<'RavkoTivoranBookmark'>) {
  // The hook redraws the screen when the window changes, so the list's height follows a rotation
  // or a split screen.
  const { height } = useWindowDimensions();
  // A state that isn't known yet is taken as offline, so the panel shows until a connection is
  // reported.
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork ?? false);
  // The body gets a fixed height, 740 in a window of 800, because a list scrolls only within a
  // bounded space; the inner View fills it with flex. The header stands outside the error
  // boundary, so the way back remains when the list fails to draw.
  return (
    <View style={globalStyles.mainContainer}>
      <ZUDStatusBar barStyle="light-content" backgroundColor={appColors.sfPrimaryColor} />
      <LinearGradient
        colors={[appColors.sfPrimaryColor, appColors.sfGradientEndGreenColor, appColors.white]}
        style={styles.header}
      >
        <ZUDHeader title="Bookmarks" onPressBack={() => navigation.goBack()} />
      </LinearGradient>
      <View style={[styles.body, { height: height - 60 }]}>
        <ErrorBoundary>
          <View style={styles.list}>
            {isOnline ? (
              <FlatList
                data={bookmarks}
                keyExtractor={({ id }) => id}
                decelerationRate={0.9}
                renderItem={({ item }) => (
                  <View style={styles.card}>
                    <ZUDImage
                      imageUrl={item.imageUrl}
                      resizeMode="cover"
                      imageStyle={styles.picture}
                    />
                    <View style={styles.text}>
                      <View style={styles.top}>
                        <Text style={globalStyles.defaultSmallText}>Blog</Text>
                        <Text style={[globalStyles.defaultSmallText, styles.grow]}>
                          {item.createdAt}
                        </Text>
                        <IconButton
                          icon={{ set: 'community', name: 'bookmark' }}
                          label="Bookmark"
                          size={18}
                          onPress={bookmarkHandler}
                          style={styles.bookmark}
                        />
                      </View>
                      <Text style={[globalStyles.defaultText, styles.title]}>
                        New technology helps farmers to know their fields better.
                      </Text>
                      <Text style={globalStyles.defaultSmallText}>1 min ago</Text>
                    </View>
                  </View>
                )}
              />
            ) : (
              <OfflinePanel />
            )}
          </View>
        </ErrorBoundary>
      </View>
    </View>
  );
}

/**
 * Cards have a margin of 12 above and none below. Margins don't collapse in React Native, so with
 * both the gap between two cards would be 24. The text takes the width left beside the picture and
 * wraps there.
 */
const styles = StyleSheet.create({
  header: { height: 90 },
  body: { backgroundColor: appColors.black },
  list: { flex: 1, backgroundColor: appColors.white },
  grow: { flex: 1 },
  card: {
    flexDirection: 'row',
    gap: 12,
    margin: 12,
    marginBottom: 0,
    padding: 12,
    borderRadius: 16,
    backgroundColor: '#E7F3EC',
  },
  picture: { width: 78, height: 91, borderRadius: 10 },
  text: { flex: 1, gap: 4 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bookmark: { borderRadius: 22, backgroundColor: appColors.white },
  title: { fontFamily: appFonts.mediumFont },
});
