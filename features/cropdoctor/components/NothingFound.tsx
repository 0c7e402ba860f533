/*
 * Tells the farmer that the photo gave no result and offers three ways on: a new picture, a call
 * to support, or a post to the experts. Each way logs its event with the id of the diagnosis
 * before it leads on. If speech is switched on, the explanation can also be heard, with its
 * playing state kept here and not in the store as for the diagnosis cards. Starting a call
 * remounts that part, which ends its playing state.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Icon, IconButton, SelectionTile, ZUDImage } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { useNavigate } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { callSupport } from '@/core/utils';
import { selectAdditionalSetting } from '@/features/account';

import { removeDiagnosisDataInStore } from '../actions';
import { openCropDoctorTab } from '../openings';
import { fillSpokenText } from '../outcome';
import type { DiagnoseCropData } from '../types';

import { IconTextButton } from './IconTextButton';
import { SpokenOutcome } from './SpokenOutcome';

interface NothingFoundProps {
  diagnosis: DiagnoseCropData;
  /** The photo, where the service has kept none. */
  filePath: string;
  onBack: () => void;
}

/** The photo could not be read: the farmer is told so and shown who can help. */
export function NothingFound({ diagnosis, filePath, onBack }: NothingFoundProps) {
  const navigate = useNavigate();
  const dispatch = useAppDispatch();
  const isSpoken = useAppSelector(selectAdditionalSetting('enableTextToSpeechConversion'));
  const { cropDoctorId, responseData } = diagnosis;
  // An empty address counts as none too, so the local photo steps in. The same picture is shown
  // here and attached to the post for the experts.
  const imageUrl = diagnosis.imageUrl || filePath;
  // Its value is never shown; it is only the key of SpokenExplanation, and a change from 0 to 1
  // makes React throw away the old instance with its state.
  const [calls, setCalls] = useState(0);

  // The old diagnosis is taken out of the store before the intro opens, so that the intro doesn't
  // start with it. The id for the event comes from the props and is logged first.
  const openCustomCamera = () => {
    logUserEvent('cd_take_new_picture', cropDoctorId, 'button');
    dispatch(removeDiagnosisDataInStore());
    openCropDoctorTab('PlantDoctorIntro');
  };
  // The speech is reset before the call is placed, not after it, so the two don't overlap. A call
  // that can't be started is recorded; without the catch it would be an unhandled rejection.
  const supportCallPressHandler = () => {
    setCalls((count) => count + 1);
    logUserEvent('cd_support_call', cropDoctorId, 'supportCall', 'call');
    callSupport().catch((error) => recordErrorHandler(error, 'supportCallPressHandler'));
  };
  // The post gets the photo as a list of one image, together with the id of the diagnosis, so that
  // it can be linked to this result.
  const onPostCommunityHandler = () => {
    logUserEvent('cd_ravko_pranel_post', cropDoctorId, 'askPranel');
    navigate('AskPranel', {
      navigatedFrom: 'PlantDoctor',
      plantDoctorImageData: [{ mediaUrl: imageUrl, mediaType: 'image' }],
      postEditFlag: false,
      cropDoctorResultId: cropDoctorId,
    });
  };

  // The message of the service comes first and the app's own text stands in when it is empty. The
  // tags are their own keys, so the list must not hold the same tag twice.
  return (
    <View style={styles.page}>
      <View style={styles.heading}>
        <IconButton icon={{ name: 'arrow-back' }} label={appStrings.back} onPress={onBack} />
        <Text style={globalStyles.titleStyle} accessibilityRole="header">
          {appStrings.cropdoctor}
        </Text>
      </View>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <ZUDImage imageUrl={imageUrl} resizeMode="cover" imageStyle={styles.photo} />
          <View style={styles.message}>
            <Icon name="warning" size={24} color={appColors.sfSecondaryColor} />
            <View style={styles.words}>
              <Text style={globalStyles.defaultText}>
                {responseData.cognitiveMessage || appStrings.noresultsfound}
              </Text>
              {responseData.customVisionTags.length > 0 && (
                <ScrollView
                  horizontal
                  showsHorizontalScrollIndicator={false}
                  style={styles.tags}
                  contentContainerStyle={styles.tagRow}
                >
                  {responseData.customVisionTags.map((tag) => (
                    <SelectionTile key={tag} title={tag} />
                  ))}
                </ScrollView>
              )}
            </View>
          </View>
          {/* Each call begins it anew: nothing speaks into it, nor what is still being made. */}
          {isSpoken && <SpokenExplanation key={calls} cropDoctorId={cropDoctorId} />}
          <View style={styles.buttons}>
            <IconTextButton
              id="takenewpicture"
              icon={{ name: 'photo-camera' }}
              title={appStrings.takenewpicture}
              onPress={openCustomCamera}
            />
          </View>
        </View>
        <Text style={globalStyles.defaultText}>
          <Text style={globalStyles.defaultBoldText}>{`${appStrings.callexpert} -`}</Text>
          {` ${appStrings.callexpertdescription}`}
        </Text>
        <Text style={globalStyles.defaultText}>
          <Text style={globalStyles.defaultBoldText}>{`${appStrings.askexpert} -`}</Text>
          {` ${appStrings.askexpertdescription}`}
        </Text>
        <View style={styles.buttons}>
          <IconTextButton
            id="callexpert"
            icon={{ name: 'call' }}
            title={appStrings.callexpert}
            look="framed"
            onPress={supportCallPressHandler}
          />
          <IconTextButton
            id="askexpert"
            icon={{ name: 'post-add' }}
            title={appStrings.askexpert}
            look="green"
            onPress={onPostCommunityHandler}
          />
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * Takes the place that SpokenSummary has on a diagnosis card. There is just one of it on the page,
 * so a local flag is enough and no index is needed.
 */
function SpokenExplanation({ cropDoctorId }: { cropDoctorId: string }) {
  // Starts as false with each mount, which is what makes a new key silence it.
  const [playFlag, setPlayFlag] = useState(false);
  const language = useAppSelector(({ auth }) => auth.selectedLanguage);
  const settings = useAppSelector(({ auth }) => auth.appSettings);
  // The template follows the selected language and may be undefined when there is no translation.
  // No card is passed, since no disease was found to speak of.
  const text = useAppSelector(({ auth }) =>
    fillSpokenText(
      settings.cropDoctorContent?.translations?.[language]?.defaultUndetectedAudioText,
      auth,
    ),
  );
  // Looked up by the same language as the text, so that voice and words match.
  const voice = settings.audioLanguageContent?.translations?.[language];
  // The effect does nothing on focus; its cleanup clears the flag when the page loses focus or
  // goes away. The callback must keep its identity: a new one on each render would run the cleanup
  // again and stop the speech as soon as it was started.
  useFocusEffect(useCallback(() => () => setPlayFlag(false), []));
  return (
    <SpokenOutcome
      text={text}
      voice={voice}
      kind="Undetected"
      id={cropDoctorId}
      playFlag={playFlag}
      setPlayFlag={setPlayFlag}
    />
  );
}

/**
 * The words take the width that the icon leaves, so a long message wraps and the row of tags
 * scrolls inside that width instead of pushing past the card.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.white },
  heading: { flexDirection: 'row', alignItems: 'center' },
  content: { padding: 15, paddingTop: 0, gap: 20 },
  card: {
    padding: 12,
    gap: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appColors.borderColor,
  },
  photo: { width: '100%', height: 240, borderRadius: 6 },
  message: { flexDirection: 'row', gap: 10 },
  words: { flex: 1, gap: 8 },
  // The tags are white.
  tags: { borderRadius: 6, backgroundColor: appColors.clearDay },
  tagRow: { padding: 8, paddingRight: 0 },
  buttons: { flexDirection: 'row', gap: 10 },
});
