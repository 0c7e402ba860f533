/*
 * Lays out one disease as a photo area that stays put above a scrolling column of sections, with
 * an image viewer for the photos. Speech, products and navigation come from the page through
 * props; the state held here is whether the viewer is open. Sections that can be read aloud get
 * their audio props from `spoken`, so one `speech` object serves them all. Opening or closing the
 * viewer and pressing a product both stop the speech first.
 */
import { useMemo, useState, type ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { getMediaAddress, IconButton, ZUDImageViewer, ZUDStatusBar } from '@/components';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, deviceDimensions, globalStyles } from '@/core/theme';
import { onScrollViewHandler } from '@/core/utils';
import type { StoreProduct } from '@/features/shop';
import { Html } from '@/platform/html';
import { images } from '@/src/assets/images';

import type { DiseaseProducts } from '../hooks/useDiseaseProducts';
import type { SpeakingSection, SpokenContext } from '../hooks/useSpeakingSection';
import { nameOfDisease } from '../treatment';
import type { DiesaseInfo } from '../types';

import { DiseaseReasons } from './DiseaseReasons';
import { PestImageCarousel } from './PestImageCarousel';
import { PreventiveMeasures } from './PreventiveMeasures';
import { SymptomsTile } from './SymptomsTile';
import { TreatNow } from './TreatNow';

interface DiseaseViewProps {
  disease: DiesaseInfo;
  /** From `useSpeakingSection` of the page. */
  speech: SpeakingSection;
  /** From `useDiseaseProducts` of this disease. */
  products: DiseaseProducts;
  /** Opens a product; the page has fallen silent. */
  onProductClick: (product: StoreProduct) => void;
  onBack: () => void;
  /** Lies over the photos. */
  overPhotos?: ReactNode;
  /**
   * Slots for extra content: this one between the causes line and the symptoms, the next between
   * the symptoms and the treatment. Left out, they draw nothing.
   */
  belowName?: ReactNode;
  belowSymptoms?: ReactNode;
}

/** Everything about one pest or disease: the body of every disease page. */
export function DiseaseView({
  disease,
  speech,
  products,
  onProductClick,
  onBack,
  overPhotos,
  belowName,
  belowSymptoms,
}: DiseaseViewProps) {
  const settings = useAppSelector(({ auth }) => auth.appSettings);
  const language = useAppSelector(({ auth }) => auth.selectedLanguage);
  const [modalVisibleFlag, setModalVisibleFlag] = useState(false);
  const photos = disease.imageUrls;
  // The viewer wants full addresses, while the carousel takes the bare paths. The list is rebuilt
  // when the photos or the settings change; other renders, such as those for a change in speech,
  // hand the viewer the same array.
  const imagesArray = useMemo(
    () => photos.map((path) => ({ url: getMediaAddress(path, settings) })),
    [photos, settings],
  );
  // These `causes` are the short line below the name; the long text about causes is
  // `disease.causeDescription`, shown further down by `DiseaseReasons`.
  const { name, causes } = nameOfDisease(disease);

  // Serves both directions: a photo press calls it with true, and the viewer calls it through
  // `setModalVisibleFlag`. Handing the viewer the bare state setter instead would let speech run
  // on when it closes.
  const toggleModalVisibleHandler = (visible: boolean) => {
    speech.stopSpeaking();
    setModalVisibleFlag(visible);
  };
  // Builds the audio props of one section. With `speech.speaking` at 'symptoms', the symptoms get
  // `isPlaying` true, and the preventive measures and causes get false. `audioFormat` is undefined
  // when the settings hold no audio content or none for the chosen language.
  const spoken = (context: SpokenContext) => ({
    audioFormat: settings.audioLanguageContent?.translations?.[language],
    isPlaying: speech.speaking === context,
    setIsPlaying: speech.setAudioPlaying,
    toogleAudioPlay: speech.audioPlayHandler,
  });

  // The carousel is keyed by the disease like the scroll view, so another disease gets a fresh
  // strip of pages instead of the page last looked at. `PhotoTitle` and `overPhotos` come after
  // the picture because later siblings are drawn on top of earlier ones.
  return (
    <View style={styles.page}>
      <ZUDStatusBar barStyle="light-content" backgroundColor={appColors.sfPrimaryColor} />
      <View style={styles.photos}>
        {photos.length ? (
          <PestImageCarousel
            key={disease.id}
            postedImages={photos}
            onImagePress={() => toggleModalVisibleHandler(true)}
          />
        ) : (
          <Image
            source={images.noImgFound}
            resizeMode="cover"
            style={styles.noPhoto}
            accessible={false}
          />
        )}
        <PhotoTitle title={appStrings.diseasedata} onBack={onBack} />
        {overPhotos}
      </View>
      <ScrollView
        // Another disease begins at the top, and silent.
        key={disease.id}
        showsVerticalScrollIndicator={false}
        onScroll={onScrollViewHandler}
        scrollEventThrottle={250}
        contentContainerStyle={styles.content}
      >
        <Text style={globalStyles.titleStyle} accessibilityRole="header">
          {name}
        </Text>
        <Text style={[globalStyles.defaultText, styles.causes]}>{causes}</Text>
        {belowName}
        <SymptomsTile symptomsData={disease.symptoms} {...spoken('symptoms')} />
        {belowSymptoms}
        <TreatNow
          diesaseInfo={disease}
          {...products}
          onProductClick={(product) => {
            // Has to come before the callback, whose contract says that the page is already
            // silent.
            speech.stopSpeaking();
            onProductClick(product);
          }}
        />
        <PreventiveMeasures
          preventiveMeasures={disease.priventiveMeasures}
          {...spoken('preventiveMeasures')}
        />
        <DiseaseReasons causeDescription={disease.causeDescription} {...spoken('diseaseCauses')} />
        <TreatmentDisclaimer />
      </ScrollView>
      <ZUDImageViewer
        imagesArray={imagesArray}
        modalVisibleFlag={modalVisibleFlag}
        setModalVisibleFlag={toggleModalVisibleHandler}
      />
    </View>
  );
}

/** Back arrow and title of a page without a header, over its picture. */
export function PhotoTitle({
  title,
  onBack,
  room = 0,
}: {
  title: string;
  onBack: () => void;
  /** Stays free at the right. */
  room?: number;
}) {
  // The 12 is the `left` offset of 6 plus as much at the right edge. On a screen 360 wide with a
  // `room` of 48 the bar gets at most 300, and a longer title shrinks to fit because of
  // `flexShrink`.
  return (
    <View style={[styles.title, { maxWidth: deviceDimensions.deviceWidth - 12 - room }]}>
      <IconButton
        icon={{ name: 'arrow-back' }}
        label={appStrings.back}
        color={appColors.white}
        onPress={onBack}
      />
      <Text style={[globalStyles.titleStyle, styles.titleText]}>{title}</Text>
    </View>
  );
}

/** That the farmer decides for herself what she uses. */
export function TreatmentDisclaimer() {
  // Selects the finished text and not the settings around it, so the component renders again only
  // when that text differs. A missing link on the way gives undefined.
  const text = useAppSelector(
    ({ auth }) =>
      auth.appSettings.cropDoctorContent?.translations?.[auth.selectedLanguage]
        ?.customVisioinDetectionText,
  );
  // Missing content, a missing translation and an empty text all end here, so no bare box is left
  // on the page. The hook above has to run first, since hooks may not follow a conditional return.
  if (!text) return null;
  return (
    <View style={styles.disclaimer}>
      <Html html={text} textStyle={globalStyles.defaultText} />
    </View>
  );
}

/**
 * The height of 240 stands three times: in `photos`, in `noPhoto` and as `height` in
 * `PestImageCarousel`. They have to change together, or the pictures no longer fill the area.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.white },
  photos: { height: 240, backgroundColor: appColors.bodyColor },
  noPhoto: { width: deviceDimensions.deviceWidth, height: 240 },
  title: {
    position: 'absolute',
    top: 6,
    left: 6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingRight: 14,
    borderRadius: 22,
    backgroundColor: 'rgba(0,0,0,0.35)',
  },
  titleText: {
    flexShrink: 1,
    color: appColors.white,
    textShadowColor: appColors.black,
    textShadowRadius: 6,
    textShadowOffset: { width: 0, height: 1 },
  },
  content: { padding: 15, paddingBottom: 30 },
  causes: { marginTop: 3, color: appColors.nevada },
  disclaimer: {
    marginTop: 20,
    padding: 12,
    borderRadius: 8,
    backgroundColor: appColors.whiteSmoke,
  },
});
