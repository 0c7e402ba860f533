/*
 * Shares a short link to something in the app. `ZUDShare` draws the button and passes its link
 * props to `useShareLink`, which runs `shareLink` through `useOneAtATime` and gives it a way to
 * ask whether the screen is still here. `shareLink` then requests the link, logs the event, opens
 * the share sheet and sends the record of the link, in that order. A failure in an awaited step
 * ends in its one `catch`.
 */
import {
  Animated,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { logEventsIntoExternalSource } from '@/core/analytics';
import {
  createDeepLinkApi,
  generateDynamicContentFromApi,
  type LinkFormat,
  type ShortLinkReply,
} from '@/core/calls';
import { recordErrorHandler } from '@/core/errors';
import { useIsHere } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { getAuthSession, getSession } from '@/core/state/session';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, touchTarget } from '@/core/theme';
import { showFailure } from '@/core/toasts';
import { shareSheet } from '@/platform/share';

import { Touchable } from '../buttons/Touchable';
import { useOneAtATime } from '../buttons/useOneAtATime';
import { useShrinking } from '../buttons/useShrinking';
import { Icon, type IconName } from '../icons/Icon';

interface SharedLink {
  /** With `linkId`: what the link opens. */
  linkType: string;
  linkId: string;
  linkFormat: LinkFormat;
  /** Stored with the record of the link. */
  linkName: string;
  /** The name under which the error log is told of a failure; it isn't unless given. */
  failureName?: string;
}

/** How sharing is told to analytics, where it isn't by the usual event. */
interface ShareEvent {
  name: string;
  contextName: string;
  action: string;
}

interface ZUDShareProps extends SharedLink {
  displayText?: boolean;
  iconColor?: string;
  iconSize?: number;
  iconAlignment?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  iconName?: IconName<'community'>;
  textStyles?: StyleProp<TextStyle>;
  isDisabled?: boolean;
}

/**
 * With the content `Look` and the link `L` the message is `Look`, an empty line, then `L`; with
 * null or empty content it is the link alone.
 */
const getShareMessage = ({ smsContent, shortUrl }: ShortLinkReply) =>
  smsContent ? `${smsContent}\n\n${shortUrl}` : shortUrl;

async function shareLink(
  {
    linkType,
    linkId,
    linkFormat,
    linkName,
    failureName,
    event = { name: 'mobile_app_share', contextName: linkType, action: 'share' },
  }: SharedLink & { event?: ShareEvent },
  isWaiting: () => boolean,
) {
  // Read once, before the first wait, so the link and its record go out with the same user and
  // token even if the session changes in between.
  const { userId, accessToken } = getSession();
  try {
    const reply = (await generateDynamicContentFromApi(
      linkId,
      linkType,
      linkFormat,
      true,
      userId,
      accessToken,
    )) as ShortLinkReply | null;
    // Not awaited, and sent before the reply is checked: it also counts a request whose reply has
    // no link or whose sheet is never opened.
    void logEventsIntoExternalSource(
      event.name,
      linkId,
      event.contextName,
      event.action,
      getAuthSession(),
    );
    // A null reply and an empty `shortUrl` both become a failure, so the sheet doesn't open
    // without a link.
    if (!reply?.shortUrl) throw new Error(appStrings.errordynamiclink);
    // The request may outlast the screen. The run then ends here without a message, and no record
    // of the link is sent.
    if (!isWaiting()) return;
    await shareSheet.share(getShareMessage(reply));
    // Reached only once the sheet's promise has resolved; if that rejects, the `catch` takes over
    // and the link isn't recorded.
    startAndForget(
      createDeepLinkApi(
        linkId,
        linkType,
        linkName,
        reply.shortUrl,
        userId,
        linkFormat,
        accessToken,
      ),
    );
  } catch (error) {
    // Recording depends on `failureName` alone, also after the screen was left; the message to the
    // user needs `isWaiting()` to be true still.
    if (failureName) recordErrorHandler(error, failureName);
    if (isWaiting()) showFailure(error);
  }
}

/**
 * Makes a link, offers it to other apps and tells the service that it exists. Who has gone on to another
 * screen before there was one is left alone.
 */
export function useShareLink() {
  const isHere = useIsHere();
  const [isSharing, shareOnce] = useOneAtATime();
  const share = (link: Parameters<typeof shareLink>[0]) =>
    void shareOnce(() => shareLink(link, isHere));
  return [isSharing, share] as const;
}

export function ZUDShare({
  displayText = true,
  iconColor = appColors.black,
  iconSize = 20,
  iconAlignment = styles.atEnd,
  containerStyle,
  iconName = 'share-variant',
  textStyles,
  isDisabled = false,
  ...link
}: ZUDShareProps) {
  const shrinking = useShrinking();
  // `link` holds what remains after the props for the look are taken out. It has no `event`, so
  // `shareLink` falls back to `mobile_app_share` with `linkType` as the context.
  const [, share] = useShareLink();
  return (
    <Touchable
      pressedOpacity={0.9}
      disabled={isDisabled}
      {...shrinking.press}
      onPress={() => share(link)}
      testID="shareLink"
      accessibilityLabel={appStrings.share}
      accessibilityState={{ disabled: isDisabled }}
      style={[styles.target, containerStyle]}
    >
      <View style={[styles.column, iconAlignment]}>
        <Animated.View style={shrinking.style}>
          <Icon set="community" name={iconName} size={iconSize} color={iconColor} />
        </Animated.View>
        {displayText && (
          <Text style={[globalStyles.defaultText, styles.label, textStyles]}>
            {appStrings.share}
          </Text>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  target: { minWidth: touchTarget, minHeight: touchTarget, justifyContent: 'center' },
  column: { alignItems: 'center' },
  atEnd: { alignSelf: 'flex-end' },
  label: {
    marginTop: 2,
    fontFamily: appFonts.mediumFont,
    color: appColors.disableText,
    textAlign: 'center',
  },
});
