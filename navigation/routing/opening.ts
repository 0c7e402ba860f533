import { isWebAddress } from '@/core/utils';

import type { RouteArguments } from '../openScreen';
import type { RouteName } from '../params';

/** What an outside event opens: a screen, or an address outside the app. */
export type Opening = { screen: RouteName; params: object | undefined } | { address: string };

/** Names a screen with its own parameters; a wrong one doesn't compile. */
export const to = <Name extends RouteName>(
  screen: Name,
  ...[params]: RouteArguments<Name>
): Opening => ({ screen, params });

/** For a type that this version doesn't know: the home screen asks for an update. */
export const toUpdate = () => to('Home', { notificationContext: 'updateApp' });

/** A page from outside, shown inside the app. Anything but a web address opens nothing. */
export const toPage = (webUrl: string, title = ''): Opening | undefined =>
  isWebAddress(webUrl) ? to('Browser', { title, webUrl }) : undefined;

/** A web address for whichever app of the phone opens it. */
export const toPhone = (address: string): Opening | undefined =>
  isWebAddress(address) ? { address } : undefined;

/**
 * One row for each type of event that a service can send. The types and the fields that the rows
 * read are the senders' contract, odd spellings included.
 */
export type RoutingTable<Message> = Readonly<
  Record<string, (message: Message) => Opening | undefined>
>;

/** Types come from outside: only a row's own key finds something. */
export const findRow = <Message>(table: RoutingTable<Message>, type: string) =>
  Object.prototype.hasOwnProperty.call(table, type) ? table[type] : undefined;

/** A record from outside as texts: a field that it lacks is empty. */
export const readFields = <Field extends string>(
  names: readonly Field[],
  record: Readonly<Record<string, unknown>>,
) =>
  Object.fromEntries(names.map((name) => [name, String(record[name] ?? '')])) as Record<
    Field,
    string
  >;

/** The campaign that an event names; the senders leave it out at times. */
export const toCampaign = (name: unknown) => String(name ?? '');

export const readType = (type: unknown) => String(type ?? '').toLowerCase();
