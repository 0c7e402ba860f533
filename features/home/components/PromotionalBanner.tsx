/*
 * Shows one banner picture whose tap either opens the ReferFriend screen or fetches a campaign's
 * text and short link and passes them to the share sheet. The banner's type makes the choice and
 * also goes into the request and the log. useOneAtATime runs the sharing and gives the busy flag
 * that disables the banner meanwhile.
 */
import { StyleSheet } from 'react-native';

import { Touchable, useOneAtATime, ZUDImage } from '@/components';
import { generateDynamicContentFromApi, type ShortLinkReply } from '@/core/calls';
import { useNavigate } from '@/core/navigation';
import { getStoreState } from '@/core/state';
import type { BannerData } from '@/features/shop';
import { shareSheet } from '@/platform/share';

import { logHomeEvent } from '../logHomeEvent';

async function shareCampaign(type: string) {
  const { userId, accessToken } = getStoreState()!.auth;
  const id = userId ?? '';
  const reply = (await generateDynamicContentFromApi(
    id,
    type,
    'SHORT',
    false,
    id,
    accessToken ?? '',
  )) as ShortLinkReply;
  // A missing or empty part is dropped before joining, so a reply with only a short link shares
  // just that, with no blank lines before it.
  await shareSheet.share([reply.smsContent, reply.shortUrl].filter(Boolean).join('\n\n'));
}

/** Leads to the invitation of friends, or shares a campaign of the service. */
export function PromotionalBanner({ bannerData }: { bannerData: BannerData }) {
  const navigate = useNavigate();
  const [isBusy, once] = useOneAtATime();
  const { imageUrl, type = '', bannerName } = bannerData;
  // A banner without a picture draws nothing, and the hooks above have run by then, as React
  // needs.
  if (!imageUrl) return null;
  const press = () => {
    logHomeEvent('home_promotional_banner', type);
    if (type === 'ReferFriend') navigate('ReferFriend');
    else void once(() => shareCampaign(type));
  };
  return (
    <Touchable
      onPress={press}
      disabled={isBusy}
      pressedOpacity={0.9}
      testID="promotionalBanner"
      accessibilityLabel={bannerName || type}
      accessibilityState={{ busy: isBusy }}
    >
      <ZUDImage imageUrl={imageUrl} imageStyle={styles.picture} resizeMode="cover" />
    </Touchable>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', height: 130 } });
