import { deployment } from '@/core/config/deployment';
import type { StoreProduct } from '@/features/shop';

import type { DiesaseInfo } from './types';

export type TreatmentKind = 'biologicalProducts' | 'chemicalProducts';

/** What the shop's events tell of a product that was pressed below a disease. */
export function productViewRecord(product: StoreProduct, eventFrom: TreatmentKind) {
  const [variant] = Object.values(product.mapVariant);
  return {
    productId: product.productId,
    productName: product.productName,
    productType: product.productType,
    productBrand: product.vendor,
    productHandle: product.handle,
    productPrice: variant?.price ?? 0,
    productVariantId: variant?.id ?? '',
    productVariantTitle: variant?.title ?? '',
    productDeeplinkUrl: product.deepLinkUrl,
    eventFrom,
  };
}

/** The pest guide names a disease itself, the crop doctor through its first cause. */
export function nameOfDisease({ diseasecausename, causeCategories, diseaseCauses }: DiesaseInfo) {
  const [cause] = diseaseCauses ?? [];
  const categories = [causeCategories, cause?.causeCategories].find((list) => list?.length) ?? [];
  return {
    name: diseasecausename || cause?.name || '',
    causes: categories.map(({ type }) => type).join(', '),
  };
}

/** A product's page in the web store. `medium` names the page that leads there. */
export const getWebStoreAddress = (
  storeAddress: string | undefined,
  handle: string,
  medium: string,
): string => {
  const name = encodeURIComponent(handle);
  return `${storeAddress || deployment.storeBaseUrl}products/${name}?utm_source=APP&utm_medium=${medium}&utm_term=${name}`;
};
