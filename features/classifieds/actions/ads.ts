/*
 * Writes ads to the service and keeps the store in step with it: the sell form's fields and place,
 * posting, changing, marking as sold, deleting, and the files of an ad. A thunk first waits for
 * the service, then notes what was saved where an existing ad changed, and dispatches last, so a
 * failed request leaves the store as it was. Posting goes through `sendNew`, which can find an ad
 * from an earlier try; changes go through one queue, so that each builds on the one before.
 * Storing and deleting files touches no state and takes an access token instead.
 */
import type { FileData } from '@/components';
import type { Try } from '@/core/drafts';
import { apiEndpoints } from '@/core/endpoints';
import {
  inTurn,
  noteSaved,
  request,
  requestDeletion,
  requestList,
  withFailureText,
} from '@/core/requests';
import { listMedia, sendNew } from '@/core/sending';
import type { AppThunk } from '@/core/state';

import {
  CREATE_AD,
  DELETE_AD,
  GET_AD_CURRENT_LOCATION,
  GET_SUBCAT_METADATA,
  UPDATE_AD,
  UPDATE_AD_SOLD_OUT,
} from '../actionTypes';
import { findAd } from '../copies';
import { adShape, mediaShape, metadataShape, placeAt } from '../shapes';
import type { AdContactDetails, AdData, AdLocationDetails, AdMedia, AdMetadata } from '../types';

/** What the sell form fills in. */
export interface AdContent extends Pick<
  AdData,
  'catId' | 'subCatId' | 'price' | 'media' | 'title' | 'dontDisturb' | 'additionalInfo'
> {
  /**
   * Kept apart from the picked fields because an ad holds it inside `contactDetails`; both posting
   * and changing move it there.
   */
  address: string;
}

/** Reads the fields that ads of a kind have. */
export const fetchSubCategoryMetadataApi =
  (subCatId: string, signal?: AbortSignal): AppThunk<Promise<AdMetadata>> =>
  (dispatch) =>
    withFailureText('errorsubcatmetadata', async () => {
      const data = await requestList<AdMetadata[number]>(apiEndpoints.getSubCatMetadataUrl, {
        query: { subCatId },
        shape: metadataShape,
        language: true,
        signal,
      });
      // The fields are stored for the form and also returned, so a caller needn't wait for the
      // store.
      dispatch(GET_SUBCAT_METADATA({ data }));
      return data;
    });

/** Looks up the place of the ad that is being written. */
export const fetchAdCurrentLocationApi =
  (
    latitude: number,
    longitude: number,
    signal?: AbortSignal,
  ): AppThunk<Promise<AdLocationDetails>> =>
  (dispatch, getState) =>
    withFailureText('erroradcurrentlocation', async () => {
      const answer = await request(apiEndpoints.getAdCurrentLocationUrl, {
        method: 'POST',
        body: { userId: getState().auth.userId, longitude, latitude },
        signal,
      });
      // Joins the coordinates that were asked for with the service's answer, so the place has
      // both.
      const data = placeAt(latitude, longitude, answer);
      dispatch(GET_AD_CURRENT_LOCATION({ data }));
      return data;
    });

/** No two ads have the same photos. */
const isSentAd = (found: AdData, { title, price, media }: AdContent) =>
  found.title === title &&
  String(found.price) === String(price) &&
  listMedia(found.media) === listMedia(media);

/**
 * Posts a new ad from `place`, of which there may have been `earlier` tries. The form hands over its own
 * place: sent late, after slow uploads, the ad must not get that of another one which is being written by
 * then.
 */
export const createAdApi =
  (
    content: AdContent,
    place: AdLocationDetails,
    earlier: readonly Try<AdContent>[],
  ): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('errorcreatead', async () => {
      // Read before anything is sent, so the ad keeps this user, language and phone number even if
      // they change during the tries.
      const { userId, selectedLanguage, mobileNumber } = getState().auth;
      const { address, ...ad } = content;
      const { district, state, country, postcode: pinCode } = place.address;
      // A function, so that nothing is posted until `sendNew` calls for it. The body starts a
      // fresh ad, with no views, claps or replies. A GeoJSON point has the longitude first:
      // latitude 18.5 and longitude 73.8 go as [73.8, 18.5].
      const create = () =>
        request(apiEndpoints.createAdUrl, {
          method: 'POST',
          body: {
            userId,
            catId: ad.catId,
            subCatId: ad.subCatId,
            price: ad.price,
            media: ad.media,
            tags: [district, state, country, pinCode, selectedLanguage],
            views: [],
            claps: [],
            title: ad.title,
            contactDetails: {
              pinCode,
              phone: mobileNumber ?? '',
              address,
              language: selectedLanguage,
              location: {
                type: 'Point',
                coordinates: [place.lon, place.lat],
              },
            } satisfies AdContactDetails,
            isDeleted: false,
            replyCount: 0,
            bookmarks: [],
            additionalInfo: ad.additionalInfo,
            isSold: false,
            dontDisturb: ad.dontDisturb,
          },
        });
      // `read` gets the first ten of the user's own ads, among which `isSentAd` looks for this
      // one. It compares title, price and media; the price as text, so 500 and '500' are equal.
      await sendNew(content, earlier, {
        read: () =>
          requestList<AdData>(apiEndpoints.getMyAdsUrl, {
            shape: adShape,
            query: { pageNum: 1, pageSize: 10, id: userId },
            language: true,
          }),
        isIt: isSentAd,
        create,
        // A match may still differ in category, address or additional info, which `isSentAd`
        // doesn't compare. Updating it with the whole content brings these in line.
        correct: (found) => dispatch(updateAdByAdIdApi(found, content)),
      });
      dispatch(CREATE_AD());
    });

/**
 * One queue for the whole module, shared by edits and sold marks. A queue per call would let two
 * saves overlap, and the later one could send back old fields.
 */
const saveInTurn = inTurn();

/**
 * Changes an own ad. The service takes it whole, so it goes as it stands when its turn has come; `opened`
 * counts where the store holds no copy.
 */
const saveAd =
  (
    opened: AdData,
    change: (ad: AdData) => Partial<AdData>,
    type: typeof UPDATE_AD | typeof UPDATE_AD_SOLD_OUT,
  ): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withFailureText('erroradupdate', () =>
      saveInTurn(async () => {
        const { auth, ravkoBazaar } = getState();
        // Has to be read inside the turn. If a new title is saved just before the ad is marked as
        // sold, the second request then finds that title in the store; read earlier, it would send
        // the old one.
        const known = findAd(ravkoBazaar, opened.id) ?? opened;
        // The change is worked out from the current copy, not from `opened`, so nested details
        // such as the phone number are up to date as well.
        const changed = change(known);
        const ad = { ...known, ...changed };
        await request(apiEndpoints.updateAdByAdIdUrl, {
          method: 'PUT',
          body: {
            id: ad.id,
            userId: auth.userId,
            catId: ad.catId,
            subCatId: ad.subCatId,
            price: ad.price,
            media: ad.media,
            title: ad.title,
            contactDetails: ad.contactDetails,
            isDeleted: false,
            additionalInfo: ad.additionalInfo,
            isSold: ad.isSold,
            // Left out, it stays as it is.
            dontDisturb: changed.dontDisturb,
          },
        });
        // Only the id and the changed fields are passed on; the rest of the ad in the store isn't
        // overwritten.
        const saved = { id: ad.id, ...changed };
        noteSaved<AdData>(adShape, saved);
        dispatch(type({ ad: saved }));
      }),
    );

/**
 * Replaces the address within the contact details and keeps their phone, pin code and location.
 * The other form fields overwrite those of the ad.
 */
export const updateAdByAdIdApi = (adData: AdData, { address, ...content }: AdContent) =>
  saveAd(
    adData,
    ({ contactDetails }) => ({ ...content, contactDetails: { ...contactDetails, address } }),
    UPDATE_AD,
  );

/**
 * Changes one field; the remaining ones are sent as the store has them. `dontDisturb` is undefined
 * here and so drops out of the JSON.
 */
export const updateAdSoldOutByAdIdApi = (adData: AdData) =>
  saveAd(adData, () => ({ isSold: true }), UPDATE_AD_SOLD_OUT);

export const deleteAdByAdIdApi =
  (adId: string): AppThunk<Promise<void>> =>
  (dispatch) =>
    withFailureText('erroraddelete', async () => {
      await requestDeletion(apiEndpoints.deleteAdByAdIdUrl, {
        method: 'PUT',
        query: { id: adId },
        headers: { 'Content-Type': 'application/json' },
      });
      // The ad isn't removed but marked, and the same partial ad goes to the notes and to the
      // store.
      const ad = { id: adId, isDeleted: true };
      noteSaved<AdData>(adShape, ad);
      dispatch(DELETE_AD({ ad }));
    });

/** Stores a photo or video; the first one of the answer is the stored file. */
export const uploadAdImageFileDataApi = (
  fileData: FileData,
  accessToken: string,
): Promise<AdMedia[]> =>
  withFailureText('erroradimageupload', () =>
    requestList<AdMedia>(apiEndpoints.uploadAdImageDataUrl, {
      method: 'POST',
      accessToken,
      upload: fileData,
      listField: 'data',
      shape: mediaShape,
    }),
  );

/**
 * Finds the file by its URL and changes no ad: one that still lists this file has to be saved
 * separately.
 */
export const deleteAdImageApi = (imageUrl: string, accessToken: string): Promise<unknown> =>
  withFailureText('erroradimagedelete', () =>
    request(apiEndpoints.deleteAdImageDataUrl, {
      method: 'DELETE',
      accessToken,
      body: { imageUrl },
    }),
  );
