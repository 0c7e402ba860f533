import type { ScreenProps } from '@/core/navigation';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';

/**
 * An order has come in. The screen that has learned of it shows it; where the farmer has gone on, a toast
 * tells her, as her cart is empty now. Returns whether the order is shown.
 */
export function tellOrder(
  navigation: Pick<ScreenProps<'Cart'>['navigation'], 'isFocused' | 'navigate'>,
  orderId: string,
): boolean {
  const isHere = navigation.isFocused();
  if (isHere) {
    navigation.navigate('OrderSuccess', { orderId });
  } else {
    const { yourorderhasbeenrecieved, yourorderid } = appStrings;
    const text = `${yourorderhasbeenrecieved}\n${yourorderid}: ${orderId}`;
    showToaster(text, 'EXTRATOOLONG', 'TOP', 'SUCCESS');
  }
  return isHere;
}
