/*
 * Shows one switch for each kind of push notification. A table ties each label to its field in the
 * account state and to the action that updates it, so a further switch is a further entry there. A
 * flipped switch shows the wish at once, while the action carries it to the service.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { useWish, wish, ZUDScreen, ZUDSwitch } from '@/components';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { appStrings, type StringKey } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import {
  updateUserClapNotificationSettingsApi,
  updateUserCommentsFollowersNotificationSettingsApi,
  updateUserFollowersNotificationSettingsApi,
  updateUserNotificationSettingsApi,
  updateUserPostFollowersNotificationSettingsApi,
} from '../actions/notifications';
import type { NotificationSwitches } from '../types';
import { withOwnRecord } from '../withOwnRecord';

/**
 * The three belong together: `name` is the field that the switch reads, and `update` has to change
 * that same field, or the switch would show something other than what it sends.
 */
interface SwitchRowProps {
  label: StringKey;
  name: keyof NotificationSwitches;
  update: (flag: boolean) => AppThunk<Promise<void>>;
}

/**
 * The order here is the order on the screen. Each name may occur once, because it serves as the
 * React key and as the key of the wish.
 */
const rows: SwitchRowProps[] = [
  {
    label: 'answertoyourpost',
    name: 'isNotificationEnabled',
    update: updateUserNotificationSettingsApi,
  },
  {
    label: 'claptoyourpost',
    name: 'isClapNotificEnabled',
    update: updateUserClapNotificationSettingsApi,
  },
  {
    label: 'newfollower',
    name: 'isNewUserNotificEnabled',
    update: updateUserFollowersNotificationSettingsApi,
  },
  {
    label: 'postfollowers',
    name: 'isPostUserFollowerNotificEnabled',
    update: updateUserPostFollowersNotificationSettingsApi,
  },
  {
    label: 'commentfollowers',
    name: 'isCommentUserFollowerNotificEnabled',
    update: updateUserCommentsFollowersNotificationSettingsApi,
  },
];

function SwitchRow({ label, name, update }: SwitchRowProps) {
  const dispatch = useAppDispatch();
  // Until the settings have been loaded, `notifications` or the field can be absent, and the
  // switch then shows off.
  const isSaved = useAppSelector(({ auth }) => auth.notifications?.[name] ?? false);
  // The wish is held under the field's name, the same key that the handler below passes to `wish`.
  // The handler turns round what is shown, not what is saved: a switch that shows on asks for
  // `update(false)`, even if the saved value is still different.
  const isOn = useWish(name, isSaved);
  return (
    <View style={styles.row}>
      <Text style={[globalStyles.defaultText, styles.label]}>{appStrings[label]}</Text>
      <ZUDSwitch
        switchFlag={isOn}
        switchHandler={() => void wish(name, !isOn, (flag) => dispatch(update(flag)))}
        accessibilityLabel={appStrings[label]}
      />
    </View>
  );
}

function Settings() {
  return (
    <ZUDScreen header="white" errorTitle={appStrings.errorboundarysettings}>
      <ScrollView contentContainerStyle={styles.page}>
        <Text accessibilityRole="header" style={[globalStyles.titleStyle, styles.heading]}>
          {appStrings.receivepushnotification}
        </Text>
        {rows.map((row) => (
          <SwitchRow key={row.name} {...row} />
        ))}
      </ScrollView>
    </ZUDScreen>
  );
}

export default withOwnRecord(Settings, 'errorboundarysettings');

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 20 },
  heading: { marginBottom: 5, color: appColors.greenPea },
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: appColors.sfBorder,
  },
  label: { flex: 1, paddingVertical: 10, paddingRight: 10 },
});
