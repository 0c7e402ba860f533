/*
 * Shows a diagnosis that was shared, read by the id in the route and read again when the language
 * changes. The diseases already come in the form of cards, so they go to the same card list as a
 * fresh diagnosis without being converted. Opening a card leads to `ImageDiseaseInfo` without the
 * share button, and its text is spoken without the user's name. If no card is left, a notice takes
 * the place of the list.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { useRead, Whoops, ZUDImage, ZUDScreen } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, deviceDimensions, globalStyles } from '@/core/theme';
import { PhotoTitle } from '@/features/advisory';

import { getCropDoctorResultByCropDocIdApi } from '../actions';
import { DiagnosedDiseases } from '../components/DiagnosedDiseases';
import { DiseaseRead } from '../components/DiseaseRead';

/** A diagnosis that another farmer has shared. */
export default function SharedCropDocResult({
  navigation,
  route,
}: ScreenProps<'SharedCropDocResult'>) {
  const { cropDoctorId } = route.params;
  const language = useLanguage();
  // The request is called directly and not dispatched, and its answer is held by this read. The
  // farmer's own diagnosis in the store therefore stays as it was.
  const result = useRead([cropDoctorId, language], async (signal) => {
    const { uploadedImage, diseaseDetails } = await getCropDoctorResultByCropDocIdApi(
      cropDoctorId,
      undefined,
      true,
      signal,
    );
    // Cards without a disease id are dropped, because the page behind a card is read by that id.
    // Of three entries with one lacking an id, two are shown; if none has one, the list is empty
    // and the notice appears.
    return { uploadedImage, cards: diseaseDetails.filter(({ diseaseId }) => diseaseId) };
  });

  return (
    <ZUDScreen errorTitle={appStrings.errorboundarycropdocsharedresult}>
      <DiseaseRead read={result} onBack={navigation.goBack}>
        {({ uploadedImage, cards }) => (
          <View style={styles.page}>
            <ZUDImage imageUrl={uploadedImage} resizeMode="cover" imageStyle={styles.photo} />
            <PhotoTitle title={appStrings.cropdoctor} onBack={navigation.goBack} />
            <ScrollView key={cropDoctorId}>
              {cards.length ? (
                <>
                  <Text
                    style={[globalStyles.titleStyle, styles.heading]}
                    accessibilityRole="header"
                  >
                    {appStrings.sharedcropdiagnosisaffecteddiseases}
                  </Text>
                  <DiagnosedDiseases
                    cards={cards}
                    addUserNameInAudio={false}
                    onKnowMorePress={({ diseaseId }, known) =>
                      navigation.navigate('ImageDiseaseInfo', {
                        diseaseId,
                        cropDoctorId,
                        uploadedImageUrl: uploadedImage,
                        showIcons: false,
                        ...known,
                      })
                    }
                  />
                </>
              ) : (
                <Whoops title={appStrings.noresultsfound} />
              )}
            </ScrollView>
          </View>
        )}
      </DiseaseRead>
    </ZUDScreen>
  );
}

/**
 * The photo grows on wide screens: a width of 641 gives a height of 280, while 640 itself still
 * gives 240. The width is read once, when the module loads, so turning the device doesn't change
 * the height.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.white },
  photo: { width: '100%', height: deviceDimensions.deviceWidth > 640 ? 280 : 240 },
  heading: { paddingTop: 15, paddingHorizontal: 20, color: appColors.sfPrimaryColor },
});
