import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface TakenPicture {
  uri: string;
  width: number;
  height: number;
}

export interface CameraHandle {
  /** `quality` from 0 to 1. Rejects when the view isn't ready or the picture failed. */
  takePicture(options: { quality: number }): Promise<TakenPicture>;
}

/**
 * Live view of the back camera: flash off, pinch to zoom, no sound. The camera permission must
 * have been granted before it is drawn. Children lie over the picture.
 */
export interface CameraProps {
  ref?: Ref<CameraHandle>;
  style?: StyleProp<ViewStyle>;
  onReady?: () => void;
  onError?: (error: Error) => void;
  children?: ReactNode;
}
