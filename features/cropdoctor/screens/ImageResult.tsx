/*
 * Shows what came of the photo just sent, reading the diagnosis and the photo from the store and
 * not from the route. A running upload is shown first, then a spinner while there is no diagnosis,
 * then one of three outcomes: disease cards, a choice of crops, or a notice that nothing was
 * found. Choosing a crop sends the same photo again, and the new answer arrives through the store
 * on this same page.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { ZUDActivityIndicator, ZUDImage, ZUDScreen, type CatalogueCrop } from '@/components';
import { logUserEvent } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { PhotoTitle } from '@/features/advisory';
import { files } from '@/platform/files';

import { CropChoice } from '../components/CropChoice';
import { DiagnosedDiseases, type KnownDisease } from '../components/DiagnosedDiseases';
import { NothingFound } from '../components/NothingFound';
import { ShareResult } from '../components/OverPhotos';
import { UploadProgress } from '../components/UploadProgress';
import { usePhotoUpload } from '../hooks/usePhotoUpload';
import { openCropDoctorTab } from '../openings';
import { readOutcome } from '../outcome';
import type { CardData } from '../types';

/** What the crop doctor says of the photo that the farmer has just sent. */
export default function ImageResult({ navigation, route }: ScreenProps<'ImageResult'>) {
  const diagnosis = useAppSelector(({ cropDoctor }) => cropDoctor.diagnoseCropData);
  const photo = useAppSelector(({ cropDoctor }) => cropDoctor.uploadedImageData);
  const { upload, uploadCropImageHandler } = usePhotoUpload();

  const renderOutcome = () => {
    // Checked before the diagnosis, because during a second sending the store may still hold the
    // earlier answer, which would otherwise stay on show.
    if (upload) return <UploadProgress {...upload} />;
    if (!diagnosis) return <ZUDActivityIndicator iconSize="large" />;

    const { cropDoctorId, imageUrl } = diagnosis;
    const outcome = readOutcome(diagnosis);
    // The photo in the store comes first; the path from the route serves only when the store holds
    // none. The result is also the fallback picture when the diagnosis has no `imageUrl`.
    const filePath = files.addressOf(photo?.fileData.filePath ?? route.params.cropDoctorImagePath);

    const knowMoreHandler = (card: CardData, known: KnownDisease) => {
      logUserEvent('cd_result_know_more', cropDoctorId, card.diseaseCauseName);
      // What the card already knows of the disease is spread in last, so `ImageDiseaseInfo` can
      // show it without reading it again.
      navigation.navigate('ImageDiseaseInfo', {
        diseaseId: card.diseaseId,
        cropDoctorId,
        uploadedImageUrl: imageUrl || filePath,
        showIcons: true,
        ...known,
      });
    };
    const onCropSelection = ({ id }: CatalogueCrop) => {
      // Without the stored photo there is nothing to send again, so the choice has no effect.
      if (!photo) return;
      const { fileData, latitude, longitude } = photo;
      // The chosen crop and the id of the present diagnosis go with the same photo and position.
      // No callback is passed for opening a result, since this page is already the one that shows
      // it.
      void uploadCropImageHandler(async () => [
        fileData,
        latitude,
        longitude,
        id,
        cropDoctorId,
        'cropSelection',
      ]);
    };

    // Each kind of `Outcome` returns from here; a kind added later needs its own case, or the page
    // would stay blank.
    switch (outcome.kind) {
      case 'nothing':
        return (
          <NothingFound diagnosis={diagnosis} filePath={filePath} onBack={navigation.goBack} />
        );
      case 'cropChoice':
        return <CropChoice suggestedCrops={outcome.crops} onCropSelection={onCropSelection} />;
      case 'diseases':
        // The key makes a new diagnosis start with a fresh scroll view at the top, with no state
        // left over from the cards before it.
        return (
          <ScrollView showsVerticalScrollIndicator={false} key={cropDoctorId}>
            <ZUDImage
              imageUrl={imageUrl || filePath}
              resizeMode="cover"
              imageStyle={styles.photo}
            />
            <PhotoTitle
              title={appStrings.diseasedata}
              onBack={() => openCropDoctorTab('CropDoctorResults')}
            />
            <ShareResult cropDocId={cropDoctorId} />
            <View style={styles.white}>
              <DiagnosedDiseases
                cards={outcome.cards}
                addUserNameInAudio
                onKnowMorePress={knowMoreHandler}
              />
            </View>
          </ScrollView>
        );
    }
  };

  return (
    <ZUDScreen errorTitle={appStrings.errorboundarycropdocpestinfo}>{renderOutcome()}</ZUDScreen>
  );
}

const styles = StyleSheet.create({
  photo: { width: '100%', height: 240 },
  white: { flexGrow: 1, backgroundColor: 'white' },
});
