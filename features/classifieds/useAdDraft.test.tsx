/*
 * Follows one draft through `useAdDraft`: a photo is picked, the form is left during its upload
 * and opened again, the upload ends, the photo is removed and the draft is forgotten. The
 * classifieds reducer is the real one, while file access and `fetch` are replaced. The steps build
 * on each other, so their order matters.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { setStoreAccess, type StoreAccess } from '@/core/state';

import { ravkoBazaarReducer } from './reducer';
import { useAdDraft } from './useAdDraft';

jest.mock('@/platform/files', () => ({
  files: {
    documentDirectory: 'file://own',
    copyFile: async () => undefined,
    findFile: async (path: string) => path,
    deleteFile: async () => undefined,
  },
}));

const stored = { mediaUrl: 'ads/1.jpg', mediaType: 'image' };

test('a form left during an upload and opened again gets the photo and keeps what is typed there', async () => {
  const store = configureStore({
    reducer: { auth: () => ({ userId: 'u1' }), ravkoBazaar: ravkoBazaarReducer },
  });
  setStoreAccess(store as unknown as StoreAccess);
  let answer: (reply: Response) => void = () => undefined;
  // The request stays open until the test calls `answer`, which lets it leave and reopen the form
  // in mid-upload. Each further call to `fetch` would replace `answer`.
  const fetch = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(() => new Promise((resolve) => (answer = resolve)));
  // Every opening uses the same form name, which is how the second one finds the draft of the
  // first.
  const open = () =>
    renderHook(() => useAdDraft('new tractor', null), {
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={store}>{children}</Provider>
      ),
    });

  const left = open();
  const photo = { fileName: '1.jpg', fileType: 'image/jpeg', filePath: 'file://camera/1.jpg' };
  // `addFile` resolves once the photo is waiting and its upload has begun; it doesn't wait for the
  // upload to end.
  await act(() => left.result.current.addFile(photo));
  left.unmount();

  const { result } = open();
  act(() => result.current.change((held) => ({ ...held, title: 'Tractor' })));
  // Sent again meanwhile, the photo goes up once.
  const uploads = result.current.finishUploads();
  // `finishUploads` joins the upload already running, because `runOnce` is keyed by the file's
  // path. One reply therefore settles both.
  await act(async () => answer(new Response(JSON.stringify({ data: [stored] }))));
  expect(await uploads).toMatchObject({ media: [stored] });
  expect(fetch).toHaveBeenCalledTimes(1);
  expect(result.current.draft).toMatchObject({
    title: 'Tractor',
    media: [stored],
    waitingFiles: [],
  });

  // The ad may be posted before the photo's deletion has its answer.
  act(() => result.current.removeMedia(stored.mediaUrl));
  expect(await result.current.finishUploads()).toMatchObject({ media: [] });

  act(() => result.current.forget());
  // Drawn while the form closes, it is gone for the next one.
  expect(result.current.draft.title).toBe('Tractor');
  // A third opening starts from `startDraft(null)` again, with an empty title and no media.
  expect(open().result.current.draft).toMatchObject({ title: '', media: [] });
});
