import { navigate } from '@/core/navigation';
import { getStoreState } from '@/core/state';
import { getWebStoreAddress } from '@/features/advisory';
import { PRODUCTS_FROM, type StoreProduct } from '@/features/shop';

/** Opens one of the two screens of the crop doctor's tab; what lies above the tabs closes. */
export const openCropDoctorTab = (screen: 'CropDoctorResults' | 'PlantDoctorIntro') =>
  navigate('CropDoctorTab', { screen, pop: true });

/** Opens a product that treats a disease. `medium` names the page that leads there. */
export function openTreatmentProduct({ productId, handle }: StoreProduct, medium: string) {
  const auth = getStoreState()?.auth;
  if (auth?.appSettings.additionalSettings?.enableNativeStore) {
    navigate('SingleProductDetail', { productId, from: PRODUCTS_FROM.OTHER });
  } else {
    const redirectUrl = getWebStoreAddress(auth?.vivuDavedBaseUrl, handle, medium);
    navigate('SingleStore', { hasHeader: true, redirectUrl });
  }
}
