/*
 * Draws the same CropInfo view as its sister screen, with crop care switched off.
 */
import type { ScreenProps } from '@/core/navigation';

import { CropInfo } from '../components/CropInfo';

export default function CropInfoWithoutCropCare(props: ScreenProps<'CropInfoWithoutCropCare'>) {
  return <CropInfo {...props} hasCropCare={false} />;
}
