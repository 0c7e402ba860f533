/*
 * Offers one button for each of three dialogs and shows the dialog whose button was pressed. A
 * single state value names the open dialog, and each dialog compares it with its own name, so two
 * can't be open together. Every way out that is wired here, be it submit, phone, WhatsApp or
 * close, ends in the same reset.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AlertModal, CustomerCareModal, ZUDAlertModal, ZUDButton } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';

type Dialog = 'AlertModal' | 'ZUDAlertModal' | 'CustomerCareModal';
/**
 * These strings are the buttons' key, id and title as well as the values compared below. A new
 * dialog needs its name in the type, an entry here and an element of its own in the section.
 */
const dialogs: Dialog[] = ['AlertModal', 'ZUDAlertModal', 'CustomerCareModal'];

export function DialogSection() {
  const [open, setOpen] = useState<Dialog>();
  // Takes no parameter, so whatever value a dialog passes to its callback is dropped. Even
  // setModalVisible can only close here.
  const close = () => setOpen(undefined);
  return (
    <View style={styles.column}>
      {dialogs.map((dialog) => (
        <ZUDButton
          key={dialog}
          id={dialog}
          title={dialog}
          buttonColor={appColors.sfSecondaryColor}
          onSelect={() => setOpen(dialog)}
        />
      ))}
      <AlertModal
        alertData={{ title: appStrings.referandearn, description: appStrings.signoutcontent }}
        modalVisible={open === 'AlertModal'}
        setModalVisible={close}
      />
      <ZUDAlertModal
        showModal={open === 'ZUDAlertModal'}
        message={appStrings.deleteaddressconfirmation}
        onSubmit={close}
        onClose={close}
      />
      <CustomerCareModal
        showModal={open === 'CustomerCareModal'}
        onPhonePress={close}
        onWhatsAppPress={close}
        onClose={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 } });
