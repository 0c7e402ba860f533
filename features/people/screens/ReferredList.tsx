import { StyleSheet, Text, View } from 'react-native';

import { BadgeIcon, ZUDImage, ZUDList, ZUDScreen } from '@/components';
import { getDateMonthYearFromDateTimeWithSpace } from '@/core/dates';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, isNarrowPhone } from '@/core/theme';
import { getUserFullname, getUserTypeByCode } from '@/core/utils';
import { useFarmerTypes, type InvitedUsers } from '@/features/account';

/** The friends who came by the farmer's invitation. */
export default function ReferredList() {
  const friends = useAppSelector(({ auth }) => auth.invitedUsersList?.userData);
  const farmerTypes = useFarmerTypes();
  return (
    <ZUDScreen errorTitle={appStrings.errorboundaryreferdetails} header="darkGreen">
      <ZUDList
        data={friends}
        emptyView={null}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => (
          <FriendRow friend={item} type={getUserTypeByCode(farmerTypes, item.userType ?? '')} />
        )}
      />
    </ZUDScreen>
  );
}

interface FriendRowProps {
  friend: NonNullable<InvitedUsers['userData']>[number];
  type?: string;
}

function FriendRow({ friend, type }: FriendRowProps) {
  const { profilePic, badgesData, firstName, lastName, createdOn } = friend;
  return (
    <View style={styles.row} testID="referredFriend">
      <ZUDImage imageUrl={profilePic} imageStyle={styles.picture} resizeMode="cover" />
      <View style={styles.texts}>
        <View style={styles.line}>
          {badgesData && badgesData.type !== 'Default' && (
            <BadgeIcon badgeIconUrl={badgesData.imageUrl} />
          )}
          <Text style={[globalStyles.defaultBoldText, styles.name]}>
            {getUserFullname(firstName, lastName)}
          </Text>
        </View>
        <Text style={[globalStyles.defaultSmallText, styles.detail]}>{type}</Text>
      </View>
      <Text style={[globalStyles.defaultSmallText, styles.detail]}>
        {getDateMonthYearFromDateTimeWithSpace(createdOn)}
      </Text>
    </View>
  );
}

const side = isNarrowPhone ? 40 : 50;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: appColors.sfBorder,
  },
  picture: {
    width: side,
    height: side,
    borderRadius: side / 2,
    backgroundColor: appColors.whiteSmoke,
  },
  texts: { flex: 1, gap: 1 },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1 },
  detail: { color: appColors.nevada },
});
