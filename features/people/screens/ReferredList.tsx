/*
 * Lists the friends who joined by invitation, each with name, type and date. It makes no request
 * for them: the rows are the ones that the invitation data has already put into the store.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ZUDList, ZUDScreen } from '@/components';
import { getDateMonthYearFromDateTimeWithSpace } from '@/core/dates';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { getUserTypeByCode } from '@/core/utils';
import { PersonSummary, useFarmerTypes, type InvitedUsers } from '@/features/account';

/** The friends who came by the farmer's invitation. */
export default function ReferredList() {
  // Undefined while no invitation data is held. The list then has no rows and, with a null empty
  // view, shows no text in their place.
  const friends = useAppSelector(({ auth }) => auth.invitedUsersList?.userData);
  const farmerTypes = useFarmerTypes();
  // Rows are keyed by their position. That holds as long as a row keeps no state of its own, since
  // a changed order would otherwise hand it to another friend.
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
  friend: InvitedUsers['userData'][number];
  /**
   * Optional because a friend's code may match none of the farmer types. The row then keeps its
   * place with an empty line.
   */
  type?: string;
}

function FriendRow({ friend, type }: FriendRowProps) {
  return (
    <View style={styles.row} testID="referredFriend">
      <PersonSummary person={friend}>
        <Text style={[globalStyles.defaultSmallText, styles.detail]}>{type}</Text>
      </PersonSummary>
      <Text style={[globalStyles.defaultSmallText, styles.detail]}>
        {getDateMonthYearFromDateTimeWithSpace(friend.createdOn)}
      </Text>
    </View>
  );
}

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
  detail: { color: appColors.nevada },
});
