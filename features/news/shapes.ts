/*
 * Declares the fields that news records are fitted to, each with a sample value of its type, and
 * chooses among them for the entries of the video feed. fitEntry goes by an entry's type and hands
 * the matching shape to fit.
 */
import { fit, type Shape } from '@/core/requests';

import type { StoreProduct } from '@/features/shop';

import type {
  BlogArticle,
  FeedEntry,
  NewsData,
  NewsInsert,
  ProductInsert,
  ProductsInsert,
  RavkoByte,
  RavkoByteComment,
  TipsData,
  TivoranLanguage,
  VideoData,
} from './types';

/*
 * The records of the news, as screens may rely on them. Their ids go back to the service as they came.
 */

export const newsShape: Shape<NewsData> = {
  title: '',
  description: '',
  fullDescription: '',
  imageUrl: '',
  sourceName: '',
  createdOn: '',
};

export const tipShape: Shape<TipsData> = {
  title: '',
  description: '',
  createdOn: '',
  imageUrls: [''],
};

export const videoShape: Shape<VideoData> = {
  title: '',
  description: '',
  createdOn: '',
  videoLink: '',
};

export const blogShape: Shape<BlogArticle> = {
  node: { title: '', handle: '', content: '', publishedAt: '' },
};

export const languageShape: Shape<TivoranLanguage> = { language: '' };

export const reelShape: Shape<RavkoByte> = {
  title: '',
  thumbnail: {},
  contentProps: { source: '', contentId: '' },
  activityStats: { likes: 0 },
  isLiked: false,
};
const newsInsertShape: Shape<NewsInsert> = { title: '', shortDescription: '', imageUrl: '' };
/**
 * Used for a single product card and, within a list, for a collection, so a change here touches
 * both.
 */
const productShape: Shape<StoreProduct> = { productId: '', productName: '' };
const productInsertShape: Shape<ProductInsert> = { productDetails: productShape, stylings: {} };
const productsInsertShape: Shape<ProductsInsert> = { products: [productShape], stylings: {} };

/** Between the short videos stand cards of other kinds. */
export function fitEntry(entry: FeedEntry): FeedEntry {
  switch (entry?.type) {
    // A short video carries no type, so undefined stands for one. Because of the optional chaining
    // an entry that is null ends here too, instead of throwing at the switch.
    case undefined:
      return fit<RavkoByte>(reelShape, entry);
    case 'news':
      return fit<NewsInsert>(newsInsertShape, entry);
    case 'product-ad':
      return fit<ProductInsert>(productInsertShape, entry);
    case 'products-collection-ad': {
      // They come as a list or by their ids.
      const products = Object.values(entry.products ?? {});
      // Object.values leaves a list as it is and turns { a: p1, b: p2 } into [p1, p2]; with no
      // products it gives an empty list. The new list stands after the spread, so it replaces the
      // one that came.
      return fit<ProductsInsert>(productsInsertShape, { ...entry, products });
    }
    // A card of another kind passes unchanged; canBeDrawn answers false for it.
    default:
      return entry;
  }
}

export const reelCommentShape: Shape<RavkoByteComment> = {
  comments: '',
  publisherName: '',
  updatedOn: '',
};
