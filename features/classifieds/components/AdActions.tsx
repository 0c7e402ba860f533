/*
 * Lays out clap, comment, share, call and WhatsApp for one ad. Clap and comment are left to
 * callbacks, while call and WhatsApp dispatch thunks that get the ad. Whether the seller can be
 * reached is worked out from the ad on each render and decides both the picture and the disabled
 * state of the last two buttons.
 */
import { StyleSheet, View } from 'react-native';

import { playSound, useOneAtATime, ZUDShare } from '@/components';
import { useIsHere } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { images } from '@/src/assets/images';

import { callSeller, writeToSeller } from '../contactSeller';
import type { AdData } from '../types';
import { ActionButton } from './ActionButton';

interface AdActionsProps {
  ad: AdData;
  isClapped: boolean;
  /**
   * isLike is the state that is wanted after the press, not the present one.
   */
  onAdClap: (adId: string, isLike: boolean) => void;
  onCommentPress: () => void;
}

/** The row of things to do with an ad. */
export function AdActions({ ad, isClapped, onAdClap, onCommentPress }: AdActionsProps) {
  const dispatch = useAppDispatch();
  // A hook, so it is read during rendering and only passed on in the press handler.
  const isHere = useIsHere();
  // The guard runs the opening of a chat, and its flag greys out the WhatsApp button meanwhile.
  const [isOpeningChat, openChatOnce] = useOneAtATime();
  // A sold ad, or one whose seller doesn't want to be disturbed, disables both ways to reach the
  // seller; clap, comment and share stay available.
  const isCallable = !ad.isSold && !ad.dontDisturb;
  const canWrite = isCallable && !isOpeningChat;
  return (
    <View style={styles.row}>
      <ActionButton
        shrinks
        image={isClapped ? images.clapIcon : images.unClapIcon}
        title={appStrings.clap}
        testID="clap"
        isSelected={isClapped}
        onPress={() => {
          // The sound comes first and doesn't wait for the clap to be saved; it is heard when a
          // clap is taken back, too.
          playSound('clap.wav');
          onAdClap(ad.id, !isClapped);
        }}
      />
      <ActionButton
        shrinks
        image={images.commentIcon}
        title={appStrings.comment}
        testID="answer"
        onPress={onCommentPress}
      />
      <ZUDShare
        linkType="buySellAd"
        linkId={ad.id}
        linkFormat="UNGUESSABLE"
        linkName="Ravko Rizizu Ad"
        iconColor={appColors.nevada}
        iconSize={24}
        iconAlignment={styles.centred}
        textStyles={styles.share}
      />
      <ActionButton
        image={isCallable ? images.callIcon : images.callIconDisabled}
        title={appStrings.call}
        testID="call"
        disabled={!isCallable}
        onPress={() => dispatch(callSeller(ad))}
      />
      <ActionButton
        image={canWrite ? images.whatsappIcon : images.whatsappIconDisabled}
        title={appStrings.whatsapp}
        testID="whatsapp"
        disabled={!canWrite}
        onPress={() => void openChatOnce(() => dispatch(writeToSeller(ad, isHere)))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignSelf: 'center' },
  share: { ...globalStyles.defaultSmallText, marginTop: 3, color: appColors.nevada },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 6,
    borderTopWidth: 1,
    borderTopColor: appColors.sfBorder,
  },
});
