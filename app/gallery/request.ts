import { isLanguageCode, type LanguageCode } from '@/core/strings';

export interface GalleryRequest {
  section: string;
  language: LanguageCode;
}

/**
 * The gallery opens in the browser at `/?gallery`, one section of it at `/?gallery=buttons`, in
 * another language with `&language=te`.
 */
export function readGalleryRequest(): GalleryRequest | undefined {
  if (typeof window === 'undefined' || !window.location?.search) return undefined;
  const query = new URLSearchParams(window.location.search);
  const section = query.get('gallery');
  if (section === null) return undefined;
  const language = query.get('language');
  return { section, language: isLanguageCode(language) ? language : 'en' };
}
