/*
 * Shows the farmer's name in the side menu and lets her change it in place. `useNameEdit` holds
 * the state of the edit, and `NameArea` chooses by it between loader, field and name. The edit
 * button starts the edit; the check button and the keyboard's submit key call the same handler to
 * save. Since the hook is called in `NameArea`, its state outlasts the change from one view to the
 * next.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { BadgeIcon, CutText, IconButton, TextBox, ZUDLoader } from '@/components';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { getUserFullname } from '@/core/utils';
import { selectOwnBadge } from '@/features/account';

import { openScreen } from '../openScreen';
import { useNameEdit } from './useNameEdit';

const longestName = 20;
/** The keyboard opens only for a field that has been drawn. */
const focusDelay = 500;
/**
 * Stands in for a navigation object: whatever route `navigate` is called with, the badge rules
 * open. Made outside the component, it stays the same object between renders.
 */
const badgeNavigation = { navigate: () => openScreen('BadgeRules') };

type NameEdit = ReturnType<typeof useNameEdit>;

function NameField({ edit }: { edit: NameEdit }) {
  const field = useRef<TextInput>(null);
  // Runs once for each opening of the field: typing redraws it but doesn't start the timer again.
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), focusDelay);
    // A field that goes away within the 500 ms takes its timer with it.
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={globalStyles.rowItemCenter}>
      <TextBox
        ref={field}
        testID="nameDrawer"
        style={styles.field}
        value={edit.name}
        onChangeText={edit.onNameChangeHandler}
        onSubmitEditing={edit.onUpdateUserNameHandler}
        maxLength={longestName}
        placeholder={appStrings.firstname}
      />
      <IconButton
        icon={{ set: 'awesome5', name: 'user-check' }}
        size={18}
        color={appColors.white}
        label={appStrings.save}
        onPress={edit.onUpdateUserNameHandler}
      />
    </View>
  );
}

function Name({ onEdit }: { onEdit: () => void }) {
  const firstName = useAppSelector(({ auth }) => auth.userFirstname);
  const lastName = useAppSelector(({ auth }) => auth.userLastname);
  const badge = useAppSelector(selectOwnBadge);
  /** The service has named the farmer: she is asked for her own name. */
  const hasDefaultName = useAppSelector(
    ({ auth }) => auth.appSettings.defaultUserName === auth.userFirstname,
  );
  // The edit button depends on the default name: once she has saved another first name,
  // `hasDefaultName` turns false and the button goes.
  return (
    <View style={globalStyles.rowItemCenter}>
      <BadgeIcon badge={badge} navigation={badgeNavigation} />
      <CutText style={[globalStyles.defaultBoldText, styles.name]} numberOfLines={2}>
        {`${getUserFullname(firstName, lastName)} `}
      </CutText>
      {hasDefaultName && (
        <IconButton
          icon={{ set: 'awesome5', name: 'user-edit' }}
          size={16}
          color={appColors.white}
          label={appStrings.editprofile}
          onPress={onEdit}
        />
      )}
    </View>
  );
}

/** The farmer's name, or the field to change it. */
export function NameArea() {
  const edit = useNameEdit();
  // Asked before `isEditing`, so the loader wins if both are true and the name can't be submitted
  // again meanwhile.
  if (edit.isUpdating) return <ZUDLoader styleFromParent={styles.loader} />;
  if (edit.isEditing) return <NameField edit={edit} />;
  return <Name onEdit={edit.onEditNameIconPressHandler} />;
}

/**
 * `flexShrink` with `minWidth: 0` lets the field become narrower than its 150 on a small panel, so
 * the check button beside it keeps its place.
 */
const styles = StyleSheet.create({
  field: {
    flexShrink: 1,
    minWidth: 0,
    width: 150,
    height: 36,
    paddingVertical: 0,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: appColors.white,
  },
  name: { flexShrink: 1, maxWidth: 125, color: appColors.white },
  loader: { flexGrow: 0, justifyContent: 'flex-start', paddingVertical: 0 },
});
