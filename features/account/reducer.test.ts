import { appSettingsContent } from '@/core/config/settings';

import * as actions from './actionTypes';
import { initialState } from './initialState';
import { authReducer } from './reducer';
import type { AppConfigReply, AuthState, Crop, FilterChoice, UserDetails } from './types';

const cotton: Crop = { id: 'cotton', cropName: 'Cotton', npk: [1, 1, 1] };
const chilli: Crop = { id: 'chilli', cropName: 'Chilli' };

const user: UserDetails = {
  firstName: 'Lakshmi',
  lastName: null,
  userCropsLookup: [cotton, chilli],
  followingUsers: ['ravi'],
  pincode: '522001',
  language: 'te',
  notifications: { isNotificationEnabled: true },
};

const filter: FilterChoice = {
  filteredCrops: [],
  filteredCropZud: ['cotton'],
  yourPostsFlag: false,
  unSolvedFlag: true,
  sortByType: 'latest',
  filteredLanguages: ['te'],
};

const storeBaseUrl = 'https://store.example/';
const config = {
  shopifyUrl: storeBaseUrl,
  vivuDavedLanguages: ['te'],
  appContents: { languageCodes: [] },
} satisfies AppConfigReply;
const withTeluguStore = { ...appSettingsContent, storeBaseUrl, vivuDavedLanguages: ['te'] };

const cases: [string, Partial<AuthState>, Parameters<typeof authReducer>[1], Partial<AuthState>][] =
  [
    [
      'a restored session always opens the main screens',
      {},
      actions.AUTHENTICATE({
        userId: 'u1',
        accessToken: 't',
        isUserDataSelected: false,
        hideCropDoctorSliderFlag: true,
        languageCode: 'hi',
      }),
      { isUserDataSelected: true, selectedLanguage: 'hi', hideCropDoctorSliderFlag: true },
    ],
    [
      'settings that come last keep the store in the language of the user',
      { selectedLanguage: 'te' },
      actions.APP_SETTINGS({ resData: config }),
      { vivuDavedBaseUrl: `${storeBaseUrl}te/` },
    ],
    [
      'a language without store pages of its own has the plain address',
      { appSettings: withTeluguStore, vivuDavedBaseUrl: `${storeBaseUrl}te/` },
      actions.UPDATE_USER_LANGUAGE({ langId: 'kn' }),
      {
        selectedLanguage: 'kn',
        vivuDavedBaseUrl: storeBaseUrl,
        filterData: { ...initialState.filterData, filteredLanguages: ['kn'] },
      },
    ],
    [
      'the record of a known user brings her crops',
      { locData: { type: 'Point', coordinates: [80, 16] } },
      actions.UPDATE_USER_SELECTED_FLAG({
        userData: user,
        onboardingFlag: true,
        selectedLang: 'te',
      }),
      {
        isUserDataSelected: true,
        userOnboarded: true,
        selectedCropZud: ['cotton', 'chilli'],
        following: ['ravi'],
        userFirstname: null,
        // The record has no position: the known one stays.
        locData: { type: 'Point', coordinates: [80, 16] },
      },
    ],
    [
      'a saved profile leaves the account alone',
      { pinCode: '500001', selectedCropZud: ['rice'], uploadedProfilePicUrl: 'new.png' },
      actions.UPDATE_USER_PROFILE_DATA({ userData: user }),
      {
        userFirstname: 'Lakshmi',
        selectedLanguage: 'te',
        pinCode: '500001',
        selectedCropZud: ['rice'],
        notifications: null,
        following: [],
        uploadedProfilePicUrl: null,
      },
    ],
    [
      'a crop profile changes its crop in place',
      { selectedCrops: [chilli, cotton] },
      actions.UPDATE_CROP_PROFILE({
        cropId: 'cotton',
        sowingDate: '2026-06-20',
        farmArea: 2,
        farmAreaType: 'acre',
        npk: [5, 0, 2],
      }),
      {
        selectedCrops: [
          chilli,
          {
            id: 'cotton',
            cropName: 'Cotton',
            sowingDate: '2026-06-20',
            farmArea: 2,
            farmAreaType: 'acre',
            npk: [5, 0, 2],
          },
        ],
      },
    ],
    [
      'a farmer who is followed from two places counts once',
      { following: ['ravi', 'sita'] },
      actions.UPDATE_USER_FOLLOWS({ followUserId: 'ravi', isFollowing: true }),
      { following: ['sita', 'ravi'] },
    ],
    [
      'unfollowing removes a farmer who is listed twice',
      { following: ['ravi', 'sita', 'ravi'] },
      actions.UPDATE_USER_FOLLOWS({ followUserId: 'ravi', isFollowing: false }),
      { following: ['sita'] },
    ],
    [
      'a later page of a search is appended',
      { searchedUsers: [{ id: 'a' }] },
      actions.GET_SEARCH_USERS({ resData: [{ id: 'b' }], refresh: false }),
      { searchedUsers: [{ id: 'a' }, { id: 'b' }] },
    ],
    [
      'a push switch can be set before the others are known',
      {},
      actions.UPDATE_USER_CLAP_NOTIFICATION_SETTINGS({ notificationFlag: false }),
      { notifications: { isClapNotificEnabled: false } },
    ],
    [
      'the filter of the last run is not one applied in this run',
      {},
      actions.INITIALIZE_FILTER_DATA_TO_STORE(filter),
      {
        isFilterApplied: false,
        filterData: {
          unsolved: true,
          mostViewedPosts: false,
          nearBy: false,
          yourPosts: false,
          filteredCropZud: ['cotton'],
          filteredCrops: [],
          filteredLanguages: ['te'],
        },
      },
    ],
  ];

test.each(cases)('%s', (_name, held, action, expected) => {
  expect(authReducer({ ...initialState, ...held }, action)).toMatchObject(expected);
});

test('the service replaces every setting but the page sizes, also by nothing', () => {
  const { appSettings } = authReducer(initialState, actions.APP_SETTINGS({ resData: config }));

  const kept = Object.entries(appSettings).filter(([, value]) => value !== undefined);
  expect(Object.fromEntries(kept)).toEqual({
    storeBaseUrl,
    vivuDavedLanguages: ['te'],
    languagesData: [],
    ravkoPranelPageSize: 10,
    cropDoctorResultsPageSize: 10,
    newsPageSize: 10,
    blogsPageSize: 10,
    videosPageSize: 10,
    tipsPageSize: 10,
    myAlertsPageSize: 10,
    adsPageSize: 10,
  });
});
