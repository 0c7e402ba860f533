/*
 * Offers two contacts, a missed call and a chat, in a bottom sheet with a heading and a cross. The
 * sheet holds no state and starts no call or chat itself: each press goes to the parent's
 * callback. The parent also decides through `showModal` when the sheet goes.
 */
import { StyleSheet, Text, View } from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors, globalStyles, touchTarget } from '@/core/theme';

import { IconButton } from '../buttons/IconButton';
import { Touchable } from '../buttons/Touchable';
import { Icon, type IconReference } from '../icons/Icon';
import { SecondTapShield } from '../screen/SecondTapShield';
import { CutText } from '../text/CutText';
import { BottomSheet } from './BottomSheet';

/**
 * `onClose` serves the cross, the back button and a press beside the sheet. Choosing a contact
 * doesn't call it, so a parent that wants the sheet gone after a choice has to hide it in that
 * handler too.
 */
interface CustomerCareModalProps {
  showModal?: boolean;
  onPhonePress?: () => void;
  onWhatsAppPress?: () => void;
  onClose?: () => void;
}

interface ContactProps {
  icon: IconReference;
  title: string;
  onPress?: () => void;
}

function Contact({ icon, title, onPress }: ContactProps) {
  // The arrow function keeps the press event from the callback and makes a press without a
  // callback harmless. The title doubles as the label for screen readers, since it may be shrunk
  // or cut on screen.
  return (
    <Touchable style={styles.contact} onPress={() => onPress?.()} accessibilityLabel={title}>
      <Icon {...icon} size={24} color={appColors.mediumGreen} />
      <CutText
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        numberOfLines={2}
        style={[globalStyles.defaultText, styles.title]}
      >
        {title}
      </CutText>
    </Touchable>
  );
}

/** The ways to reach customer care. */
export function CustomerCareModal({
  showModal = false,
  onPhonePress,
  onWhatsAppPress,
  onClose,
}: CustomerCareModalProps) {
  // The shield has to come last among the children. `Overlay` draws its own before them, so that
  // one lies beneath this sheet and can't cover the contacts.
  return (
    <BottomSheet visible={showModal} onClose={onClose}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={[globalStyles.titleStyle, styles.headingText]}>
          {appStrings.contactus}
        </Text>
        <IconButton
          icon={{ name: 'close' }}
          label={appStrings.close}
          testID="popupClose"
          onPress={onClose}
          size={26}
          color={appColors.disableText}
        />
      </View>
      <View style={styles.contacts}>
        <Contact
          icon={{ name: 'phone-missed' }}
          title={appStrings.missedCall}
          onPress={onPhonePress}
        />
        <Contact
          icon={{ set: 'awesome', name: 'whatsapp' }}
          title={appStrings.chatwithus}
          onPress={onWhatsAppPress}
        />
      </View>
      {/* It comes up under the floating button that opens it. */}
      <SecondTapShield />
    </BottomSheet>
  );
}

/**
 * Both contacts share one row. `flexShrink` on the contact and again on its title lets long
 * translations give way, instead of pushing the other contact off the edge.
 */
const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    paddingLeft: 20,
    paddingRight: 6,
    borderBottomWidth: 1,
    borderBottomColor: appColors.sfBorder,
  },
  headingText: { flex: 1 },
  contacts: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 10,
    paddingHorizontal: 20,
    paddingVertical: 15,
  },
  contact: {
    flexShrink: 1,
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  title: { flexShrink: 1 },
});
