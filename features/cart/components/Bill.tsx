/*
 * Reads four amounts from the cart's state and lays them out as rows, with the net price as the
 * sum. Nothing is added up here, so the rows agree only as far as the state does.
 */
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';

import { AmountRow } from './AmountRow';
import { Card } from './Card';

/**
 * Takes text or numbers: "99.5" gives ₹99.50, while text that is no number becomes NaN and then
 * ₹0.00.
 */
const rupees = (amount: string | number) => `₹${(Number(amount) || 0).toFixed(2)}`;

/** What the cart costs. The checkout is made of the same numbers. */
export function Bill() {
  const total = useAppSelector(({ newVivuDaved }) => newVivuDaved.total);
  const shipping = useAppSelector(({ newVivuDaved }) => newVivuDaved.totalShippingCharges);
  const discount = useAppSelector(({ newVivuDaved }) => newVivuDaved.discount);
  const net = useAppSelector(({ newVivuDaved }) => newVivuDaved.totalNetAmount);
  return (
    <Card title={appStrings.billdetails}>
      <AmountRow label={appStrings.totalprice} value={rupees(total)} testID="totalPrice" />
      <AmountRow label={appStrings.shippingcharges} value={rupees(shipping)} testID="shipping" />
      {Number(discount) !== 0 && (
        <AmountRow label={appStrings.discount} value={rupees(discount)} testID="discount" />
      )}
      <AmountRow label={appStrings.netprice} value={rupees(net)} isSum testID="netPrice" />
    </Card>
  );
}
