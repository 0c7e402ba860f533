import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { useOneAtATime, useRead, type CatalogueCrop, type MediaItem } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { useNavigate } from '@/core/navigation';
import { getStoreState, useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings, type StringKey } from '@/core/strings';
import { showFailure, showToaster } from '@/core/toasts';
import { resetFilterAppliedFlagToStore } from '@/features/account';
import { fetchSortedCropsByIdApi } from '@/features/advisory';
import { systemAlert } from '@/platform/alert';
import { hardwareBack } from '@/platform/hardwareBack';
import { useLatest } from '@/platform/useLatest';

import { beginComposer, createPostApi } from '../actions/asking';
import { draftAskPranelData, resetPostedImageFromStore } from '../actions/composer';
import { updateReloadPostsFlagToStore } from '../actions/flags';
import { deletePostApi, updatePostApi } from '../actions/writing';
import type { PostData, PostDraft, QuestionMedia } from '../types';
import { useQuestionMedia } from './useQuestionMedia';

/** What a composer can be opened with. */
export interface ComposerParams {
  postEditFlag?: boolean;
  navigatedFrom?: string;
  postData?: PostData;
  youtubeLinkId?: string;
  cropDoctorResultId?: string;
  plantDoctorImageData?: MediaItem[];
}

interface Prefill {
  title?: string;
  description?: string | null;
  media?: readonly QuestionMedia[];
  crop?: CatalogueCrop;
}

function readPrefill(
  { navigatedFrom = 'Community', postData, plantDoctorImageData }: ComposerParams,
  draft: PostDraft | null | undefined,
): Prefill {
  if (navigatedFrom === 'CommunityReply' && postData) {
    const { title, description, media, crops } = postData;
    return { title, description, media, crop: crops?.[0] };
  }
  if (navigatedFrom === 'PlantDoctor') return { media: plantDoctorImageData };
  if (navigatedFrom === 'Community' && draft) return { ...draft, media: draft.postedImages };
  return {};
}

/** A title up to this length gets a word of advice. */
const SHORT_TITLE = 15;

/** The question that is being written or changed, and all that its buttons do. */
export function useComposer(params: ComposerParams = {}) {
  const navigate = useNavigate();
  const { postEditFlag = false, postData, youtubeLinkId, cropDoctorResultId } = params;
  const edited = postEditFlag ? postData : undefined;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();

  const [prefill] = useState(() =>
    readPrefill(params, getStoreState()?.community.askPranelDraftData),
  );
  // The crop doctor's composer and that of a shared video leave a draft to the one that shows it.
  const [showsDraft] = useState((params.navigatedFrom ?? 'Community') === 'Community');
  const dropDraft = () => {
    if (showsDraft) dispatch(draftAskPranelData());
  };
  const [title, setTitle] = useState(prefill.title ?? '');
  const [isTitleValid, setIsTitleValid] = useState(true);
  const [description, setDescription] = useState(prefill.description ?? '');
  const [crop, setCrop] = useState(prefill.crop);
  const media = useQuestionMedia(prefill.media ?? [], edited && (edited.media ?? []));
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const [submitAfterCropChoice, setSubmitAfterCropChoice] = useState(false);
  const [isSubmitting, submitOnce] = useOneAtATime();

  useEffect(beginComposer, []);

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

  // A link that another app has shared, also while this one is open.
  const attachSharedVideo = useLatest((videoId: string) => {
    media.onYouTubeLinkSaveHandler(videoId);
    navigation.setParams({ youtubeLinkId: undefined } as never);
  });
  useEffect(() => {
    if (!youtubeLinkId) return;
    const timer = setTimeout(() => attachSharedVideo.current(youtubeLinkId), 750);
    return () => clearTimeout(timer);
  }, [youtubeLinkId, attachSharedVideo]);

  // A video speaks for itself.
  const isTitleMandatory = !media.items.some(({ mediaType }) => mediaType === 'youtube');

  /** The feed shows what has changed, and the farmer sees the feed, unless she has left meanwhile. */
  const afterAskPranelActionHandler = (message: StringKey) => {
    dispatch(resetFilterAppliedFlagToStore());
    dispatch(updateReloadPostsFlagToStore(true));
    if (navigation.isFocused()) navigate('RavkoPranelTab', { screen: 'Community', pop: true });
    showToaster(appStrings[message], 'SHORT', 'TOP', 'SUCCESS');
  };

  const sendQuestion = async ({ id, cropName = '' }: CatalogueCrop) => {
    const contextName = edited ? 'edit' : 'create';
    logUserEvent('ravko_pranel_submit', null, contextName, 'save');
    const items = [...media.items];
    try {
      // A change doesn't wait for the network, and a file of the phone says nothing to anybody else.
      if (edited && items.some(({ fileData }) => fileData)) {
        throw new Error(appStrings.errorupdatepost);
      }
      await dispatch(
        edited
          ? updatePostApi(edited.id, title, description, id, items, cropName)
          : createPostApi(title, description, id, items, cropDoctorResultId, cropName),
      );
    } catch (error) {
      const { message } = error as Error;
      if (edited) showFailure(error);
      else showToaster(message, 'EXTRALONG', 'TOP', 'WARNING');
      return;
    }
    logUserEvent('ravko_pranel_submit', null, contextName, 'success');
    if (edited) {
      media.deleteTakenOut();
    } else {
      dropDraft();
      media.clear();
      setTitle('');
      setDescription('');
    }
    afterAskPranelActionHandler(edited ? 'successupdatepostsucess' : 'successpostedsucessfully');
  };

  const submitHandler = (given?: CatalogueCrop) => {
    const chosen = given ?? crop;
    const about = isTitleMandatory ? chosen : (otherCrop ?? chosen);
    if (about) {
      void submitOnce(() => sendQuestion(about));
      return;
    }
    setIsPickerOpen(true);
    setSubmitAfterCropChoice(true);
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
    media.clear();
    navigation.goBack();
    dropDraft();
  };
  const leaveWithDraft = () => {
    dispatch(draftAskPranelData(title, description, [...media.items]));
    navigation.goBack();
    showToaster(appStrings.successpostsave, 'SHORT', 'TOP', 'SUCCESS');
  };
  const latestLeave = useLatest(() => {
    if (edited) {
      navigation.goBack();
      return;
    }
    dispatch(resetPostedImageFromStore());
    if (!title.trim() && !description && !media.items.length) {
      leaveWithoutDraft();
      return;
    }
    systemAlert.show(appStrings.unsaveddata, appStrings.unsaveddatacontent, [
      { text: appStrings.no, onPress: leaveWithoutDraft },
      { text: appStrings.yes, onPress: leaveWithDraft },
    ]);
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
    onTitleChangeHandler: useCallback((text: string) => {
      logTyping('titleAskPranel', text);
      setTitle(text);
      setIsTitleValid(true);
    }, []),
    description,
    onDescriptionChangeHandler: (text: string) => {
      logTyping('descriptionAskPranel', text);
      setDescription(text);
    },
    media,
    crop,
    clearCrop: () => setCrop(undefined),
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
