/*
 * Takes a question from a press on the submit button to the request that creates, updates or
 * deletes it. A submit passes the title checks, then the crop check, then a possible prompt about
 * an earlier submission, and ends in sendQuestion. Without a crop the path pauses at the picker,
 * and submitAfterCropChoice remembers that the choice should carry on with the submit. Creation
 * runs through askOnce, changes and deletion through changeOnce, and isSubmitting covers both.
 */
import { useState } from 'react';

import { useOneAtATime, useSending, type CatalogueCrop } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { useNavigate } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { useAppDispatch } from '@/core/state';
import { appStrings, type StringKey } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { uuid } from '@/core/utils';
import { resetFilterAppliedFlagToStore } from '@/features/account';
import { systemAlert } from '@/platform/alert';

import { createPostApi, replayOfflinePost } from '../actions/asking';
import { updateReloadPostsFlagToStore } from '../actions/flags';
import { deletePostApi, updatePostApi } from '../actions/writing';
import type { WritingOfQuestion } from './useWrittenQuestion';

/** A title up to this length gets a word of advice. */
const SHORT_TITLE = 15;

/** Asks the question, or saves or deletes the one that is being changed. */
export function useQuestionSubmit(writing: WritingOfQuestion) {
  const { key, edited, question, change, forget, media, crops, crop, setCrop } = writing;
  const { postTitle: title, postDescription: description, postMedia } = question;
  const dispatch = useAppDispatch();
  const navigate = useNavigate();
  const [isTitleValid, setIsTitleValid] = useState(true);
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const [submitAfterCropChoice, setSubmitAfterCropChoice] = useState(false);
  const [isBusy, askOnce] = useOneAtATime();
  // isBusy covers a creation begun by this hook; writing.isOnItsWay also covers a run under the
  // same key or question id that was begun elsewhere.
  const isSubmitting = isBusy || writing.isOnItsWay;

  // 'save' is logged on each attempt to send, 'success' only once the request has resolved, so a
  // failed attempt leaves a 'save' alone.
  const logSubmit = (action: 'save' | 'success') =>
    logUserEvent('ravko_pranel_submit', null, edited ? 'edit' : 'create', action);

  /** The feed shows what has changed, and the farmer sees the feed. */
  const afterAskPranelActionHandler = (message: StringKey) => {
    dispatch(resetFilterAppliedFlagToStore());
    dispatch(updateReloadPostsFlagToStore(true));
    navigate('RavkoPranelTab', { screen: 'Community', pop: true });
    showToaster(appStrings[message], 'SHORT', 'TOP', 'SUCCESS');
  };
  // The task given to changeOnce returns the key of the message to show, and that key arrives here
  // once it has succeeded.
  const [, changeOnce] = useSending(key, (message: StringKey) => {
    forget();
    afterAskPranelActionHandler(message);
  });

  // A video speaks for itself.
  const isTitleMandatory = !media.items.some(({ mediaType }) => mediaType === 'youtube');
  const otherCrop = crops.data?.find(({ cropType }) => cropType === 'Other');

  const sendQuestion = (about: CatalogueCrop, asked = question) => {
    logSubmit('save');
    const { id: cropId, cropName = '' } = about;
    if (edited) {
      void changeOnce(async () => {
        await dispatch(updatePostApi(edited.id, title, description, cropId, postMedia, cropName));
        // Reached only after the update has resolved. If it rejects, the media taken out stay, as
        // the stored post may still refer to them.
        media.deleteTakenOut();
        logSubmit('success');
        return 'successupdatepostsucess';
      });
      return;
    }
    void askOnce(async () => {
      try {
        // An id that is already there is kept, so a repeated submit goes out under the same one.
        // The crop comes last in the spread and replaces what the draft held.
        await dispatch(createPostApi({ ...asked, id: asked.id ?? uuid(), cropId, cropName }));
      } catch (error) {
        showToaster((error as Error).message, 'EXTRALONG', 'TOP', 'WARNING');
        // The network may have failed for a moment only.
        startAndForget(replayOfflinePost());
        // Without this return a failed creation would be logged as a success and the composer left
        // for the feed.
        return;
      }
      logSubmit('success');
      afterAskPranelActionHandler('successpostedsucessfully');
    });
  };

  /** What she had submitted before goes its own way. */
  const askAnother = (about: CatalogueCrop) => {
    // A new id and no state or tries make this a question of its own, with the same words, media
    // and crop.
    const another = { ...question, id: uuid(), state: undefined, tries: undefined };
    change(another);
    startAndForget(replayOfflinePost());
    // The copy is handed over because `question` in this render still has the old id, even after
    // change().
    sendQuestion(about, another);
  };

  const submitHandler = (given?: CatalogueCrop) => {
    const chosen = given ?? crop;
    // With a video attached the 'Other' crop goes before the chosen one, which serves only where
    // the list has no such crop or hasn't loaded.
    const about = isTitleMandatory ? chosen : (otherCrop ?? chosen);
    if (!about) {
      setIsPickerOpen(true);
      setSubmitAfterCropChoice(true);
    } else if (question.state === 'begunAnew') {
      // "No" sends under the id the question already has; "yes" gives it a new id first.
      systemAlert.show(appStrings.askearliertoo, appStrings.askearliertoomess, [
        { text: appStrings.no, onPress: () => sendQuestion(about) },
        { text: appStrings.yes, onPress: () => askAnother(about) },
      ]);
    } else {
      sendQuestion(about);
    }
  };

  const onSubmitHandler = () => {
    if (isSubmitting) return;
    if (isTitleMandatory && !title.trim()) {
      setIsTitleValid(false);
      showToaster(appStrings.warningquestion, 'LONG', 'TOP', 'WARNING');
    } else if (isTitleMandatory && title.length <= SHORT_TITLE) {
      // The limit itself still counts as short: 15 characters bring up the advice, 16 go straight
      // on. The second button resumes the submit where the check had stopped it.
      systemAlert.show(appStrings.fewwords, appStrings.fewwordsmess, [
        { text: appStrings.okaymessage },
        { text: appStrings.postanyway, onPress: () => submitHandler() },
      ]);
    } else {
      submitHandler();
    }
  };

  const onPostDeleteHandler = () => {
    const remove = async () => {
      try {
        // Needs a post that is being changed; in a new question `edited` is undefined and this
        // would throw.
        await dispatch(deletePostApi(edited!.id));
      } catch (error) {
        recordErrorHandler(error, 'onPostDeleteHandler');
        // Thrown on so that changeOnce doesn't take the failed deletion for a success and forget
        // the draft.
        throw error;
      }
      return 'successpostsdelete' as const;
    };
    systemAlert.show(appStrings.deletetitle, appStrings.deletecontent, [
      { text: appStrings.no },
      { text: appStrings.yes, onPress: () => void changeOnce(remove) },
    ]);
  };

  return {
    isSubmitting,
    isTitleValid,
    /** She writes on. */
    acceptTitle: () => setIsTitleValid(true),
    onSubmitHandler,
    onPostDeleteHandler,
    openCropPicker: () => {
      // She may have gone back from the picker that a press on "Submit" had opened.
      setSubmitAfterCropChoice(false);
      setIsPickerOpen(true);
    },
    cropPicker: {
      isOpen: isPickerOpen,
      crops,
      onChoose: (chosen: CatalogueCrop) => {
        logUserEvent('ask_pranel_crop', chosen.id, chosen.cropName ?? null, 'click');
        setIsPickerOpen(false);
        // The crop is passed on directly, since `crop` in this render doesn't know the choice yet.
        if (submitAfterCropChoice) submitHandler(chosen);
        else setCrop(chosen);
      },
      /** Only where there is a crop that stands for all others. */
      onSkip:
        submitAfterCropChoice && otherCrop
          ? () => {
              setIsPickerOpen(false);
              submitHandler(otherCrop);
            }
          : undefined,
      // Unlike onClose, this leaves submitAfterCropChoice set, which is why openCropPicker resets
      // it.
      onBack: () => setIsPickerOpen(false),
      onClose: () => {
        setIsPickerOpen(false);
        setSubmitAfterCropChoice(false);
      },
    },
  };
}
