export interface PickedMedia {
  /** Address of the file; its last segment is the file's name. */
  path: string;
  width: number;
  height: number;
  mime: string;
  /** Bytes. */
  size: number;
  /** Milliseconds; 0 for a photo. */
  duration: number;
}

export interface PickOptions {
  mediaType: 'photo' | 'video';
  /** Lets the user crop the photo before it is handed over. Videos are never cropped. */
  cropping?: boolean;
  /** 0 to 1; 1 keeps the photo as it is. */
  compressImageQuality?: number;
  /** What the photo is for, to ask `takeLostPhoto` for it. */
  place?: string;
}

/**
 * Both calls reject when the user closes the picker without a choice, when the permission is
 * refused, and when the phone has no camera: the caller shows one message for all three.
 */
export interface MediaPicker {
  openCamera(options: PickOptions): Promise<PickedMedia>;
  openPicker(options: PickOptions): Promise<PickedMedia>;
  /**
   * Android may end the app while the camera is in front. The next start finds here the photo that was
   * taken for this place, once: its address, or undefined.
   */
  takeLostPhoto(place: string): Promise<string | undefined>;
}
