/*
 * A horizontal rail of thumbnails, loaded once the setting allows it and opening the video screen
 * on a press. Requests go through a mutation wrapped in `useRead`, which gives the list and its
 * loading state. A failure is recorded here and passed on.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useRead, ZUDList } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { appColors } from '@/core/theme';
import { selectAdditionalSetting } from '@/features/account';
import { isReel, useGetRavkoBytesMutation, ZUDThumbnail, type RavkoByte } from '@/features/news';

/**
 * Stands outside the component, so each thumbnail gets the same function on every render.
 */
const openVideo = (video: RavkoByte) => {
  logUserEvent('ravko_pranel_bytes', video.id ?? null, 'ravkoBytes', 'click');
  navigate('RavkoBytes', { rpVideoData: video, navigatedFrom: 'RavkoPranel' });
};

/** The newest short videos, above the feed. */
export const ShortVideos = memo(function ShortVideos() {
  const isOn = useAppSelector(selectAdditionalSetting('enableRavkoBytes'));
  const [getRavkoBytes] = useGetRavkoBytesMutation();
  const { data: videos, isLoading } = useRead(
    !!isOn && 'first page',
    async () => {
      try {
        // `unwrap` turns a failed request into an exception, which the catch needs. The filter
        // runs after the page has come: if 4 of 10 entries aren't reels, the rail shows 6.
        return (await getRavkoBytes({ pageNum: 1, pageSize: 10 }).unwrap()).filter(isReel);
      } catch (error) {
        const address = `${apiEndpoints.getRavkoBytesUrl}?&pageNum=1&pageSize=10`;
        recordErrorHandler(error, `ravkoBytesFetchAPI | API: ${address}`);
        // Without this the read would end as a success with undefined for its videos.
        throw error;
      }
    },
    { quiet: true },
  );
  // Its place is there from the start: what she reads below doesn't jump when they come.
  if (!isLoading && !videos?.length) return null;
  // The rail has a fixed height of 224, the same while loading and when filled.
  return (
    <View style={styles.rail} testID="shortVideos">
      <ZUDList
        horizontal
        data={videos}
        isLoading={isLoading}
        renderItem={({ item }) => <ZUDThumbnail item={item} onClick={openVideo} />}
        contentContainerStyle={styles.end}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  rail: { height: 224, paddingVertical: 12, backgroundColor: appColors.white },
  end: { paddingRight: 15 },
});
