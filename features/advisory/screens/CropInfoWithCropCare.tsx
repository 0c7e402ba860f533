/*
 * Draws the shared CropInfo view with its crop care side switched on.
 */
import type { ScreenProps } from '@/core/navigation';

import { CropInfo } from '../components/CropInfo';

export default function CropInfoWithCropCare(props: ScreenProps<'CropInfoWithCropCare'>) {
  return <CropInfo {...props} hasCropCare />;
}
