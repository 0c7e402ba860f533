/*
 * Serves news, videos, tips and blog articles, mostly in the caller's language. News, videos and
 * tips are cut by page number through takePage, while blogs move on from a cursor. The two routes
 * for a single record share found, which turns a miss into a 404.
 */
import { refusal, type Route } from '../../frame';
import { takePage } from '../../paging';
import { blogsIn, findNews, newsIn, tipsIn, tivoranLanguages, videosIn } from '../../state/news';

const found = <Item>(item: Item | undefined): Item => {
  if (!item) throw refusal(404, 'There is no such record');
  return item;
};

/**
 * The given part is spread last, so a route can replace the GET method and the version 2.0. Only
 * reply has no default, and the type demands it.
 */
const route = (name: string, rest: Partial<Route> & Pick<Route, 'reply'>): Route => ({
  method: 'GET',
  path: `crop/api/ombrel/${name}`,
  version: '2.0',
  ...rest,
});
const paged = { requires: { query: ['pageNum', 'pageSize'] } };
const byId = { requires: { query: ['id'] } };

export const newsRoutes: Route[] = [
  route('get-news', {
    ...paged,
    // The list goes out without fullDescription, which get-news-by-id doesn't strip.
    reply: ({ language, query }) =>
      takePage(
        newsIn(language).map(({ fullDescription: _, ...article }) => article),
        query,
      ),
  }),
  route('get-news-by-id', { ...byId, reply: ({ query }) => found(findNews(query.id!)) }),
  route('get-videos', {
    ...paged,
    // The language in the query is not required, so it may be undefined here.
    reply: ({ language, query }) => takePage(videosIn(language, query.language), query),
  }),
  route('get-tips', {
    ...paged,
    reply: ({ language, query }) => takePage(tipsIn(language, query.language), query),
  }),
  route('get-tips-by-id', {
    ...byId,
    reply: ({ query }) => found(tipsIn('en').find(({ id }) => id === query.id)),
  }),
  route('get-blogs', {
    requires: { query: ['pageNum', 'pageSize', 'cursor'] },
    reply: ({ language, origin, query }) => {
      const all = blogsIn(language, origin);
      // A missing or unknown cursor gives -1, so start is 0 and the first articles go out. A
      // cursor found at index 4 with a pageSize of 5 gives start 5, hence the articles 5 to 9.
      const start = all.findIndex(({ cursor }) => cursor === query.cursor) + 1;
      return { articles: all.slice(start, start + Number(query.pageSize)) };
    },
  }),
  route('get-languages', { reply: () => tivoranLanguages }),
  route('get-latest-news', {
    version: '2.1',
    // Slicing keeps the reply a list, which is simply empty when there is no news.
    reply: ({ language }) => newsIn(language).slice(0, 1),
  }),
  route('get-latest-video', {
    version: '2.1',
    reply: ({ language }) => videosIn(language).slice(0, 1),
  }),
  route('update-views-count', {
    method: 'PUT',
    requires: { body: ['id', 'viewType'] },
    reply: () => ({}),
  }),
  route('update-blogs', {
    method: 'PUT',
    requires: { body: ['cursorId', 'title', 'handle'] },
    reply: () => ({}),
  }),
];
