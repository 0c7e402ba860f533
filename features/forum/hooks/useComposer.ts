import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import {
  useDraft,
  useIsRunning,
  useOneAtATime,
  useRead,
  useSending,
  type CatalogueCrop,
} from '@/components';
import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { useNavigate } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings, type StringKey } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { uuid } from '@/core/utils';
import { resetFilterAppliedFlagToStore } from '@/features/account';
import { fetchSortedCropsByIdApi } from '@/features/advisory';
import { systemAlert } from '@/platform/alert';
import { hardwareBack } from '@/platform/hardwareBack';
import { useLatest } from '@/platform/useLatest';

import { createPostApi, replayOfflinePost } from '../actions/asking';
import { updateReloadPostsFlagToStore } from '../actions/flags';
import { deletePostApi, updatePostApi } from '../actions/writing';
import type { WrittenQuestion } from '../types';
import { beginQuestion, draftKey, isEmpty, showInFeed, type ComposerParams } from '../written';
import { useQuestionMedia } from './useQuestionMedia';

/** A title up to this length gets a word of advice. */
const SHORT_TITLE = 15;

/** The question that is being written or changed, and all that its buttons do. */
export function useComposer(params: ComposerParams = {}) {
  const navigate = useNavigate();
  const { postEditFlag = false, postData, youtubeLinkId } = params;
  const edited = postEditFlag ? postData : undefined;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();

  const openedKey = draftKey(params);
  const [key, setKey] = useState(openedKey);
  const [question, change, forget] = useDraft(key, () => beginQuestion(params), {
    staysAtBack: !edited,
  });
  const { postTitle: title, postDescription: description } = question;
  const [isTitleValid, setIsTitleValid] = useState(true);
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const [submitAfterCropChoice, setSubmitAfterCropChoice] = useState(false);
  const [isBusy, submitOnce] = useOneAtATime();

  /** The feed shows what has changed, and the farmer sees the feed. */
  const afterAskPranelActionHandler = (message: StringKey) => {
    dispatch(resetFilterAppliedFlagToStore());
    dispatch(updateReloadPostsFlagToStore(true));
    navigate('RavkoPranelTab', { screen: 'Community', pop: true });
    showToaster(appStrings[message], 'SHORT', 'TOP', 'SUCCESS');
  };

  const logSubmit = (action: 'save' | 'success') =>
    logUserEvent('ravko_pranel_submit', null, edited ? 'edit' : 'create', action);

  const [isSaving, saveChange] = useSending(key, () => {
    logSubmit('success');
    forget();
    afterAskPranelActionHandler('successupdatepostsucess');
  });
  // Also when it was sent by a composer that a push has closed, or by the return of the network.
  const isOnItsWay = useIsRunning(question.id ?? '');
  const isSubmitting = isBusy || isSaving || isOnItsWay;

  const edit = (update: (held: WrittenQuestion) => Partial<WrittenQuestion>) => {
    // What is being sent stays as it was submitted.
    if (isSubmitting) return;
    change((held) => {
      const next = { ...held, id: held.id ?? uuid(), ...update(held) };
      if (!held.state) return next;
      // Nothing is left of the words that she has submitted: what follows may be another question.
      const isAnew = held.state === 'begunAnew' || !next.postTitle.trim();
      return { ...next, state: isAnew ? 'begunAnew' : 'changed' };
    });
  };
  const media = useQuestionMedia(
    key,
    question,
    (update) => edit(({ postMedia }) => ({ postMedia: update(postMedia) })),
    edited?.media,
  );

  const language = useAppSelector(({ auth }) => auth.selectedLanguage);
  const crops = useRead<CatalogueCrop[]>(
    language,
    (signal) => dispatch(fetchSortedCropsByIdApi(signal)),
    {
      select: ({ cropAdvisory }) => cropAdvisory.sortedCrops,
      held: 'show',
      // Who writes without a network knows it, and the crops of the last time serve.
      quiet: !media.isConnected,
    },
  );
  const otherCrop = crops.data?.find(({ cropType }) => cropType === 'Other');
  const { cropId, cropName } = question;
  const crop: CatalogueCrop | undefined = cropId
    ? (crops.data?.find(({ id }) => id === cropId) ?? { id: cropId, cropName })
    : undefined;
  const setCrop = (chosen?: CatalogueCrop) =>
    edit(() => ({ cropId: chosen?.id, cropName: chosen?.cropName }));

  // A video that another app has shared belongs to the open question. It would take the place of
  // photos, so beside them it begins a question of its own.
  const attachSharedVideo = useLatest((videoId: string) => {
    if (key !== openedKey && media.items.some(({ mediaType }) => mediaType !== 'youtube')) {
      setKey(openedKey);
      return;
    }
    media.onYouTubeLinkSaveHandler(videoId);
    navigation.setParams({ youtubeLinkId: undefined } as never);
  });
  useEffect(() => {
    if (!youtubeLinkId) return;
    const timer = setTimeout(() => attachSharedVideo.current(youtubeLinkId), 750);
    return () => clearTimeout(timer);
  }, [youtubeLinkId, key, attachSharedVideo]);

  // A video speaks for itself.
  const isTitleMandatory = !media.items.some(({ mediaType }) => mediaType === 'youtube');

  const sendQuestion = (about: CatalogueCrop, asked = question) => {
    logSubmit('save');
    const { id: cropId, cropName = '' } = about;
    if (edited) {
      const { postMedia } = question;
      void saveChange(async () => {
        await dispatch(updatePostApi(edited.id, title, description, cropId, postMedia, cropName));
        media.deleteTakenOut();
      });
      return;
    }
    void submitOnce(async () => {
      try {
        await dispatch(createPostApi({ ...asked, id: asked.id ?? uuid(), cropId, cropName }));
      } catch (error) {
        showToaster((error as Error).message, 'EXTRALONG', 'TOP', 'WARNING');
        // The network may have failed for a moment only.
        startAndForget(replayOfflinePost());
        return;
      }
      logSubmit('success');
      afterAskPranelActionHandler('successpostedsucessfully');
    });
  };

  /** What she had submitted before goes its own way. */
  const askAnother = (about: CatalogueCrop) => {
    const another = { ...question, id: uuid(), state: undefined, submittedAt: undefined };
    change(another);
    startAndForget(replayOfflinePost());
    sendQuestion(about, another);
  };

  const submitHandler = (given?: CatalogueCrop) => {
    const chosen = given ?? crop;
    const about = isTitleMandatory ? chosen : (otherCrop ?? chosen);
    if (!about) {
      setIsPickerOpen(true);
      setSubmitAfterCropChoice(true);
    } else if (question.state === 'begunAnew') {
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
      systemAlert.show(appStrings.fewwords, appStrings.fewwordsmess, [
        { text: appStrings.okaymessage },
        { text: appStrings.postanyway, onPress: () => submitHandler() },
      ]);
    } else {
      submitHandler();
    }
  };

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
  const onDataDraft = useCallback(() => {
    latestLeave.current();
    return true;
  }, [latestLeave]);
  useFocusEffect(useCallback(() => hardwareBack.subscribe(onDataDraft), [onDataDraft]));

  const latestDelete = useLatest(() => {
    const remove = async () => {
      if (!edited) return;
      try {
        await dispatch(deletePostApi(edited.id));
      } catch (error) {
        recordErrorHandler(error, 'onPostDeleteHandler');
        throw error;
      }
      forget();
      afterAskPranelActionHandler('successpostsdelete');
    };
    systemAlert.show(appStrings.deletetitle, appStrings.deletecontent, [
      { text: appStrings.no },
      { text: appStrings.yes, onPress: () => void submitOnce(remove) },
    ]);
  });

  const logTyping = (contextName: string, text: string) => {
    if (text.length !== 1) return;
    logUserEvent('mobile_app_textinput', null, contextName, 'click', { inputValue: text });
  };

  return {
    isEdit: !!edited,
    title,
    isTitleValid,
    onTitleChangeHandler: (text: string) => {
      logTyping('titleAskPranel', text);
      edit(() => ({ postTitle: text }));
      setIsTitleValid(true);
    },
    description,
    onDescriptionChangeHandler: (text: string) => {
      logTyping('descriptionAskPranel', text);
      edit(() => ({ postDescription: text }));
    },
    media,
    crop,
    clearCrop: () => setCrop(),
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
      onBack: () => setIsPickerOpen(false),
      onClose: () => {
        setIsPickerOpen(false);
        setSubmitAfterCropChoice(false);
      },
    },
    isSubmitting,
    onSubmitHandler,
    onDataDraft,
    onPostDeleteHandler: useCallback(() => latestDelete.current(), [latestDelete]),
  };
}

export type Composer = ReturnType<typeof useComposer>;
