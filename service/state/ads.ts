/*
 * Turns the sample ads into the records the service keeps in memory. Each sample is joined with
 * its seller, the seller's place and its kind to make one ad, and its comments become a flat list
 * that points back to the ad by id. Records hold only user ids. Viewers and upvotes are picked by
 * position rather than at random, so the same samples give the same picks.
 */
import type { AdComment, AdData, AdMedia } from '@/features/classifieds/types';

import { fieldRecords, kindOf, photoOf } from './adKinds';
import { sampleAds, type SampleAd } from './adSamples';
import { userIdOf } from './identity';
import { daysAgo, idOf } from './ids';
import { people, type PersonKey } from './people';
import { places, type Place } from './places';

/** As kept; who wrote it is looked up when it is read. */
export type StoredAd = Omit<AdData, 'users'> & Required<Pick<AdData, 'tags' | 'views'>>;
export type StoredComment = Omit<AdComment, 'users'> & { adId: string };

const film: AdMedia = { mediaUrl: 'videos/QuorviaAgricultureApp.mp4', mediaType: 'video' };

const idOfPerson = (key: PersonKey) => userIdOf(people[key].phone);
/**
 * The order of the keys in people decides who is picked below, so adding or moving a person
 * changes viewers and upvotes.
 */
const personIds = (Object.keys(people) as PersonKey[]).map(idOfPerson);

/** Some of the people, always the same for the same ad. */
const some = (seed: number, count: number) =>
  Array.from(
    { length: Math.min(count, personIds.length) },
    (_, index) => personIds[(seed * 7 + index) % personIds.length]!,
  );

function toAd(sample: SampleAd, index: number): StoredAd {
  const seller = people[sample.by];
  const place: Place = places[seller.place];
  const { id: subCatId, catId } = kindOf(sample.kind);
  const { village, county, district, state, country, postcode } = place.address;
  const address = [village, county, district, state].join(', ');
  // The price and address come after the details, so they win over details with the same key.
  const values: Partial<Record<string, string>> = {
    ...sample.details,
    cost: String(sample.price),
    addressDetails: address,
  };
  // Asks for 3 to 24 viewers, capped at the number of people: index 5 gives 3 + 25 % 22 = 6. Claps
  // and bookmarks are filtered from this list, here places 0 and 3 and place 5, so nobody claps
  // without having viewed.
  const viewers = some(index, 3 + ((index * 5) % 22));
  return {
    id: idOf(`ad ${index}`),
    userId: idOfPerson(sample.by),
    catId,
    subCatId,
    title: sample.title,
    price: String(sample.price),
    media: sample.photos.map((name) =>
      name === 'video' ? film : { mediaUrl: photoOf(name), mediaType: 'image' },
    ),
    tags: [district, state, country, postcode, seller.language],
    views: viewers,
    claps: viewers.filter((_, place) => place % 3 === 0),
    bookmarks: viewers.filter((_, place) => place % 7 === 5),
    replyCount: sample.comments?.length ?? 0,
    contactDetails: {
      pinCode: postcode,
      phone: `+91${seller.phone}`,
      address,
      language: seller.language,
      location: { type: 'Point', coordinates: [place.longitude, place.latitude] },
    },
    additionalInfo: fieldRecords(subCatId, seller.language)!.map((field) => {
      const value = values[field.fieldKey] ?? '';
      // A choice field stores the option's id and shows its title; free text matches no option and
      // is shown as it is.
      const option = field.options?.find(({ id }) => id === value);
      return {
        key: field.fieldKey,
        label: field.fieldLabel,
        value,
        selectedValue: option?.title ?? value,
      };
    }),
    isSold: sample.isSold ?? false,
    isDeleted: false,
    dontDisturb: sample.dontDisturb ?? false,
    createdAt: daysAgo(sample.daysAgo),
  };
}

/** A person's key behind "@" becomes a mention, as the app writes it. */
const withMentions = (text: string) =>
  text.replace(/@(\w+)/g, (found, key: PersonKey) =>
    people[key] ? `{@}[${people[key].name.join(' ')}](${idOfPerson(key)})` : found,
  );

export function createAdsState() {
  const ads = sampleAds.map(toAd);
  // Comments find their ad by index, so ads must keep the order of the samples. Times are spread
  // between the posting and now: three comments on an ad 4 days old get 3, 2 and 1 days ago.
  const comments = sampleAds.flatMap(({ comments: own = [], daysAgo: posted }, index) =>
    own.map(([by, text], place): StoredComment => ({
      id: idOf(`ad comment ${index} ${place}`),
      adId: ads[index]!.id,
      userId: idOfPerson(by),
      commentFormat: withMentions(text),
      commentedAt: daysAgo((posted * (own.length - place)) / (own.length + 1)),
      upvotes: some(index + place, place + 1),
    })),
  );
  /** Newest first, as the lists give them. */
  return { ads, comments };
}
