/*
 * Draws one disease as a card with its name, type and shortened description, plus speech and a
 * button where these apply. The card is memoised, so it renders again only when a prop or a
 * selected part of the store changes. Whether a card is speaking is kept in the store under its
 * index, which lets the cards of a strip share one playing state. The text to be spoken is filled
 * in from a template in the farmer's language.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ZUDButton } from '@/components';
import type { SpeechVoice } from '@/core/config/settings';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, deviceDimensions, globalStyles } from '@/core/theme';
import { selectAdditionalSetting } from '@/features/account';
import { Html } from '@/platform/html';

import { updateAudioStatusFlagToStore } from '../actions';
import { fillSpokenText } from '../outcome';
import type { CardData } from '../types';

import { SpokenOutcome } from './SpokenOutcome';

interface DiagnosisCardProps {
  /** Its place among the cards of the screen. */
  currentIndex: number;
  /** The farmer has turned to it. */
  isInFront: boolean;
  cardData: CardData;
  /**
   * Serves only to work out the width: a single card fills the screen, several take nine tenths of
   * it.
   */
  diagnosisDataCount: number;
  audioSettings: SpeechVoice | undefined;
  onKnowMorePress: (card: CardData) => void;
  /** Greets the farmer, for a photo of her own. */
  addUserNameInAudio: boolean;
  /** More is known of the disease. */
  hasDiseaseData?: boolean;
}

const { deviceWidth } = deviceDimensions;

/** With others beside it a card leaves a part of the next one in sight. */
export const getCardWidth = (count: number) => (count === 1 ? deviceWidth : deviceWidth * 0.9);

/**
 * Kept outside the component so that Html is given the same object on each render.
 */
const previewLines = { ol: 3, li: 1 };

/** One disease of a diagnosis, which can be read aloud. */
export const DiagnosisCard = memo(function DiagnosisCard({
  currentIndex,
  isInFront,
  cardData,
  diagnosisDataCount,
  audioSettings,
  onKnowMorePress,
  addUserNameInAudio,
  hasDiseaseData = false,
}: DiagnosisCardProps) {
  // Must come from the same count as the interval of the strip, or the cards drift away from where
  // it snaps. The description gets 40 less, for the padding of 20 on either side: 360 leaves 320.
  const width = getCardWidth(diagnosisDataCount);
  // With the setting off SpokenSummary isn't mounted at all, so its selectors don't run either.
  const isSpoken = useAppSelector(selectAdditionalSetting('enableTextToSpeechConversion'));
  return (
    <View style={[styles.card, { width }]} testID="diagnosisCard">
      <Text style={globalStyles.titleStyle} accessibilityRole="header">
        {cardData.diseaseCauseName}
      </Text>
      <Text style={[globalStyles.defaultText, styles.type]}>{cardData.diseaseCauseType}</Text>
      {isSpoken && (
        <SpokenSummary
          currentIndex={currentIndex}
          isInFront={isInFront}
          cardData={cardData}
          audioSettings={audioSettings}
          addUserNameInAudio={addUserNameInAudio}
        />
      )}
      <View style={styles.description}>
        <Html
          html={cardData.causeDescription}
          textStyle={globalStyles.defaultText}
          contentWidth={width - 40}
          lines={previewLines}
        />
      </View>
      {hasDiseaseData && (
        <ZUDButton
          id="knowmore"
          title={appStrings.knowmore}
          buttonColor={appColors.sfSecondaryColor}
          disableLeafCurve
          onSelect={() => onKnowMorePress(cardData)}
        />
      )}
    </View>
  );
});

/**
 * Ties the speech of one card to the store: it reads the shared playing state and writes it back
 * under its own index.
 */
function SpokenSummary({
  currentIndex,
  isInFront,
  cardData,
  audioSettings,
  addUserNameInAudio,
}: Omit<DiagnosisCardProps, 'diagnosisDataCount' | 'onKnowMorePress' | 'hasDiseaseData'>) {
  const dispatch = useAppDispatch();
  // The store holds a single index, so cards with different indexes can't play together. While
  // index 1 plays, card 0 gets false.
  const playFlag = useAppSelector(
    ({ cropDoctor }) =>
      cropDoctor.currentAudioPlayStatus && cropDoctor.currentAudioPlayIndex === currentIndex,
  );
  // A photo of her own and a shared one have different templates. If the language has no
  // translation, the template handed to fillSpokenText is undefined.
  const text = useAppSelector(({ auth }) => {
    const texts = auth.appSettings.cropDoctorContent?.translations?.[auth.selectedLanguage];
    const template = addUserNameInAudio
      ? texts?.defaultDetectedAudioText
      : texts?.defaultSharedDetectedAudioText;
    return fillSpokenText(template, auth, cardData);
  });
  return (
    <SpokenOutcome
      text={text}
      voice={audioSettings}
      kind="Detected"
      id={cardData.diseaseId}
      playFlag={playFlag}
      setPlayFlag={(value) => dispatch(updateAudioStatusFlagToStore(currentIndex, value))}
      isInFront={isInFront}
    />
  );
}

/**
 * The card's padding of 20 is counted in the contentWidth of the description; the two have to
 * change together.
 */
const styles = StyleSheet.create({
  card: {
    padding: 20,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: appColors.white,
  },
  type: { marginTop: 3, color: appColors.nevada },
  description: { marginTop: 10, marginBottom: 10 },
});
