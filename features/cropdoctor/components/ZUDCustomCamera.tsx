import { useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { resizeImageHandler, Touchable, ZUDButton, type FileData } from '@/components';
import { recordErrorHandler } from '@/core/errors';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, isNarrowPhone } from '@/core/theme';
import { showToaster } from '@/core/toasts';
import { PhotoTitle } from '@/features/advisory';
import { Camera, type CameraHandle } from '@/platform/camera';
import { images } from '@/src/assets/images';

import { useCameraAccess } from '../hooks/useCameraAccess';
import { usePhotoPosition } from '../hooks/usePhotoPosition';
import type { Degrees } from '../types';

import { CropDoctorInfo } from './CropDoctorInfo';

interface ZUDCustomCameraProps {
  /** The shutter stays closed until it has ended. */
  onImageCapture: (photo: FileData, latitude: Degrees, longitude: Degrees) => unknown;
  onGalleyOpen: (latitude: Degrees, longitude: Degrees) => void;
  goBackHandler: () => void;
  onRecentResultsPress: () => void;
  /** The gallery is being opened. */
  isBusy: boolean;
}

/** The crop doctor's camera. It lives only while its screen is in front. */
export function ZUDCustomCamera({
  onImageCapture,
  onGalleyOpen,
  goBackHandler,
  onRecentResultsPress,
  isBusy,
}: ZUDCustomCameraProps) {
  const { imageCompressFlag = true, imageQuality = 50 } = useAppSelector(
    ({ auth }) => auth.appSettings,
  );
  const camera = useRef<CameraHandle>(null);
  const isTaking = useRef(false);
  const [isCapturing, setIsCapturing] = useState(false);
  const [isHelpShown, setIsHelpShown] = useState(false);
  const { access, cameraAccessCheck } = useCameraAccess();
  const { latitude, longitude } = usePhotoPosition(access);
  const isRefused = access === 'refused';

  const takePicture = async () => {
    if (access !== 'granted' || !camera.current || isTaking.current) return;
    isTaking.current = true;
    setIsCapturing(true);
    try {
      const { uri, width, height } = await camera.current.takePicture({ quality: 1 });
      const smaller =
        imageCompressFlag && (await resizeImageHandler(uri, width, height, imageQuality));
      const photo = {
        fileName: smaller ? smaller.name : (uri.split('/').pop() ?? ''),
        fileType: 'image/jpeg',
        filePath: smaller ? smaller.uri : uri,
      };
      await onImageCapture(photo, latitude, longitude);
    } catch (error) {
      recordErrorHandler(error, 'takePicture');
      const { warningimagecapturepleasereopenapp } = appStrings;
      showToaster(warningimagecapturepleasereopenapp, 'LONG', 'TOP', 'WARNING');
    }
    isTaking.current = false;
    setIsCapturing(false);
  };

  const shutter = isCapturing
    ? images.loading
    : isRefused
      ? images.cameraDisabledButtonIcon
      : images.cameraButtonIcon;

  return (
    <View style={styles.page}>
      {access === 'granted' && (
        <Camera
          ref={camera}
          style={styles.view}
          onError={(error) => recordErrorHandler(error, 'ZUDCustomCamera')}
        />
      )}
      <View style={styles.middle}>
        {isRefused ? (
          <View style={styles.access}>
            <Text style={[globalStyles.defaultText, styles.accessText]}>
              {appStrings.cameraaccessrequired}
            </Text>
            <ZUDButton
              id="accessCamera"
              title={appStrings.allowaccess}
              buttonColor={appColors.sfSecondaryColor}
              onSelect={() => void cameraAccessCheck()}
            />
          </View>
        ) : (
          <Image
            source={images.cameraPointerIcon}
            resizeMode="contain"
            style={styles.pointer}
            accessible={false}
          />
        )}
      </View>
      <PhotoTitle title={appStrings.takepic} onBack={goBackHandler} room={60} />
      <Touchable
        testID="help"
        accessibilityLabel={appStrings.moveCloserToDamaged}
        onPress={() => setIsHelpShown(true)}
        style={styles.help}
      >
        <Image source={images.helpIcon} resizeMode="contain" style={styles.icon} />
      </Touchable>

      <View style={[styles.bar, (isCapturing || isBusy) && styles.untouchable]}>
        <BarButton
          id="recentPosts"
          label={appStrings.cropdoctorresults}
          picture={images.recentPostsIcon}
          onPress={onRecentResultsPress}
        />
        <BarButton
          id="camera"
          label={appStrings.camera}
          picture={shutter}
          side={isNarrowPhone ? 60 : 70}
          isDisabled={isRefused}
          onPress={() => void takePicture()}
        />
        <BarButton
          id="gallery"
          label={appStrings.gallery}
          picture={images.galleryIcon}
          onPress={() => onGalleyOpen(latitude, longitude)}
        />
      </View>
      <CropDoctorInfo isVisible={isHelpShown} isVisibleHander={() => setIsHelpShown(false)} />
    </View>
  );
}

interface BarButtonProps {
  id: string;
  label: string;
  picture: number;
  side?: number;
  isDisabled?: boolean;
  onPress: () => void;
}

const BarButton = ({ id, label, picture, side = 32, isDisabled, onPress }: BarButtonProps) => (
  <Touchable
    testID={id}
    accessibilityLabel={label}
    disabled={isDisabled}
    accessibilityState={{ disabled: isDisabled }}
    onPress={onPress}
    style={styles.column}
  >
    <Image source={picture} resizeMode="contain" style={{ width: side, height: side }} />
  </Touchable>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.black },
  view: { position: 'absolute', inset: 0, overflow: 'hidden' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  pointer: { width: isNarrowPhone ? 220 : 240, height: isNarrowPhone ? 278 : 303 },
  access: { gap: 15, padding: 20, alignItems: 'center' },
  accessText: { color: appColors.white, textAlign: 'center' },
  help: {
    position: 'absolute',
    top: 6,
    right: 8,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: 'rgba(255,255,255,0.6)',
  },
  icon: { width: 26, height: 26 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 96,
    paddingVertical: 12,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  untouchable: { pointerEvents: 'none' },
  column: { flex: 1, minHeight: 60, alignItems: 'center', justifyContent: 'center' },
});
