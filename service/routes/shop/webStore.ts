/*
 * Renders the web store as HTML: a home page, collections, products, articles and a bare titled
 * page for other paths. `showPage` takes the path apart, sets a leading language aside and picks
 * the builder. The builders wrap their sections with `document` and return text, which `showPage`
 * sends.
 */
import type { StoreProduct } from '@/features/shop/types';

import { refusal, type Call, type Route } from '../../frame';
import { isLanguage } from '../../languages';
import { catalogue, productsIn } from '../../state/catalogue';
import { blogsIn } from '../../state/news';
import { document, escape, picture, rupees } from '../checkout/pages';

/**
 * `path` comes without a leading slash and may carry a query, as the link to market prices does.
 */
const link = (path: string, text: string) =>
  `<p><a href="/store/${escape(path)}">${escape(text)}</a></p>`;

/**
 * Shows the price of the first variant, or 0 when there is none; a missing picture is passed on as
 * an empty string.
 */
const toRow = ({ handle, productName, productImages, mapVariant }: StoreProduct, origin: string) =>
  `<div class="row item">${picture(productImages?.[0] ?? '', origin)}<a href="/store/products/${escape(handle)}">${escape(productName)}</a><span>${rupees(Object.values(mapVariant ?? {})[0]?.price ?? 0)}</span></div>`;

/**
 * With no products the page still has its title and heading.
 */
const list = (title: string, products: readonly StoreProduct[], origin: string) =>
  document(
    title,
    `<section><h2>${escape(title)}</h2>${products.map((product) => toRow(product, origin)).join('')}</section>`,
  );

function productPage(handle: string, origin: string) {
  const product = catalogue.find((other) => other.handle === handle);
  if (!product) throw refusal(404, 'The store has no such product');
  // One row for each variant; a product without variants gets no rows.
  const sizes = Object.values(product.mapVariant ?? {}).map(
    ({ title, price }) =>
      `<div class="row"><span>${escape(title)}</span><span>${rupees(price)}</span></div>`,
  );
  return document(
    product.productName,
    `<section>${picture(product.productImages?.[0] ?? '', origin)}<h2>${escape(product.productName)}</h2>
<p class="grey">${escape(product.vendor)}</p>${sizes.join('')}</section>
<section>${product.productDescription}</section>`,
  );
}

function articlePage(handle: string, language: string, origin: string) {
  // Searches only the articles of the path's language, so a handle found in one language may give
  // 404 in another.
  const article = blogsIn(language, origin).find(({ node }) => node.handle === handle);
  if (!article) throw refusal(404, 'The store has no such article');
  const { title, image, content } = article.node;
  return document(
    title,
    `<section><h2>${escape(title)}</h2>${image ? `<img alt="" src="${escape(image.src)}" style="width:100%;max-height:240px;object-fit:contain">` : ''}<p>${escape(content)}</p></section>`,
  );
}

/** Links on these pages lead on in the store, one of them into the app. */
const homePage = (origin: string) =>
  document(
    'Web store',
    `<section><h2>Collections</h2>
${link('collections/seeds', 'Seeds')}${link('collections/fertilizers', 'Fertilizers')}${link('collections/agri-implements', 'Farm Machinery')}</section>
<section><h2>In the app</h2>${link('pages/prices?deepLinkParam=mandiprices-1', 'Market prices')}</section>
<section><h2>New in the store</h2>${catalogue
      .slice(0, 8)
      .map((product) => toRow(product, origin))
      .join('')}</section>`,
  );

/** The pages of the web store, as far as the app opens them. */
function showPage({ context, origin }: Call) {
  // `/store/hi/blogs/news/drip` splits into an empty text, `store`, `hi`, `blogs`, `news` and
  // `drip`, and the first two are skipped. Decoding comes first, so an encoded slash separates
  // parts as well.
  const [, , ...path] = decodeURIComponent(context.req.path).split('/');
  // `shift` takes the language off the path, so the kind stands first with or without it.
  // Otherwise the path stays whole and English applies.
  const language = isLanguage(path[0]) ? path.shift()! : 'en';
  const [kind = '', name = ''] = path;
  // The collection's handle serves as the page's title too.
  if (kind === 'collections') return context.html(list(name, productsIn([name]), origin));
  if (kind === 'products') return context.html(productPage(name, origin));
  // The article is the third part, after the blog's name. A path that ends at the blog's name
  // falls through to the bare page.
  if (kind === 'blogs' && path[2]) return context.html(articlePage(path[2], language, origin));
  if (!kind) return context.html(homePage(origin));
  // For `pages/loans` this shows just the heading `loans`; with no second part, the kind is the
  // heading.
  return context.html(
    document(name || kind, `<section><h2>${escape(name || kind)}</h2></section>`),
  );
}

/**
 * Two patterns, one for the store's root and one for everything below it, share the same handler
 * and are open without access.
 */
export const webStoreRoutes: Route[] = ['store', 'store/*'].map((path) => ({
  method: 'GET',
  path,
  access: 'none',
  reply: showPage,
}));
