/*
 * Shows a user's profile in a bottom sheet: picture, badge, name, place, membership date, user
 * type and description. It loads no profile itself: what is shown comes from the userData passed
 * in, apart from the list of types used to put the type code into words. The parent decides
 * whether the sheet is visible.
 */
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { BadgeIcon, BottomSheet, Icon, IconButton, ZUDImage } from '@/components';
import { getMonthYearFromDateTime } from '@/core/dates';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { getUserFullname, getUserTypeByCode } from '@/core/utils';
import { useFarmerTypes } from '@/features/account';
import { images } from '@/src/assets/images';

import type { AdAuthor } from '../types';

interface AdUserModalProps {
  userData: AdAuthor;
  showModal: boolean;
  /**
   * Called with false only, both by the close button and by the sheet itself.
   */
  setShowModal: (isShown: boolean) => void;
}

/** Who somebody in the classifieds is. */
export function AdUserModal({ userData, showModal, setShowModal }: AdUserModalProps) {
  // The user holds only a type code; this list is what getUserTypeByCode looks it up in.
  const farmerTypes = useFarmerTypes();
  // A user without location details gives two undefined values here instead of an error.
  const { district, state } = userData.detailedLocationInfo ?? {};
  // Dropping the empty parts first avoids a stray comma: "Salem" and "Tamil Nadu" give "Salem,
  // Tamil Nadu", and a state alone gives just its name. With neither, the text is empty and the
  // whole line with its marker is left out.
  const place = [district, state].filter(Boolean).join(', ');
  // JSX puts no space between the three parts of the membership line, so any space has to come
  // from the strings. An empty description falls back to the notice just as a missing one does.
  return (
    <BottomSheet visible={showModal} onClose={() => setShowModal(false)} keepsOpen>
      <View style={styles.panel}>
        <IconButton
          icon={{ name: 'close' }}
          label={appStrings.close}
          testID="closeUser"
          onPress={() => setShowModal(false)}
          style={styles.close}
        />
        <ZUDImage imageUrl={userData.profilePic} resizeMode="cover" imageStyle={styles.picture} />
        <View style={styles.line}>
          <BadgeIcon badge={userData.badgesData} />
          <Text style={[globalStyles.titleStyle, styles.text]}>
            {getUserFullname(userData.firstName, userData.lastName)}
          </Text>
        </View>
        {!!place && (
          <View style={styles.line}>
            <Icon set="community" name="map-marker" size={18} color={appColors.sfPrimaryColor} />
            <Text style={[globalStyles.defaultText, styles.text]}>{place}</Text>
          </View>
        )}
        <View style={styles.divider} />
        <View style={styles.facts}>
          <View style={styles.line}>
            <Icon set="community" name="calendar" size={18} color={appColors.sfPrimaryColor} />
            <Text style={[globalStyles.defaultSmallText, styles.text]}>
              {appStrings.member}
              {getMonthYearFromDateTime(userData.createdAt)}
              {appStrings.fromsince}
            </Text>
          </View>
          <View style={styles.line}>
            <Image source={images.farmerIcon} style={globalStyles.icon20} accessible={false} />
            <Text style={[globalStyles.defaultSmallText, styles.text]}>
              {getUserTypeByCode(farmerTypes, userData.userType)}
            </Text>
          </View>
        </View>
      </View>
      <ScrollView style={styles.about} contentContainerStyle={globalStyles.paddingLAll}>
        <Text accessibilityRole="header" style={globalStyles.titleStyle}>
          {appStrings.description}
        </Text>
        <Text style={[globalStyles.defaultText, styles.description]}>
          {userData.description || appStrings.nodescriptionfound}
        </Text>
      </ScrollView>
    </BottomSheet>
  );
}

/**
 * The close button's negative bottom margin lets the picture move up beside it. A radius of 45 on
 * a side of 90 makes the picture a circle. With flexGrow 0 the description does not stretch beyond
 * its content.
 */
const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 15,
    paddingBottom: 20,
    backgroundColor: appColors.mintCream,
  },
  close: { alignSelf: 'flex-start', marginLeft: -10, marginBottom: -20 },
  picture: { width: 90, height: 90, borderRadius: 45, backgroundColor: appColors.white },
  line: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  text: { flexShrink: 1 },
  divider: { width: 40, height: 3, borderRadius: 2, backgroundColor: appColors.sfSecondaryColor },
  facts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 20, rowGap: 8 },
  about: { flexGrow: 0 },
  description: { marginTop: 8, color: appColors.nevada },
});
