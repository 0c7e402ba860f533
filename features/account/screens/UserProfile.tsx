/*
 * Shows the farmer's own profile for reading: picture, name, joining month and badge at the head,
 * then description, language and type of farmer. All of it comes from the account state or from
 * lists that turn codes into words, and nothing is changed here. The footer's button leads to the
 * screen for editing.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { ZUDButton, ZUDScreen } from '@/components';
import { getMonthYearFromDateTime } from '@/core/dates';
import type { ScreenProps } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles } from '@/core/theme';
import { getUserFullname, getUserLanguageByCode, getUserTypeByCode } from '@/core/utils';

import { OwnBadge } from '../components/OwnBadge';
import { ProfilePicture } from '../components/ProfilePicture';
import { useFarmerTypes } from '../hooks/useFarmerTypes';
import { selectLanguages } from '../selectors';

/**
 * Picks its values one by one, so a change elsewhere in the account state doesn't draw the head
 * again.
 */
function ProfileHead() {
  const profilePic = useAppSelector(({ auth }) => auth.profilePic);
  // Joined inside the selector: the result is compared as text, so equal names cause no new render
  // although the name is put together each time.
  const name = useAppSelector(({ auth }) => getUserFullname(auth.userFirstname, auth.userLastname));
  // May come out empty, and then the whole line below is left out. The double negation there
  // matters, since React Native accepts no bare text in a View, not even an empty one.
  const joined = useAppSelector(({ auth }) => getMonthYearFromDateTime(auth.userCreatedOn));
  return (
    <View style={styles.head}>
      <ProfilePicture imageUrl={profilePic} />
      <Text style={[globalStyles.titleStyle, styles.name]}>{name}</Text>
      {!!joined && (
        <Text style={[globalStyles.defaultText, styles.joined]}>
          {appStrings.member + joined + appStrings.fromsince}
        </Text>
      )}
      <OwnBadge />
    </View>
  );
}

/**
 * The label stays when there is no text: null and undefined are drawn as nothing, so an unknown
 * value leaves an empty line under its heading.
 */
function Entry({ label, text }: { label: string; text?: string | null }) {
  return (
    <View style={styles.entry}>
      <Text style={globalStyles.defaultBoldText}>{label}</Text>
      <Text style={[globalStyles.defaultText, styles.text]}>{text}</Text>
    </View>
  );
}

export default function UserProfile({ navigation }: ScreenProps<'UserProfile'>) {
  const description = useAppSelector(({ auth }) => auth.userDescription);
  // Needs two parts of the state, the offered languages and the chosen code, so the name follows a
  // change of either.
  const language = useAppSelector((state) =>
    getUserLanguageByCode(selectLanguages(state), state.auth.selectedLanguage),
  );
  const farmerTypes = useFarmerTypes();
  // Stands in as an empty code while no type has been chosen, so the lookup below gets a string in
  // each case.
  const selectedFarmer = useAppSelector(({ auth }) => auth.selectedFarmer ?? '');

  return (
    <ZUDScreen
      header="light"
      errorTitle={appStrings.errorboundaryuserprofile}
      footer={
        <ZUDButton
          id="editprofile"
          title={appStrings.editprofile}
          buttonColor={appColors.sfSecondaryColor}
          onSelect={() => navigation.navigate('UserProfileEdit')}
        />
      }
    >
      <ScrollView>
        <ProfileHead />
        <View style={styles.entries}>
          <Entry
            label={appStrings.description}
            text={description === '' ? appStrings.nodescriptionfound : description}
          />
          <Entry label={appStrings.language} text={language} />
          <Entry
            label={appStrings.typeoffarmer}
            text={getUserTypeByCode(farmerTypes, selectedFarmer)}
          />
        </View>
      </ScrollView>
    </ZUDScreen>
  );
}

const styles = StyleSheet.create({
  head: {
    alignItems: 'center',
    paddingTop: 10,
    paddingBottom: 20,
    paddingHorizontal: 20,
    backgroundColor: appColors.clearDay,
  },
  name: { marginTop: 10, fontFamily: appFonts.boldFont, textAlign: 'center' },
  joined: { marginTop: 5, textAlign: 'center', color: appColors.nevada },
  entries: { padding: 20, gap: 20 },
  entry: { gap: 5 },
  text: { color: appColors.corduroy },
});
