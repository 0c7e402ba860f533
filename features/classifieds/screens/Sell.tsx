/*
 * Holds the form for a new ad and for a change of an existing one; adEditFlag in the route params
 * tells which. What is typed goes into a draft, and getSellForm puts that draft together with the
 * ad, the field definitions and the place into the form that is shown, checked and sent. Posting
 * runs from the check through an optional question about a short title to sendAd, which waits for
 * uploads before it writes the ad. Marking as sold shares the same sending guard, so the two don't
 * overlap. When sending is done the draft is dropped and the farmer is led back to the lists.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { LayoutAnimation, StyleSheet, Text, View } from 'react-native';

import {
  AboveKeyboard,
  Error,
  FormFields,
  FormPlace,
  FormScroll,
  Icon,
  Touchable,
  useRead,
  useSending,
  ZUDActivityIndicator,
  ZUDButton,
  ZUDCheckBox,
  ZUDHeaderButton,
  ZUDScreen,
  type FormScrollHandle,
  type NoteTry,
} from '@/components';
import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { useNavigate, type ScreenProps } from '@/core/navigation';
import { startAndForget, Withdrawn } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getSession, isStillHere } from '@/core/state/session';
import { appStrings, type StringKey } from '@/core/strings';
import { appColors, globalStyles, touchTarget } from '@/core/theme';
import { showToaster } from '@/core/toasts';
import { systemAlert } from '@/platform/alert';
import { useLatest } from '@/platform/useLatest';

import {
  createAdApi,
  deleteAdImageApi,
  fetchAdCurrentLocationApi,
  fetchSubCategoryMetadataApi,
  updateAdByAdIdApi,
  updateAdSoldOutByAdIdApi,
} from '../actions/ads';
import { updateReloadAdsFlagToStore, updateReloadTabAdsFlagToStore } from '../actions/lists';
import { AdMediaPicker } from '../components/AdMediaPicker';
import { FieldSelection, type OnFieldChange } from '../components/FieldSelection';
import { ZUDTextarea } from '../components/LabelledText';
import { findAd } from '../copies';
import {
  changeField,
  getRemovedMedia,
  getSellForm,
  getSellRefusal,
  isFieldValid,
  isShortTitle,
  type SellForm,
} from '../sellForm';
import { placeAt } from '../shapes';
import type { AdLocationDetails } from '../types';
import { useAdDraft } from '../useAdDraft';

const logSubmit = (isEdit: boolean, action: 'save' | 'success') =>
  logUserEvent('ravko_bazaar_submit', null, isEdit ? 'edit' : 'create', action);

/** Writes a new ad, or changes one of the farmer's own. */
export default function Sell({ navigation, route }: ScreenProps<'Sell'>) {
  const navigate = useNavigate();
  const { categoryId, subCategoryId, adEditFlag, lat, lon } = route.params;
  // Null for a new ad. For a change it is the copy handed over by the route, which serves as a
  // fallback when the store holds no copy with that id.
  const opened = adEditFlag ? route.params.adData : null;
  // It may have been changed or read again since, above this form.
  const adData = useAppSelector(
    ({ ravkoBazaar }) => opened && (findAd(ravkoBazaar, opened.id) ?? opened),
  );
  const dispatch = useAppDispatch();
  // One key ties together the draft, the sending state and the media picker. A change of ad 17
  // gets 'change of ad 17', while new ads share one key per sub-category, so leaving a new ad and
  // choosing the same sub-category again leads to the same draft.
  const formKey = adData ? `change of ad ${adData.id}` : `new ad ${subCategoryId}`;
  const written = useAdDraft(formKey, adData);
  const { draft, change } = written;
  const definitions = useRead(subCategoryId, (signal) =>
    dispatch(fetchSubCategoryMetadataApi(subCategoryId, signal)),
  );
  // A change is opened with null for both coordinates, so the key is false and no place is looked
  // up for it. The zeros only satisfy the types, as the read has a key only when both values are
  // there.
  const place = useRead(lat && lon ? [lat, lon] : false, (signal) =>
    dispatch(fetchAdCurrentLocationApi(lat ?? 0, lon ?? 0, signal)),
  );
  // Definitions without a fieldKey are left out, because values are stored and rows are told apart
  // by that key.
  const fieldDefinitions = (definitions.data?.[0]?.metaData ?? []).filter(
    ({ fieldKey }) => fieldKey,
  );
  const sources = { adData, definitions: fieldDefinitions, place: place.data ?? null };
  const form = getSellForm(draft, sources);
  // Sending waits for uploads, and the definitions or the place may arrive in that time. Reading
  // them through this ref gives sendAd the current ones, not those of the render in which the
  // button was pressed.
  const latestSources = useLatest(sources);
  // Counts for the first render only. The details start open for a change and for a restored draft
  // that already has fields, so that nothing filled in is hidden; a fresh ad starts with them
  // closed.
  const [areDetailsOpen, setAreDetailsOpen] = useState(
    adEditFlag || Object.keys(draft.fields).length > 0,
  );
  // The draft goes first, whichever way the screen is left. If the farmer has moved on to another
  // screen meanwhile, she isn't taken to the lists; this form just steps back.
  const [isBeingSent, sendOnce] = useSending(formKey, () => {
    written.forget();
    if (!navigation.isFocused()) {
      navigation.goBack();
      return;
    }
    // A new ad is seen among all; a changed one where she has opened it.
    const params = adEditFlag ? undefined : { defaultTabCode: 'allAdsTab', hasNewAd: true };
    navigate('RavkoBazaarTab', { screen: 'Buy', params, pop: true });
  });
  const page = useRef<FormScrollHandle>(null);
  // Takes the key of a text, not the text itself, so it is looked up when the message is shown.
  const succeed = (message: StringKey) =>
    showToaster(appStrings[message], 'SHORT', 'TOP', 'SUCCESS');

  /** A new ad is found by its place: one whose name couldn't be looked up is tried again. */
  const findPlace = async (): Promise<AdLocationDetails> => {
    const unnamed = placeAt(lat ?? 0, lon ?? 0);
    // Three steps, each used only if the one before gave nothing: the place already read, a new
    // request, and the bare coordinates. Since the last one catches a failed request, a lookup
    // that fails doesn't stop the ad from being posted.
    return (
      latestSources.current.place ??
      dispatch(fetchAdCurrentLocationApi(unnamed.lat, unnamed.lon)).catch(() => unnamed)
    );
  };

  // The order matters: uploads are finished, then the place is found, then the session is checked,
  // and only then is anything written. Flags and the success message come last, so a failure on
  // the way skips them and leaves the lists unmarked.
  const sendAd = async (noteTry: NoteTry) => {
    // Taken before the first wait, to be compared with whoever is signed in after the uploads and
    // the lookup.
    const { userId } = getSession();
    logSubmit(adEditFlag, 'save');
    // The draft that comes back is the one to send. The draft of this render may still list files
    // as waiting whose uploads have ended since.
    const sentDraft = await written.finishUploads();
    // Null for a change, which keeps its place. Below, this value also decides between creating
    // and updating.
    const foundPlace = adData ? null : await findPlace();
    // Nobody else may post it who has signed in meanwhile.
    if (!isStillHere(userId)) throw new Withdrawn('The farmer has signed out');
    // The form is worked out again from the finished draft, since the one on screen belongs to an
    // earlier render. The place is set after the spread so that it replaces the one in the
    // sources, which may still be null.
    const { title, price, media, address, dontDisturb, additionalInfo } = getSellForm(sentDraft, {
      ...latestSources.current,
      place: foundPlace,
    });
    const content = {
      catId: categoryId,
      subCatId: subCategoryId,
      price,
      media,
      title,
      dontDisturb,
      additionalInfo,
      address,
    };
    if (foundPlace) {
      await dispatch(createAdApi(content, foundPlace, noteTry(content)));
    } else if (adData) {
      await dispatch(updateAdByAdIdApi(adData, content));
      // Pictures are deleted only after the update has gone through; the other way round, a failed
      // update would leave an ad that points to deleted pictures. Nobody waits for the deletions,
      // so they don't hold up the success message. The token is read anew for each one.
      for (const mediaUrl of getRemovedMedia(adData, media)) {
        startAndForget(deleteAdImageApi(mediaUrl, getSession().accessToken));
      }
    }
    logSubmit(adEditFlag, 'success');
    // A change marks the farmer's own list for reloading, a new ad sets the general flag.
    dispatch(
      adData ? updateReloadTabAdsFlagToStore(true, 'MY_ADS') : updateReloadAdsFlagToStore(true),
    );
    succeed(adData ? 'successadupdated' : 'successadsaved');
  };
  const submitHandler = () => {
    return sendOnce((noteTry) =>
      sendAd(noteTry).catch((error) => {
        // Recorded here and thrown on, so that sendOnce still learns of the failure and doesn't
        // take it for a finished sending.
        recordErrorHandler(error, 'submitHandler');
        throw error;
      }),
    );
  };

  const onPostAdHandler = () => {
    // Files that wait for their upload aren't in form.media yet, so their number is handed over
    // separately. With no uploaded media and one waiting file, the form counts as having a
    // picture.
    const refusal = getSellRefusal(form, draft.waitingFiles.length);
    // Without its fields a new ad would lose what was typed into them before.
    const isUnknown = !adData && !definitions.data;
    if (refusal || isUnknown) {
      // A refusal by the form has precedence; the text about the missing definitions is shown only
      // when the form itself has nothing to object to.
      showToaster(appStrings[refusal ?? 'errorsubcatmetadata'], 'LONG', 'TOP', 'WARNING');
      // What is missing is to be seen.
      if (refusal === 'warningallfieldmandatory') setAreDetailsOpen(true);
      page.current?.showMissing();
      return;
    }
    // A short title is no refusal. It only leads to a question, and the first answer closes it
    // without sending, so that the farmer can add some words.
    if (!isShortTitle(form)) {
      void submitHandler();
      return;
    }
    systemAlert.show('', appStrings.onlyfewwordsdescription, [
      { text: appStrings.okaymessage },
      { text: appStrings.postanyway, onPress: () => void submitHandler() },
    ]);
  };

  // Kept in a ref because the header button is set by an effect that doesn't run at each
  // keystroke. Through the ref the button reaches the handler of the latest render, with the
  // latest adData and draft functions.
  const soldOutPressHandler = useLatest(() => {
    if (!adData) return;
    // If the update fails, the lines after it don't run: what was typed stays, and no list is
    // marked.
    const markAsSold = async () => {
      await dispatch(updateAdSoldOutByAdIdApi(adData));
      written.startAfresh();
      dispatch(updateReloadTabAdsFlagToStore(true, 'MY_ADS'));
      succeed('successsoldoutad');
    };
    systemAlert.show('', appStrings.soldoutdescription, [
      { text: appStrings.no },
      { text: appStrings.yes, onPress: () => void sendOnce(markAsSold) },
    ]);
  });
  // While her changes are on their way, she would confirm it for nothing.
  const canBeSold = adEditFlag && !isBeingSent;
  // A layout effect sets the button before the screen is painted, so it doesn't flash in or out.
  // Passing undefined takes it away again while something is being sent.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: canBeSold
        ? () => (
            <ZUDHeaderButton
              title={appStrings.soldout}
              backgroundColor={appColors.sfSecondaryColor}
              color={appColors.black}
              onSelect={() => soldOutPressHandler.current()}
            />
          )
        : undefined,
    });
  }, [navigation, canBeSold, soldOutPressHandler]);

  // Works on the held draft, not on the one of this render, so two changes in quick succession
  // don't undo each other. The validity that the field reports is left aside, as the form checks
  // the values itself.
  const onInputChangeHandler: OnFieldChange = (key, value, _isValid, optionTitle) =>
    change((held) => changeField(held, key, value, optionTitle));

  return (
    <AboveKeyboard>
      <ZUDScreen
        errorTitle={appStrings.errorboundaryloadsellscreen}
        footer={
          <ZUDButton
            id="postad"
            title={adEditFlag ? appStrings.updatead : appStrings.postad}
            buttonColor={appColors.sfSecondaryColor}
            isLoading={isBeingSent}
            onSelect={onPostAdHandler}
          />
        }
      >
        <FormScroll ref={page} contentContainerStyle={styles.content}>
          <FormFields isSending={isBeingSent}>
            {written.isRestored && <RestoredNote onStartAfresh={written.startAfresh} />}
            <FormPlace isMissing={form.media.length + draft.waitingFiles.length === 0}>
              <AdMediaPicker
                form={formKey}
                media={form.media}
                waitingFiles={draft.waitingFiles}
                onPick={(file) => void written.addFile(file)}
                onTryAgain={written.tryUpload}
                onRemoveWaiting={written.removeWaiting}
                onRemove={written.removeMedia}
              />
            </FormPlace>
            <FormPlace isMissing={!form.title.trim()}>
              <ZUDTextarea
                id="whatSelling"
                fieldLabel={appStrings.whatareyouselling}
                required
                numberOfLines={3}
                maxLength={500}
                placeholder={appStrings.enterwhatareyouselling}
                value={form.title}
                onInputChange={(_id, title) => change((held) => ({ ...held, title }))}
              />
            </FormPlace>
            <ZUDCheckBox
              title={appStrings.donotdisturb}
              isChecked={form.dontDisturb}
              checkHandler={(dontDisturb) => change((held) => ({ ...held, dontDisturb }))}
            />
            {definitions.isLoading && <ZUDActivityIndicator iconSize="small" />}
            {definitions.hasFailed && <Error tryAgainHandler={definitions.reload} />}
            {fieldDefinitions.length > 0 && (
              <Details
                fields={form.shownFields}
                isOpen={areDetailsOpen}
                setIsOpen={setAreDetailsOpen}
                onInputChange={onInputChangeHandler}
              />
            )}
          </FormFields>
        </FormScroll>
      </ZUDScreen>
    </AboveKeyboard>
  );
}

/** What was left unsent is there again. */
const RestoredNote = ({ onStartAfresh }: { onStartAfresh: () => void }) => (
  <View style={styles.note} testID="restoredDraft">
    <Text style={[globalStyles.defaultText, styles.noteText]}>{appStrings.addraftrestored}</Text>
    <Touchable onPress={onStartAfresh} testID="startAfresh" style={styles.afresh}>
      <Text style={globalStyles.textButton}>{appStrings.clearall}</Text>
    </Touchable>
  </View>
);

interface DetailsProps {
  fields: SellForm['shownFields'];
  /**
   * The state lives in Sell, because a refused post must be able to open the details from outside.
   */
  isOpen: boolean;
  setIsOpen: (isOpen: boolean) => void;
  onInputChange: OnFieldChange;
}

/** The fields that ads of this kind have. */
function Details({ fields, isOpen, setIsOpen, onInputChange }: DetailsProps) {
  const toggleExpand = () => {
    // Has to come before the state changes, since it animates the next layout only.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsOpen(!isOpen);
  };
  // Closed fields are not rendered at all. Their values survive because they are held in the draft
  // and come back through the fields prop.
  return (
    <View style={styles.details}>
      <Touchable
        onPress={toggleExpand}
        testID="moreDetails"
        accessibilityState={{ expanded: isOpen }}
        style={styles.detailsHead}
      >
        <Text style={[globalStyles.titleStyle, styles.detailsTitle]}>
          {appStrings.addmoredetails}
        </Text>
        <View style={styles.sign}>
          <Icon name={isOpen ? 'remove' : 'add'} size={20} color={appColors.white} />
        </View>
      </Touchable>
      {isOpen &&
        fields.map(({ definition, value }) => (
          <FormPlace
            key={definition.fieldKey}
            isMissing={!isFieldValid(definition.required, value)}
          >
            <FieldSelection
              metadata={definition}
              fieldValue={value}
              onChangeHandler={onInputChange}
            />
          </FormPlace>
        ))}
    </View>
  );
}

/**
 * The sign is a circle: its radius of 14 is half of its width and height of 28.
 */
const styles = StyleSheet.create({
  content: { padding: 15 },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginBottom: 15,
    paddingLeft: 12,
    borderRadius: 10,
    backgroundColor: appColors.lightOrange,
  },
  noteText: { flex: 1, paddingVertical: 8 },
  afresh: { minHeight: touchTarget, justifyContent: 'center', paddingHorizontal: 12 },
  details: {
    marginTop: 10,
    paddingHorizontal: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: appColors.sfBorder,
    backgroundColor: appColors.white,
  },
  detailsHead: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 10 },
  detailsTitle: { flex: 1 },
  sign: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.sfPrimaryColor,
  },
});
