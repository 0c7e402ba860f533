import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { logUserEvent } from '@/core/analytics';
import { startAndForget } from '@/core/requests';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { systemAlert } from '@/platform/alert';
import { hardwareBack } from '@/platform/hardwareBack';
import { useLatest } from '@/platform/useLatest';

import { replayOfflinePost } from '../actions/asking';
import { draftKey, isEmpty, showInFeed, type ComposerParams } from '../written';
import { useQuestionSubmit } from './useQuestionSubmit';
import { useWrittenQuestion, type WritingOfQuestion } from './useWrittenQuestion';

/** Leaves the composer. What is written but not asked can stay as a draft. */
function useLeave({ key, edited, question, forget }: WritingOfQuestion, isSubmitting: boolean) {
  const navigation = useNavigation();
  const leaveWithoutDraft = () => {
    forget();
    navigation.goBack();
    // What she had submitted before her last changes still counts.
    if (question.state) startAndForget(replayOfflinePost());
  };
  const leaveWithDraft = () => {
    // She looks for it where she asks.
    if (key !== draftKey({}) && showInFeed(question)) forget();
    navigation.goBack();
    showToaster(appStrings.successpostsave, 'SHORT', 'TOP', 'SUCCESS');
  };
  const latestLeave = useLatest(() => {
    // What is on its way can still be refused: then she finds it where she has left it.
    if (edited || isSubmitting) navigation.goBack();
    else if (isEmpty(question)) leaveWithoutDraft();
    else {
      systemAlert.show(appStrings.unsaveddata, appStrings.unsaveddatacontent, [
        { text: appStrings.no, onPress: leaveWithoutDraft },
        { text: appStrings.yes, onPress: leaveWithDraft },
      ]);
    }
  });
  const leave = useCallback(() => {
    latestLeave.current();
    return true;
  }, [latestLeave]);
  useFocusEffect(useCallback(() => hardwareBack.subscribe(leave), [leave]));
  return leave;
}

const logTyping = (contextName: string, text: string) => {
  if (text.length !== 1) return;
  logUserEvent('mobile_app_textinput', null, contextName, 'click', { inputValue: text });
};

/** The question that is being written or changed, and all that its buttons do. */
export function useComposer(params: ComposerParams = {}) {
  const writing = useWrittenQuestion(params);
  const { edited, question, edit, media, crop, setCrop } = writing;
  const { acceptTitle, onPostDeleteHandler, ...submit } = useQuestionSubmit(writing);
  const latestDelete = useLatest(onPostDeleteHandler);

  return {
    isEdit: !!edited,
    title: question.postTitle,
    onTitleChangeHandler: (text: string) => {
      logTyping('titleAskPranel', text);
      edit(() => ({ postTitle: text }));
      acceptTitle();
    },
    description: question.postDescription,
    onDescriptionChangeHandler: (text: string) => {
      logTyping('descriptionAskPranel', text);
      edit(() => ({ postDescription: text }));
    },
    media,
    crop,
    clearCrop: () => setCrop(),
    onDataDraft: useLeave(writing, submit.isSubmitting),
    onPostDeleteHandler: useCallback(() => latestDelete.current(), [latestDelete]),
    ...submit,
  };
}

export type Composer = ReturnType<typeof useComposer>;
