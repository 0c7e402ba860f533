/*
 * Shows the saved addresses in one of two modes, set by the route's `source`. Coming from the
 * cart, a tap on a row writes that address to the store as the shipping address; the row found for
 * it is marked, and the footer starts the checkout with it. From elsewhere rows can't be picked.
 * Adding and editing go to the form screen, while deleting and making default run through
 * `useAddressChanges`, whose confirmation dialog is rendered here.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import {
  Error,
  Icon,
  SecondTapShield,
  Touchable,
  useOneAtATime,
  ZUDAlertModal,
  ZUDButton,
  ZUDLoader,
  ZUDScreen,
} from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, touchTarget } from '@/core/theme';

import { addShippingAddress } from '../actionTypes';
import { beginPick, findListed, isNew } from '../addresses';
import { AddressRow } from '../components/AddressRow';
import { OnlineOnly } from '../components/OnlineOnly';
import { ADDRESS_FROM } from '../constants';
import { logAddressEvent } from '../logStoreEvent';
import { getUserShippingAddress } from '../selectors';
import type { UserAddress } from '../types';
import { useAddressChanges } from '../useAddressChanges';
import { useAddressList } from '../useAddressList';
import { useCheckout } from '../useCheckout';

/** The farmer's addresses: to pick where an order goes, or to keep them in order. */
export default function UserAddressList({ navigation, route }: ScreenProps<'UserAddressList'>) {
  // Opened without a source, the list is for upkeep only: no picking, no marked row and no
  // checkout button.
  const source = route.params?.source ?? ADDRESS_FROM.OTHER;
  const isForOrder = source === ADDRESS_FROM.CART;
  const dispatch = useAppDispatch();
  const isOnline = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  const shippingAddress = useAppSelector(getUserShippingAddress);
  const addresses = useAddressList();
  // `isBusy` and `isCreating` come from separate guards. The first covers a deletion or a change
  // of default and puts a loader in place of the list; the second covers the making of a checkout
  // and leaves the list in view, with picks ignored.
  const { isBusy, askToDelete, updateToDefaultAddress, confirmation } = useAddressChanges();
  const [isCreating, createOnce] = useOneAtATime();
  const checkout = useCheckout();

  // What she sees in its row is where the order goes.
  const selected = isForOrder ? findListed(addresses.data, shippingAddress) : undefined;
  // An order can go to one that she has just added; to change it, its id must have come.
  const lacksId = !isForOrder && !!addresses.data?.some(isNew);

  // Nothing is kept locally: the dispatch changes `shippingAddress`, from which `selected` is
  // worked out anew on the next render.
  const pick = (address: UserAddress) => {
    // The checkout that is being made goes to the one that she has confirmed.
    if (isCreating) return;
    // A change of default that is still being saved checks its own `beginPick` result before it
    // sets the shipping address. Beginning a pick here keeps that late answer from replacing what
    // she has just tapped.
    beginPick();
    dispatch(addShippingAddress(address));
  };
  // Returns the handler instead of acting, so calling it during render logs nothing; the event and
  // the navigation wait for the tap.
  const openForm = (contextName: string) => () => {
    logAddressEvent(contextName, 'click');
    navigation.navigate('AddUserAddress', { isEditMode: false, source });
  };
  const editUserAddress = (address: UserAddress) => {
    logAddressEvent('edit existing', 'edit');
    navigation.navigate('AddUserAddress', { isEditMode: true, editAddressInfo: address });
  };

  // The order of the checks matters: loader first, then error, then list. Past the second check
  // `addresses.data` is known to be there, though it may be empty.
  const renderContent = () => {
    // A missing id is waited for only as long as the read hasn't failed. With `lacksId` and no
    // error the loader stays; once `isError` is set, the next check shows the error and its retry
    // instead.
    const isWaiting = addresses.isLoading || (lacksId && !addresses.isError);
    if (isBusy || isWaiting) return <ZUDLoader iconSize="large" />;
    if (!addresses.data || lacksId) {
      return (
        <View style={styles.state}>
          <Error errorMsg={appStrings.errorwentwrong} tryAgainHandler={addresses.refetch} />
        </View>
      );
    }
    // The marked row is found by identity, so `selected` has to be the very object out of
    // `addresses.data`; an equal copy would leave all rows unmarked. With an empty array the add
    // row stays on top and the empty state with its own button comes below it.
    return (
      <ScrollView contentContainerStyle={styles.page}>
        <Touchable style={styles.add} onPress={openForm('new')} testID="addAddress">
          <Icon name="add" color={appColors.sfPrimaryColor} />
          <Text style={[globalStyles.defaultBoldText, styles.addText]}>
            {appStrings.addnewAddress}
          </Text>
        </Touchable>
        {addresses.data.map((address, index) => (
          <AddressRow
            key={address.id ?? index}
            address={address}
            index={index}
            onPick={isForOrder ? pick : undefined}
            isPicked={address === selected}
            isOnlyOne={addresses.data?.length === 1}
            onEdit={editUserAddress}
            onDelete={askToDelete}
            onMakeDefault={updateToDefaultAddress}
          />
        ))}
        {addresses.data.length === 0 && (
          <View style={styles.empty}>
            <Text style={globalStyles.defaultText}>{appStrings.noaddress}</Text>
            <ZUDButton
              id="addFirstAddress"
              title={appStrings.addnewAddress}
              onSelect={openForm('new empty')}
            />
          </View>
        )}
      </ScrollView>
    );
  };

  // The footer needs both a connection and a listed address, so `checkout` isn't started with an
  // address the list doesn't show. The dialog stands outside `OnlineOnly` and `renderContent`, so
  // it doesn't depend on which of their states is showing.
  return (
    <ZUDScreen
      errorTitle={appStrings.errorboundaryinappnotification}
      footer={
        isOnline &&
        selected && (
          <View>
            <ZUDButton
              id="proceedBtn"
              title={appStrings.proceedtocheckout}
              isLoading={isCreating}
              onSelect={() => createOnce(() => checkout(selected))}
            />
            {/* The cart's button was in the same place: she has to see where her order goes. */}
            <SecondTapShield />
          </View>
        )
      }
    >
      <OnlineOnly>{renderContent()}</OnlineOnly>
      <ZUDAlertModal {...confirmation} />
    </ZUDScreen>
  );
}

/**
 * `flexGrow` on the page lets short content fill the screen, which gives `empty` the height to
 * centre in; a longer list still scrolls.
 */
const styles = StyleSheet.create({
  state: { flex: 1, justifyContent: 'center' },
  page: { flexGrow: 1, paddingBottom: 16 },
  add: {
    minHeight: touchTarget + 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 15,
    backgroundColor: appColors.white,
  },
  addText: { color: appColors.sfPrimaryColor },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 20 },
});
