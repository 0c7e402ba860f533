/*
 * Shows one address in one of two ways, chosen by whether `onPick` is given. For an order the
 * whole row is a radio button; otherwise it is a plain box with actions to edit, delete or make
 * default. Both share the same block of texts. The row changes nothing itself: it hands the
 * address to the callbacks, and the parent decides what follows.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Touchable, ZUDRadioButton } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, touchTarget } from '@/core/theme';

import { getAddressee } from '../addressForm';
import type { UserAddress } from '../types';

interface AddressRowProps {
  address: UserAddress;
  /**
   * Goes into the test ids only, so it names a place in the list and not an address.
   */
  index: number;
  /** Only where an address is picked for an order. */
  onPick?: (address: UserAddress) => void;
  /**
   * Matters only together with `onPick`.
   */
  isPicked: boolean;
  /**
   * Switches off deletion, so that the last address can't be removed from here.
   */
  isOnlyOne: boolean;
  onEdit: (address: UserAddress) => void;
  /**
   * The callbacks get the whole record and not just its id, which an address that was just added
   * doesn't have yet.
   */
  onDelete: (address: UserAddress) => void;
  onMakeDefault: (address: UserAddress) => void;
}

/**
 * Drops undefined, null and empty parts, so no stray comma is left: 'Wyra' without a province
 * gives "Wyra", and no parts at all give an empty text.
 */
const join = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(', ');

function Action({
  id,
  title,
  onPress,
  disabled = false,
}: {
  id: string;
  title: string;
  onPress: () => void;
  disabled?: boolean;
}) {
  // The disabled state is given to the touch handling, to screen readers and to the colour, which
  // has to come last in the array to override that of `textButton`.
  return (
    <Touchable
      testID={id}
      onPress={onPress}
      disabled={disabled}
      accessibilityState={{ disabled }}
      accessibilityLabel={title}
      style={styles.action}
    >
      <Text style={[globalStyles.textButton, disabled && styles.off]}>{title}</Text>
    </Touchable>
  );
}

export function AddressRow({
  address,
  index,
  onPick,
  isPicked,
  isOnlyOne,
  onEdit,
  onDelete,
  onMakeDefault,
}: AddressRowProps) {
  const { address1, address2, city, province, country, zip, phone, isDefault } = address;
  const name = getAddressee(address);
  const texts = (
    <View style={styles.texts}>
      <View style={styles.head}>
        <Text style={[globalStyles.defaultBoldText, styles.name]}>{name}</Text>
        {isDefault && (
          <Text style={[globalStyles.defaultSmallText, styles.tag]}>
            {appStrings.defaultaddress}
          </Text>
        )}
      </View>
      <Text style={globalStyles.defaultText}>{join(address1, address2)}</Text>
      <Text style={globalStyles.defaultText}>{join(city, province)}</Text>
      <Text style={globalStyles.defaultText}>{join(country, zip)}</Text>
      <Text style={globalStyles.defaultText}>
        {appStrings.phonenumber}
        {phone}
      </Text>
    </View>
  );

  // The label replaces the texts inside for a screen reader, which then says name, city and zip
  // instead of the whole block.
  if (onPick) {
    return (
      <Touchable
        style={styles.row}
        onPress={() => onPick(address)}
        accessibilityRole="radio"
        accessibilityLabel={join(name, city, zip)}
        accessibilityState={{ checked: isPicked }}
        testID={`userAddress${index}`}
      >
        <ZUDRadioButton isSelected={isPicked} />
        {texts}
      </Touchable>
    );
  }
  // The default address can only be edited here: to delete it, she first has to make another one
  // the default.
  return (
    <View style={[styles.row, styles.managed]} testID={`userAddress${index}`}>
      {texts}
      <View style={styles.actions}>
        <Action
          id={`editAddress${index}`}
          title={appStrings.edit}
          onPress={() => onEdit(address)}
        />
        {!isDefault && (
          <>
            <Action
              id={`deleteAddress${index}`}
              title={appStrings.delete}
              onPress={() => onDelete(address)}
              disabled={isOnlyOne}
            />
            <Action
              id={`makeAsDefaultAddress${index}`}
              title={appStrings.makedefault}
              onPress={() => onMakeDefault(address)}
            />
          </>
        )}
      </View>
    </View>
  );
}

/**
 * `managed` is applied after `row` and overrides its direction, gap and bottom padding. The tag
 * needs `overflow: 'hidden'` because iOS doesn't clip a Text's background to its rounded corners
 * otherwise.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 12,
    marginTop: 10,
    padding: 15,
    borderRadius: 12,
    backgroundColor: appColors.white,
  },
  managed: { flexDirection: 'column', gap: 2, paddingBottom: 4 },
  texts: { flex: 1, gap: 2 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, marginBottom: 2 },
  name: { flexShrink: 1 },
  tag: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
    overflow: 'hidden',
    color: appColors.sfPrimaryColor,
    backgroundColor: appColors.lightGreen,
  },
  actions: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24 },
  action: { minHeight: touchTarget, justifyContent: 'center' },
  off: { color: appColors.disableText },
});
