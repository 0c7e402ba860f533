/*
 * Shows an alert's title and text in a bottom sheet that slides in. The parent owns the
 * visibility: the sheet only asks for `false` through `setModalVisible` and stays until
 * `modalVisible` changes. Without a description the heading stands alone.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors, globalStyles, isNarrowPhone } from '@/core/theme';

import { IconButton } from '../buttons/IconButton';
import { BottomSheet } from './BottomSheet';

interface AlertModalProps {
  alertData?: { title?: string; description?: string } | null;
  modalVisible: boolean;
  setModalVisible: (isVisible: boolean) => void;
}

/** Sheet with the title and the text of an alert. */
export function AlertModal({ alertData, modalVisible, setModalVisible }: AlertModalProps) {
  const close = () => setModalVisible(false);
  // With `keepsOpen` a press beside the sheet is ignored, so that the text isn't lost by a stray
  // tap; the cross and the back button both run `close`.
  return (
    <BottomSheet visible={modalVisible} onClose={close} keepsOpen animation="slide">
      <View style={styles.heading}>
        <IconButton
          icon={{ name: 'close' }}
          label={appStrings.close}
          onPress={close}
          size={isNarrowPhone ? 24 : 26}
        />
        <Text accessibilityRole="header" style={[globalStyles.titleStyle, styles.title]}>
          {alertData?.title}
        </Text>
      </View>
      {!!alertData?.description && (
        <ScrollView style={styles.body} contentContainerStyle={styles.bodyContent}>
          <Text style={[globalStyles.defaultText, styles.description]}>
            {alertData.description}
          </Text>
        </ScrollView>
      )}
    </BottomSheet>
  );
}

/**
 * `flexGrow: 0` on the body keeps the sheet as low as a short text allows; a long one scrolls once
 * the sheet reaches its height limit.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', padding: 6, paddingRight: 15 },
  // With the icon's own margin in its target, 20 from the icon.
  title: { flex: 1, marginLeft: 11, color: appColors.greenPea, textAlign: 'left' },
  body: { flexGrow: 0 },
  bodyContent: { paddingHorizontal: 20, paddingBottom: 20 },
  description: { color: appColors.dimGray },
});
