/*
 * Builds the rows of the side menu as plain data: a label and an icon, with what a tap logs and,
 * except for signing out, what it opens. `getMenuGroups` sorts the rows into groups and drops the
 * address row when its flag is false. The account is handed to a row's functions as an argument,
 * so the arrays, built once at load, hold nothing of a farmer. Opening goes through `openScreen`,
 * which picks the tab for a screen that a tab begins with.
 */
import { getMediaAddress, type IconReference } from '@/components';
import { deployment } from '@/core/config/deployment';
import { appStrings, type StringKey } from '@/core/strings';
import type { AuthState } from '@/features/account';
import { ADDRESS_FROM } from '@/features/cart';

import { openScreen } from '../openScreen';

export interface MenuItem {
  label: StringKey;
  icon: IconReference & { size: number };
  /** What the event of a tap names. */
  contextName: string | ((auth: AuthState) => string | null);
  /**
   * May be left out: `pressInDrawer` turns an absent id into null before it logs.
   */
  contextId?: (auth: AuthState) => string | null;
  /** Names the action in an error report. */
  handler: string;
  /** Without it the menu itself acts. */
  open?: (auth: AuthState) => void;
}

/**
 * The web page that stands in for the native orders and addresses. `account` is appended as it is,
 * so the base must end in a slash. `||` lets the deployment's base replace an empty one as well as
 * an absent one. Without `hasHeader` the `webStore` header stays hidden, and its back arrow with
 * it.
 */
function openWebStoreAccount({ vivuDavedBaseUrl }: AuthState) {
  openScreen('Store', {
    hasHeader: true,
    redirectUrl: `${vivuDavedBaseUrl || deployment.storeBaseUrl}account`,
  });
}

/**
 * Absent `additionalSettings` count as tracking being off, which leads to the web page.
 */
function openOrders(auth: AuthState) {
  if (auth.appSettings.additionalSettings?.isOrderTrackingEnabled) openScreen('OrdersList');
  else openWebStoreAccount(auth);
}

function openAddresses(auth: AuthState) {
  if (auth.appSettings.additionalSettings?.enableNativeStore) {
    openScreen('UserAddressList', { source: ADDRESS_FROM.OTHER });
  } else openWebStoreAccount(auth);
}

/**
 * Throws when there is no guide in the chosen language, with no fallback to another: with a guide
 * in `en` alone, `hi` gives undefined and the error names "hi". The caller has to catch it, as
 * `pressInDrawer` does for its `act`.
 */
function openHelpGuide({ appSettings, selectedLanguage }: AuthState) {
  const guide = appSettings.tourGuideSettings?.translations[selectedLanguage];
  if (!guide) throw new Error(`There is no help guide in "${selectedLanguage}"`);
  openScreen('Browser', {
    title: appStrings.helpguide,
    webUrl: getMediaAddress(guide.tourGuideUrl, appSettings),
  });
}

const profile: MenuItem = {
  label: 'userprofile',
  icon: { set: 'awesome5', name: 'user-alt', size: 14 },
  contextName: 'userProfile',
  handler: 'userProfilePress',
  open: () => openScreen('UserProfile'),
};

const orders: MenuItem = {
  label: 'yourorders',
  icon: { set: 'awesome5', name: 'shopping-cart', size: 14 },
  contextName: 'account',
  handler: 'onOrdersPressHandler',
  open: openOrders,
};

const addresses: MenuItem = {
  label: 'mylocation',
  icon: { set: 'awesome5', name: 'map-marker-alt', size: 14 },
  contextName: 'addresses',
  handler: 'onAddressPressHandler',
  open: openAddresses,
};

/**
 * The rows share one `handler`, so an error report doesn't tell them apart, while `contextName` in
 * the event does. `tabCode` is typed as any string: a misspelt one still compiles.
 */
const cropTools: MenuItem[] = [
  {
    label: 'cropguide',
    icon: { set: 'awesome5', name: 'leaf', size: 15 },
    contextName: 'cropCare',
    handler: 'onGeneralInfoItemPress',
    open: () => openScreen('CropSelection', { tabCode: 'cropCare' }),
  },
  {
    label: 'pestguide',
    icon: { set: 'awesome5', name: 'bug', size: 15 },
    contextName: 'pestCare',
    handler: 'onGeneralInfoItemPress',
    open: () => openScreen('CropSelection', { tabCode: 'pestCare' }),
  },
  {
    label: 'fertilisercalculator',
    icon: { set: 'awesome5', name: 'calculator', size: 15 },
    contextName: 'fertilizerCal',
    handler: 'onGeneralInfoItemPress',
    open: () => openScreen('CropSelection', { tabCode: 'fertilizerCal' }),
  },
];

const appItems: MenuItem[] = [
  {
    label: 'changelanguage',
    icon: { set: 'awesome', name: 'language', size: 16 },
    contextName: 'languageChange',
    handler: 'languageChangeHandler',
    open: () => openScreen('AppLanguage'),
  },
  {
    label: 'settings',
    icon: { name: 'settings', size: 16 },
    contextName: 'settings',
    handler: 'settingsHandler',
    open: () => openScreen('Settings'),
  },
  {
    label: 'badgerules',
    icon: { set: 'awesome5', name: 'award', size: 16 },
    contextName: 'badgeRules',
    handler: 'badgeRulesHandler',
    open: () => openScreen('BadgeRules'),
  },
  {
    label: 'referandearn',
    icon: { set: 'community', name: 'account-arrow-right', size: 20 },
    // A function, because the name is known only from the account.
    contextName: ({ userFirstname }) => userFirstname,
    contextId: ({ userId }) => userId,
    handler: 'referFriendInfoHanlder',
    open: () => openScreen('ReferFriend'),
  },
  {
    label: 'helpguide',
    icon: { name: 'info-outline', size: 17 },
    contextName: 'helpGuide',
    handler: 'helpGuideHandler',
    open: openHelpGuide,
  },
];

/**
 * Has no `open`, so whoever renders the menu must handle this row itself.
 */
const signOutItem: MenuItem = {
  label: 'signout',
  icon: { set: 'awesome', name: 'sign-out', size: 16 },
  contextName: 'signout',
  handler: 'signOutHandler',
};

/** The menu's groups; a line parts them. */
export const getMenuGroups = (hasAddresses: boolean): MenuItem[][] => [
  [profile, orders, ...(hasAddresses ? [addresses] : [])],
  cropTools,
  appItems,
  [signOutItem],
];
