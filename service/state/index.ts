/*
 * Puts the starting states of the service's areas together into one object, by calling their
 * create functions one after the other. No area gets another one as an argument. Each call of
 * createState builds the parts again, so two results don't share the maps made for identity or
 * mandi.
 */
import { createAddressBook } from './addresses';
import { createCropDoctorState } from './cropDoctor';
import { createAlertBook } from './alerts';
import { createForumState } from './forum';
import { createAdsState } from './ads';
import { createIdentityState } from './identity';
import { createMandiState } from './mandi';
import { createOrderBook } from './orders';
import { createSettings } from './settings';
import { createShopState } from './shop';
import { createShortVideosState } from './shortVideos';

/** Everything that changes while the service runs; a new one begins at every start. */
export const createState = () => ({
  settings: createSettings(),
  identity: createIdentityState(),
  mandi: createMandiState(),
  addresses: createAddressBook(),
  orders: createOrderBook(),
  forum: createForumState(),
  cropDoctor: createCropDoctorState(),
  classifieds: createAdsState(),
  alerts: createAlertBook(),
  shop: createShopState(),
  shortVideos: createShortVideosState(),
});

/**
 * Derived from what createState returns, so a part added or renamed there changes this type with
 * no second declaration.
 */
export type ServiceState = ReturnType<typeof createState>;
