/*
 * A bottom sheet with one name field, whose text lives in the draft of useNameDraft and not in the
 * sheet. Saving trims that text and sends it; after that has succeeded, the draft is emptied, the
 * sheet closes and the host loads its first page again. Closing the sheet in another way leaves
 * the draft alone.
 */
import { StyleSheet, Text, View } from 'react-native';

import { BottomSheet, IconButton, useOneAtATime, ZUDButton, ZUDInput } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, isNarrowPhone } from '@/core/theme';
import { showToaster } from '@/core/toasts';

import { updateUserNameApi } from '../actions/profile';
import { useNameDraft } from '../hooks/useNameDraft';

interface UpdateNameModalProps {
  modalVisible: boolean;
  setModalVisible: (isVisible: boolean) => void;
  /** Loads the host's list again, so that it shows the new name. */
  reloadPostsAfterSave: (pageNumber: number, refresh: boolean) => void;
  /** Names the host in the event. */
  updatedFrom?: string;
}

/** Asks a farmer who still bears the default name for her own. What was typed stays for next time. */
export function UpdateNameModal({
  modalVisible,
  setModalVisible,
  reloadPostsAfterSave,
  updatedFrom = 'Other',
}: UpdateNameModalProps) {
  const dispatch = useAppDispatch();
  const [name, setName] = useNameDraft();
  // Blanks alone count as no name and leave the button not ready. The draft itself keeps the
  // untrimmed text, so that a blank typed between two words is not lost while she is still typing.
  const userName = name.trim();
  const [isSaving, saveOnce] = useOneAtATime();
  const close = () => setModalVisible(false);

  const save = () => {
    // An empty name gets no further than this: nothing is logged or sent, and the sheet stays
    // open.
    if (!userName) {
      showToaster(appStrings.warningfirstnamemandatory, 'LONG', 'TOP', 'WARNING');
      return;
    }
    void saveOnce(async () => {
      logUserEvent('user_profile_name_update', null, updatedFrom, 'update', { userName });
      // A failure here skips the steps below, so the sheet stays open with what she typed and the
      // host does not reload.
      await dispatch(updateUserNameApi(userName));
      setName('');
      close();
      reloadPostsAfterSave(1, true);
      showToaster(appStrings.successusernamesave, 'SHORT', 'TOP', 'SUCCESS');
    });
  };

  return (
    <BottomSheet visible={modalVisible} onClose={close} keepsOpen style={styles.sheet}>
      <IconButton
        icon={{ name: 'close' }}
        label={appStrings.close}
        testID="closeName"
        size={isNarrowPhone ? 24 : 26}
        onPress={close}
      />
      <View style={styles.form}>
        <Text style={[globalStyles.titleStyle, styles.title]} accessibilityRole="header">
          {appStrings.nameupdatepopuptitle}
        </Text>
        <ZUDInput
          id="userName"
          testID="userName"
          placeholder={appStrings.entername}
          accessibilityLabel={appStrings.entername}
          initialValue={name}
          initiallyValid={!!userName}
          required
          maxLength={20}
          onInputChange={(_id, value) => setName(value)}
        />
        <ZUDButton
          id="saveName"
          title={appStrings.save}
          onSelect={save}
          isLoading={isSaving}
          buttonColor={appColors.sfSecondaryColor}
          isReady={!!userName}
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: 6 },
  form: { gap: 20, paddingHorizontal: 14, paddingBottom: 20 },
  title: { textAlign: 'center' },
});
