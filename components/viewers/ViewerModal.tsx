/*
 * Puts a close button and a title above the content a viewer passes in, all inside a dark
 * `Overlay`. Whether it is visible is the owner's state: the button and the overlay's back handler
 * both just call `setModalVisibleFlag(false)`, and the owner has to lower the flag. The picture
 * and video viewers extend `ViewerProps` and hand those props straight on.
 */
import { useContext, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { appStrings } from '@/core/strings';
import { appColors, globalStyles, touchTarget } from '@/core/theme';

import { IconButton } from '../buttons/IconButton';
import { Overlay } from '../dialogs/Overlay';
import { CutText } from '../text/CutText';

export interface ViewerProps {
  /**
   * Without a title the text element stays in the row but loses its header role.
   */
  title?: string;
  modalVisibleFlag: boolean;
  /** Called with false to close the viewer. */
  setModalVisibleFlag: (isVisible: boolean) => void;
}

/** The dark full screen of the picture and video viewers. */
export function ViewerModal({
  title,
  modalVisibleFlag,
  setModalVisibleFlag,
  children,
}: ViewerProps & { children: ReactNode }) {
  // The context is read directly because `useSafeAreaInsets` throws when no provider is above;
  // here the paddings are then just undefined.
  const insets = useContext(SafeAreaInsetsContext);
  const close = () => setModalVisibleFlag(false);
  return (
    <Overlay isDark visible={modalVisibleFlag} onBackButton={close}>
      <View style={[styles.layer, { paddingTop: insets?.top, paddingBottom: insets?.bottom }]}>
        <View style={styles.header}>
          <IconButton
            icon={{ name: 'close' }}
            label={appStrings.close}
            testID="closeViewer"
            color={appColors.white}
            onPress={close}
          />
          <CutText
            accessibilityRole={title ? 'header' : undefined}
            numberOfLines={2}
            style={[globalStyles.titleStyle, styles.title]}
          >
            {title}
          </CutText>
        </View>
        {children}
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1 },
  header: { minHeight: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 5 },
  // As much room on the right as the icon takes on the left keeps it in the middle.
  title: { flex: 1, marginRight: touchTarget, color: appColors.white, textAlign: 'center' },
});
