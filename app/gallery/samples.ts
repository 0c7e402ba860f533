import { Asset } from 'expo-asset';

/** A picture of the app as the service would name it: by its whole address. */
export function addressOf(picture: number): string {
  const { uri } = Asset.fromModule(picture);
  return typeof window === 'undefined' || !window.location?.href
    ? uri
    : new URL(uri, window.location.href).href;
}
