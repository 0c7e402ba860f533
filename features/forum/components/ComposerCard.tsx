/*
 * Lays out the form for asking a question: a greeting, the text box, the attachments with the crop
 * button among them, the submit button and the crop sheet. All of the form's state and actions
 * live in useComposer; this component only spreads them over its children, so a change in
 * behaviour belongs in the hook. FormFields and the submit button both follow isSubmitting.
 */
import { StyleSheet, Text, View } from 'react-native';

import { FormFields, Icon, Touchable, ZUDButton } from '@/components';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, touchTarget } from '@/core/theme';
import { getUserFullname } from '@/core/utils';

import { useComposer } from '../hooks/useComposer';
import type { ComposerParams } from '../written';
import { AttachMedia } from './AttachMedia';
import { CropPicker } from './CropPicker';
import { QuestionBox } from './QuestionBox';

/** The question composer above the farmer's own questions. */
export function ComposerCard({ params }: { params: ComposerParams | undefined }) {
  // QuestionBox receives the whole object and CropPicker its cropPicker part, so a renamed field
  // in the hook reaches those components too, not just the lines below.
  const composer = useComposer(params);
  // One button serves both ways: without a crop a press opens the picker, with one it clears the
  // crop, and the label, the cross and the accessibility text change along with it. While
  // media.isPicking holds, the submit button's click is disabled, so a question isn't sent in the
  // middle of choosing its attachments.
  const { crop, media } = composer;
  const name = useAppSelector(({ auth }) => getUserFullname(auth.userFirstname, auth.userLastname));
  return (
    <View style={styles.card}>
      <View>
        <Text style={globalStyles.titleStyle}>Hello {name}!</Text>
        <Text style={globalStyles.defaultText}>{appStrings.whatsnewtoday}</Text>
      </View>
      <FormFields isSending={composer.isSubmitting} style={styles.fields}>
        <QuestionBox {...composer} />
        <AttachMedia media={media} title={composer.title}>
          <Touchable
            onPress={crop ? composer.clearCrop : composer.openCropPicker}
            testID="chooseCrop"
            accessibilityLabel={crop ? `${crop.cropName}, ${appStrings.remove}` : undefined}
            style={styles.crop}
          >
            <Icon set="community" name="sprout" size={18} color={appColors.sfPrimaryColor} />
            <Text style={globalStyles.defaultText}>{crop?.cropName ?? appStrings.selectcrop}</Text>
            {crop && <Icon name="close" size={16} color={appColors.dimGray} />}
          </Touchable>
        </AttachMedia>
      </FormFields>
      <View style={styles.submit}>
        <ZUDButton
          id="submit"
          title={appStrings.askpranel}
          disableLeafCurve
          isLoading={composer.isSubmitting}
          disabledClickEvent={media.isPicking}
          onSelect={composer.onSubmitHandler}
        />
      </View>
      <CropPicker {...composer.cropPicker} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 15, padding: 20, backgroundColor: appColors.white },
  fields: { gap: 15 },
  crop: {
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: 30,
    borderWidth: 1,
    borderColor: appColors.borderColor,
    backgroundColor: appColors.white,
  },
  submit: { alignSelf: 'flex-end', minWidth: 110 },
});
