/*
 * Puts the side menu together: the profile on top, the groups of items in a scrolling list, and
 * the app's version below it. The items come from `getMenuGroups` as data. A pressed row hands its
 * item to `press`, which passes the item's context and action on to `pressInDrawer`.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { deployment } from '@/core/config/deployment';
import { useFootRoom } from '@/components';
import { startAndForget } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { logout, selectAdditionalSetting } from '@/features/account';
import { systemAlert } from '@/platform/alert';

import { getMenuGroups, type MenuItem } from './menuItems';
import { MenuRow } from './MenuRow';
import { pressInDrawer } from './pressInDrawer';
import { ProfileHeader } from './ProfileHeader';

const selectHasAddresses = selectAdditionalSetting('enableAddressScreen');

function useSignOut() {
  const dispatch = useAppDispatch();

  // The returned function only asks; signing out starts from the second button of the alert.
  return () =>
    systemAlert.show(appStrings.signout, appStrings.signoutcontent, [
      { text: appStrings.cancel, style: 'cancel' },
      { text: appStrings.signout, onPress: () => startAndForget(dispatch(logout())) },
    ]);
}

function Version() {
  const environment = useAppSelector(({ auth }) => auth.appSettings.apiPointedTo);
  const room = useFootRoom();
  // Production isn't named: 'PROD' ends the line after the version, while 'TEST' would add '
  // TEST'. `trimEnd` takes off the space that an empty name leaves.
  const shownEnvironment = environment === 'PROD' ? '' : (environment ?? '');
  return (
    <Text style={[globalStyles.defaultSmallText, styles.version, { paddingBottom: room + 10 }]}>
      {`${appStrings.appversion} ${deployment.liveAppVersion} ${shownEnvironment}`.trimEnd()}
    </Text>
  );
}

/** The side menu of the signed-in farmer. */
export function DrawerContent() {
  const hasAddresses = useAppSelector(selectHasAddresses);
  // The texts don't redraw anything by themselves.
  useLanguage();
  const askToSignOut = useSignOut();

  // An item without an `open` of its own is the one to sign out, by way of the default. The
  // context is worked out in a function, because `contextName` and `contextId` may depend on the
  // `auth` that `pressInDrawer` supplies.
  const press = ({ contextName, contextId, handler, open = askToSignOut }: MenuItem) =>
    pressInDrawer(
      (auth) => ({
        contextName: typeof contextName === 'function' ? contextName(auth) : contextName,
        contextId: contextId?.(auth),
        handler,
      }),
      open,
    );

  // The first item's label is the key of its group, so a group must not be empty. At index 0 the
  // style is `false`, which React Native ignores, and so only later groups get the dividing line.
  return (
    <View style={styles.menu}>
      <ProfileHeader />
      <ScrollView contentContainerStyle={styles.list}>
        {getMenuGroups(Boolean(hasAddresses)).map((group, index) => (
          <View key={group[0]!.label} style={index > 0 && styles.laterGroup}>
            {group.map((item) => (
              <MenuRow key={item.label} item={item} onPress={press} />
            ))}
          </View>
        ))}
      </ScrollView>
      <Version />
    </View>
  );
}

/**
 * `flex: 1` holds the menu to the panel's height, so a long list scrolls while header and version
 * stay in view.
 */
const styles = StyleSheet.create({
  menu: { flex: 1, backgroundColor: appColors.clearDay },
  list: { paddingVertical: 6 },
  laterGroup: {
    marginTop: 4,
    paddingTop: 4,
    borderTopWidth: 1,
    borderTopColor: appColors.tiara,
  },
  version: {
    paddingTop: 10,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: appColors.tiara,
    color: appColors.dimGray,
  },
});
