/*
 * A sheet shown after a report, with thanks and two lines on what reports are used for. The parent
 * owns its visibility; the sheet's own closing and the icon in its header go through the same
 * function, which sets the parent's flag to false.
 */
import { StyleSheet, Text, View } from 'react-native';

import { BottomSheet, Icon, type IconName } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import { SheetHeader } from './SheetHeader';

interface ReportFeedbackModalProps {
  showFeedbackModal: boolean;
  /**
   * Called here with false alone; opening the sheet is up to the parent.
   */
  setShowFeedbackModal: (isShown: boolean) => void;
}

/** Thanks for a report and tells what becomes of it. */
export function ReportFeedbackModal({
  showFeedbackModal,
  setShowFeedbackModal,
}: ReportFeedbackModalProps) {
  const close = () => setShowFeedbackModal(false);
  return (
    <BottomSheet visible={showFeedbackModal} onClose={close} animation="slide">
      <SheetHeader title={appStrings.report} onClose={close} />
      <View style={styles.thanks}>
        <Icon name="check-circle" size={64} color={appColors.mediumGreen} />
        <Text style={[globalStyles.titleStyle, styles.centred]}>
          {appStrings.thanksforlettingusknow}
        </Text>
      </View>
      <View style={styles.uses}>
        <Text style={globalStyles.defaultText}>{appStrings.reportsusedto}</Text>
        <Use icon="info-outline" text={appStrings.understandtheproblemresolve} />
        <Use icon="visibility-off" text={appStrings.showyoulessofthiskindofcontent} />
      </View>
    </BottomSheet>
  );
}

/**
 * One line of the list, an icon beside its text. `IconName` limits the icon to names that the
 * component knows, so a misspelt one fails at type checking.
 */
const Use = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={styles.use}>
    <Icon name={icon} size={20} color={appColors.dimGray} />
    <Text style={[globalStyles.defaultText, styles.useText]}>{text}</Text>
  </View>
);

/**
 * `flex: 1` on the text gives it the width left beside the icon, so a long translation wraps
 * instead of running out of the row.
 */
const styles = StyleSheet.create({
  thanks: { alignItems: 'center', gap: 10, padding: 20 },
  centred: { textAlign: 'center' },
  uses: { gap: 12, paddingHorizontal: 20, paddingBottom: 25 },
  use: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  useText: { flex: 1 },
});
