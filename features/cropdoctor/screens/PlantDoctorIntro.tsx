/*
 * Offers the camera and the gallery and sends the chosen photo for diagnosis. Both ways hand
 * `usePhotoUpload` a function that yields the photo with its position and source, and a callback
 * that opens `ImageResult` with the photo's path. While an upload runs, its progress takes the
 * place of the camera. Tips lie over the camera until the farmer asks not to see them again.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { openGalleryToSelectImageHandler, ZUDScreen, type FileData } from '@/components';
import { logUserEvent } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';
import { updateCropDoctorSliderFlagToStore } from '@/features/account';

import { CropDoctorInfo } from '../components/CropDoctorInfo';
import { UploadProgress } from '../components/UploadProgress';
import { ZUDCustomCamera } from '../components/ZUDCustomCamera';
import { usePhotoUpload } from '../hooks/usePhotoUpload';
import { openCropDoctorTab } from '../openings';
import type { Degrees } from '../types';

/** A photo of the damaged plant is taken, or picked, and sent for its diagnosis. */
export default function PlantDoctorIntro({ navigation }: ScreenProps<'PlantDoctorIntro'>) {
  const dispatch = useAppDispatch();
  // The camera is mounted only while this screen has the focus; a dark area stands in for it
  // otherwise, so it doesn't keep running behind another page.
  const isFocused = useIsFocused();
  const areTipsKnown = useAppSelector(({ auth }) => auth.hideCropDoctorSliderFlag);
  // The defaults hold only where a setting is undefined: a quality of 0 or a flag of false from
  // the settings is kept.
  const { imageCompressFlag = true, imageQuality = 50 } = useAppSelector(
    ({ auth }) => auth.appSettings,
  );
  const { upload, isBusy, uploadCropImageHandler } = usePhotoUpload();

  const openResult = (filePath: string) =>
    navigation.navigate('ImageResult', { cropDoctorImagePath: filePath });
  const cameraHandler = (photo: FileData, latitude: Degrees, longitude: Degrees) => {
    logUserEvent('cd_camera', null, 'camera', 'capture');
    // The photo already exists here, so the function merely wraps it; it is asynchronous to match
    // the gallery, which has to wait for the farmer's choice.
    void uploadCropImageHandler(
      async () => [photo, latitude, longitude, '', '', 'camera'],
      openResult,
    );
  };
  const galleryHandler = (latitude: Degrees, longitude: Degrees) =>
    void uploadCropImageHandler(async () => {
      // Logged before the picker opens, so the event counts openings of the gallery and not photos
      // that were picked.
      logUserEvent('cd_gallery', null, 'gallery', 'picker');
      const photo = await openGalleryToSelectImageHandler(imageCompressFlag, imageQuality);
      // Without a picked photo the empty result is passed on in place of the list, so the upload
      // hook has to accept that as nothing to send.
      return photo && [photo, latitude, longitude, '', '', 'gallery'];
    }, openResult);
  const recentResultsHandler = () => {
    logUserEvent('cd_recent_posts', null, 'recentPosts');
    openCropDoctorTab('CropDoctorResults');
  };
  // Writes to the store, so the wish outlasts this screen; `areTipsKnown` is read from there.
  const doNotShowAgainHandler = () => void dispatch(updateCropDoctorSliderFlagToStore(true));

  return (
    <ZUDScreen errorTitle={appStrings.errorboundarycropdocintocamera}>
      {upload && <UploadProgress {...upload} />}
      {!upload && !isFocused && <View style={styles.dark} />}
      {!upload && isFocused && (
        <>
          <ZUDCustomCamera
            onImageCapture={cameraHandler}
            onGalleyOpen={galleryHandler}
            isBusy={isBusy}
            goBackHandler={navigation.goBack}
            onRecentResultsPress={recentResultsHandler}
          />
          <CropDoctorInfo isVisible={!areTipsKnown} isVisibleHander={doNotShowAgainHandler} />
        </>
      )}
    </ZUDScreen>
  );
}

const styles = StyleSheet.create({ dark: { flex: 1, backgroundColor: appColors.black } });
