/*
 * Offers banners that lead from the app's lists to collections of the shop. A fixed set of
 * promotions is turned into banner records in the caller's language, and both routes answer with
 * that same list.
 */
import type { BannerData } from '@/features/shop/types';

import type { Route } from '../../frame';
import { inLanguage, type Texts } from '../../languages';

interface Promotion {
  /**
   * Names the image file and also forms the banner's id, so it has to be unique: seeds gives
   * banners/seeds.png and rp-banner-seeds.
   */
  picture: string;
  /** Handle of the collection that it opens. */
  handle: string;
  /**
   * Used twice in a banner, as its visible name and as the title inside contextId. In English the
   * first promotion gives handle=seeds::/title=Seeds for this season.
   */
  name: Texts;
}

/**
 * The banners go out in the order of this list. A new entry needs an image of the same name among
 * the banners.
 */
const promotions: Promotion[] = [
  {
    picture: 'seeds',
    handle: 'seeds',
    name: {
      en: 'Seeds for this season',
      hi: 'इस मौसम के बीज',
      te: 'ఈ సీజన్ విత్తనాలు',
      ta: 'இந்தப் பருவத்துக்கான விதைகள்',
      kn: 'ಈ ಹಂಗಾಮಿನ ಬೀಜಗಳು',
    },
  },
  {
    picture: 'cropProtection',
    handle: 'crop-protection',
    name: {
      en: 'Protect your crop',
      hi: 'अपनी फ़सल बचाएँ',
      te: 'మీ పంటను కాపాడుకోండి',
      ta: 'உங்கள் பயிரைப் பாதுகாக்கவும்',
      kn: 'ನಿಮ್ಮ ಬೆಳೆ ರಕ್ಷಿಸಿ',
    },
  },
  {
    picture: 'farmMachinery',
    handle: 'agri-implements',
    name: {
      en: 'Machines for the field',
      hi: 'खेत के लिए मशीनें',
      te: 'పొలానికి యంత్రాలు',
      ta: 'வயலுக்கான இயந்திரங்கள்',
      kn: 'ಹೊಲಕ್ಕೆ ಯಂತ್ರಗಳು',
    },
  },
];

const seeOffers: Texts = {
  en: 'See offers',
  hi: 'ऑफ़र देखें',
  te: 'ఆఫర్లు చూడండి',
  ta: 'சலுகைகளைப் பார்க்க',
  kn: 'ಆಫರ್ ನೋಡಿ',
};

/** The banners between the rows of lists. */
const bannersIn = (language: string): BannerData[] =>
  promotions.map(({ picture, handle, name }) => ({
    id: `rp-banner-${picture}`,
    type: 'rp-banners',
    bannerName: inLanguage(name, language),
    bannerMedia: [`banners/${picture}.png`],
    label: inLanguage(seeOffers, language),
    redirectLink: null,
    contextType: 'collection',
    contextId: `handle=${handle}::/title=${inLanguage(name, language)}`,
  }));

export const promotionRoutes: Route[] = [
  {
    method: 'GET',
    path: 'crop/api/products/get-rp-banners',
    requires: { query: ['userId'] },
    reply: ({ language }) => bannersIn(language),
  },
  {
    method: 'POST',
    path: 'crop/api/products/create-user-banner-click',
    requires: { body: ['userId', 'bannerId'] },
    // A click is answered with the whole list again, not just with the banner that was clicked.
    reply: ({ language }) => bannersIn(language),
  },
];
