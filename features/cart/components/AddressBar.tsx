/*
 * Shows the address that the next order goes to and opens the matching screen on a press. The
 * address comes from the store, while `useDefaultAddress` runs beside it without handing anything
 * back here. With no address held, the bar leads to the empty form; otherwise it leads to the
 * list, which is told the `source`.
 */
import { StyleSheet, Text } from 'react-native';

import { CutText, Icon, Touchable } from '@/components';
import { useNavigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, touchTarget } from '@/core/theme';

import { ADDRESS_FROM, type AddressFrom } from '../constants';
import { logAddressEvent } from '../logStoreEvent';
import { getUserShippingAddress, isHeld } from '../selectors';
import { useDefaultAddress } from '../useDefaultAddress';

/** One line that tells where the next order goes, and leads to the addresses. */
export function AddressBar({ source = ADDRESS_FROM.OTHER }: { source?: AddressFrom }) {
  const navigate = useNavigate();
  const address = useAppSelector(getUserShippingAddress);
  useDefaultAddress();
  // The hooks stand above this early return, because React needs the same hooks in the same order
  // on each render.
  if (!isHeld(address)) {
    const openForm = () => {
      logAddressEvent('add new', 'click');
      navigate('AddUserAddress', { isEditMode: false });
    };
    return (
      <Touchable style={styles.bar} onPress={openForm} testID="addressBar">
        <Icon name="add" size={20} color={appColors.sfPrimaryColor} />
        <Text style={globalStyles.defaultText}>{appStrings.addnewAddress}</Text>
      </Touchable>
    );
  }

  // `||` lets an empty `firstName` fall through to `lastName`, where the app's own form puts the
  // whole name. With lastName 'A B', city 'Wyra' and zip null the line ends in "A B - Wyra ".
  const { firstName, lastName, city, zip } = address;
  const openList = () => {
    logAddressEvent('deliver', 'click');
    navigate('UserAddressList', { source });
  };
  return (
    <Touchable style={styles.bar} onPress={openList} testID="addressBar">
      <Icon name="place" size={20} color={appColors.sfPrimaryColor} />
      <CutText style={[globalStyles.defaultText, styles.text]}>
        {/* The service sends null for what an address lacks. */}
        {`${appStrings.deliverto} ${firstName || lastName || ''} - ${city ?? ''} ${zip ?? ''}`}
      </CutText>
      <Icon name="keyboard-arrow-down" size={20} color={appColors.nevada} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 15,
    backgroundColor: appColors.clearDayMPCard,
  },
  text: { flex: 1 },
});
