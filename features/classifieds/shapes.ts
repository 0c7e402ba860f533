/*
 * Gives a template for the classifieds' records, with a default for each field it names and one
 * sample element for a list. Small shapes are nested in larger ones, `authorShape` in both ads and
 * comments, so a change to one reaches every record that holds it. `nobody` and `placeAt` apply
 * `fit` right here, while the other exported shapes are for callers to use.
 */
import { fit, type Shape } from '@/core/requests';

import type {
  AdAuthor,
  AdCategory,
  AdComment,
  AdData,
  AdLocationDetails,
  AdMedia,
  AdMentionUser,
  AdMetadata,
} from './types';

/*
 * The records of the classifieds, as screens may rely on them.
 */

const authorShape: Shape<AdAuthor> = {
  firstName: '',
  lastName: '',
  profilePic: '',
  createdAt: '',
  userType: '',
  description: '',
};

/** Who has written what comes without its writer. */
export const nobody = fit<AdAuthor>(authorShape, null);

export const mediaShape: Shape<AdMedia> = { mediaUrl: '', mediaType: 'image' };

/**
 * Optional fields such as `tags` and `views` have no default here, so whoever reads them must
 * allow for undefined.
 */
export const adShape: Shape<AdData> = {
  id: '',
  userId: '',
  catId: '',
  subCatId: '',
  title: '',
  price: '',
  media: [mediaShape],
  claps: [''],
  bookmarks: [''],
  replyCount: 0,
  contactDetails: { pinCode: '', phone: '', address: '', language: '' },
  additionalInfo: [{ key: '', label: '', value: '', selectedValue: '' }],
  isSold: false,
  isDeleted: false,
  dontDisturb: false,
  createdAt: '',
  users: [authorShape],
};

/**
 * Shared by categories and their subcategories; only the latter add `catId`.
 */
const kind = { id: '', name: '', media: [{ mediaUrl: '' }] };
export const categoryShape: Shape<AdCategory> = {
  ...kind,
  subCategories: [{ ...kind, catId: '' }],
};

/**
 * Describes one element of `AdMetadata`, not the list itself. Flags like `hide` and `required` are
 * left out, and the sell form takes a missing one as false.
 */
export const metadataShape: Shape<AdMetadata[number]> = {
  metaData: [
    {
      fieldKey: '',
      fieldLabel: '',
      fieldType: '',
      defaultValue: '',
      options: [{ id: '', title: '' }],
    },
  ],
};

export const commentShape: Shape<AdComment> = {
  id: '',
  userId: '',
  commentFormat: '',
  commentedAt: '',
  upvotes: [''],
  users: [authorShape],
};

export const mentionUserShape: Shape<AdMentionUser> = { id: '', name: '', profilepic: '' };

/** The phone's own position counts while the service doesn't know the place there. */
export const placeAt = (lat: number, lon: number, answer?: unknown): AdLocationDetails =>
  fit<AdLocationDetails>(
    { lat, lon, displayName: '', address: { district: '', state: '', country: '', postcode: '' } },
    answer,
  );
