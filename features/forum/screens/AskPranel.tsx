/*
 * Lays out the composer for a new question and for one that is being changed; useComposer holds
 * the state and the handlers, and this screen passes them to its parts. isEdit decides on the
 * label of the submit button, the delete button in the header and the description box. The header
 * belongs to the navigator, so an effect hands it the current handlers. While a submit is on its
 * way, the button, the fields and the header all follow composer.isSubmitting.
 */
import { useEffect, useLayoutEffect, useRef } from 'react';
import { ScrollView, StyleSheet, Text, View, type TextInput } from 'react-native';

import {
  AboveKeyboard,
  FormFields,
  Icon,
  IconButton,
  Touchable,
  ZUDButton,
  ZUDHeaderButton,
  ZUDHeaderIcon,
  ZUDImage,
  ZUDScreen,
} from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { getUserFullname } from '@/core/utils';

import { AttachMedia } from '../components/AttachMedia';
import { CropPicker } from '../components/CropPicker';
import { QuestionBox, WritingBox } from '../components/QuestionBox';
import { useComposer, type Composer } from '../hooks/useComposer';

/** Asks the forum a question, or changes one of the farmer's own. */
export default function AskPranel({ navigation, route }: ScreenProps<'AskPranel'>) {
  const composer = useComposer(route.params);
  const { isEdit, title, description, media, onDataDraft, onPostDeleteHandler } = composer;
  const name = useAppSelector(({ auth }) => getUserFullname(auth.userFirstname, auth.userLastname));
  // Filled by QuestionBox once it has mounted, and read only by the timer below.
  const titleBox = useRef<TextInput>(null);

  // Runs once for each mount and puts the cursor in the title after a second. The cleanup stops
  // the timer if the screen closes earlier, and `?.` covers a box that isn't there.
  useEffect(() => {
    const timer = setTimeout(() => titleBox.current?.focus(), 1000);
    return () => clearTimeout(timer);
  }, []);

  // While her changes are on their way, she would confirm it for nothing.
  const canBeDeleted = isEdit && !composer.isSubmitting;
  // A layout effect runs before the paint, so the header doesn't show for a moment without these
  // buttons. The handlers are dependencies because the header keeps the functions it was given:
  // without them, a press could act on the question as it was in an earlier render.
  useLayoutEffect(() => {
    // setOptions merges into the options already set. The explicit undefined for headerRight is
    // what takes the delete button away once a submit begins; leaving the key out would keep it.
    navigation.setOptions({
      headerLeft: () => (
        <ZUDHeaderIcon
          title={appStrings.back}
          iconName="arrow-back"
          color={appColors.dimGray}
          onPress={onDataDraft}
        />
      ),
      headerRight: canBeDeleted
        ? () => (
            <ZUDHeaderButton
              title={appStrings.deletepost}
              iconName="delete"
              backgroundColor={appColors.mandy}
              onSelect={onPostDeleteHandler}
            />
          )
        : undefined,
    });
  }, [canBeDeleted, navigation, onDataDraft, onPostDeleteHandler]);

  // Submit takes no press while media are being picked, so a question can't go out before the
  // picking has ended. "handled" lets a tap reach a button while the keyboard is open, instead of
  // only closing the keyboard. `!!description` turns an empty text into false, as a bare string
  // may not be rendered outside a Text. The picker stands beside the ScrollView, so it doesn't
  // scroll with the fields.
  return (
    <AboveKeyboard>
      <ZUDScreen
        header="white"
        errorTitle={appStrings.errorboundaryaskpranel}
        footer={
          <ZUDButton
            id="submit"
            title={isEdit ? appStrings.updatepost : appStrings.submit}
            buttonColor={appColors.sfSecondaryColor}
            isLoading={composer.isSubmitting}
            disabledClickEvent={media.isPicking}
            onSelect={composer.onSubmitHandler}
          />
        }
      >
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <View>
            <Text style={globalStyles.titleStyle}>{name}!</Text>
            <Text style={globalStyles.defaultText}>{appStrings.whatsnewtoday}</Text>
          </View>
          <FormFields isSending={composer.isSubmitting} style={styles.fields}>
            <QuestionBox ref={titleBox} {...composer} />
            {isEdit && !!description && (
              <View style={styles.section}>
                <Text style={globalStyles.defaultBoldText}>
                  {appStrings.descriptionofyourproblem}
                </Text>
                <View style={globalStyles.flexRow}>
                  <WritingBox
                    id="description"
                    value={description}
                    onChange={composer.onDescriptionChangeHandler}
                    placeholder={appStrings.descriptionofyourproblemdescription}
                    lines={6}
                    returnKey="done"
                  />
                </View>
              </View>
            )}
            <View style={styles.section}>
              <Text style={globalStyles.defaultBoldText}>{appStrings.gallerydescription}</Text>
              <AttachMedia media={media} title={title} />
            </View>
            <View style={styles.section}>
              <Text style={globalStyles.defaultBoldText}>{appStrings.chooseacrop}</Text>
              <CropChoice {...composer} />
            </View>
          </FormFields>
        </ScrollView>
        <CropPicker {...composer.cropPicker} />
      </ZUDScreen>
    </AboveKeyboard>
  );
}

/** The crop that the question is about, or the place to choose one. */
const CropChoice = ({
  crop,
  clearCrop,
  openCropPicker,
}: Pick<Composer, 'crop' | 'clearCrop' | 'openCropPicker'>) => (
  <View style={styles.crop}>
    <Touchable
      onPress={openCropPicker}
      testID="chooseCrop"
      accessibilityLabel={crop?.cropName ?? appStrings.chooseacrop}
      style={styles.cropTile}
    >
      {crop ? (
        <ZUDImage imageUrl={crop.extraAttributes?.imageUrl} imageStyle={styles.cropPicture} />
      ) : (
        <Icon set="community" name="sprout" size={36} color={appColors.sfPrimaryColor} />
      )}
    </Touchable>
    {crop && (
      <>
        <IconButton
          icon={{ set: 'community', name: 'close-circle' }}
          label={`${crop.cropName}, ${appStrings.remove}`}
          testID="clearCrop"
          size={22}
          color={appColors.dimGray}
          onPress={clearCrop}
          style={styles.clearCrop}
        />
        <Text style={[globalStyles.defaultSmallText, styles.cropName]}>{crop.cropName}</Text>
      </>
    )}
  </View>
);

/**
 * The crop column is 84 wide and its tile 76, which leaves 8 to the right of the tile. The clear
 * button is placed from the edge of the column, so -12 takes it 12 past the column and 20 past the
 * tile. Within the tile's border of 1, the picture of 48 has 13 free on each side: (76 - 2 - 48) /
 * 2.
 */
const styles = StyleSheet.create({
  content: { gap: 20, padding: 20 },
  fields: { gap: 20 },
  section: { gap: 10 },
  crop: { width: 84 },
  cropTile: {
    width: 76,
    height: 76,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: appColors.borderColor,
    borderRadius: 12,
  },
  cropPicture: { width: 48, height: 48 },
  clearCrop: { position: 'absolute', top: -16, right: -12 },
  cropName: { width: 76, marginTop: 4, textAlign: 'center' },
});
