/*
 * Lets the farmer search the crop catalogue, pick crops up to a limit and save them. One
 * `useCropChoice` result is shared by the panel and the catalogue, so the search text typed in the
 * first filters the groups of the second, and a crop picked below appears as a tile above. The
 * same screen serves sign-in and later editing: the route decides which, and with it the button,
 * the way back, the logged events and the last argument of the save. While the keyboard is shown,
 * titles, tiles and footer give way to the results.
 */
import { useFocusEffect } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useCallback } from 'react';
import { FlatList, Keyboard, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  AboveKeyboard,
  CropAccordion,
  Error,
  FormFields,
  showCropLimit,
  useKeyboardShown,
  useRead,
  useSending,
  Whoops,
  ZUDActivityIndicator,
  ZUDButton,
  ZUDScreen,
  ZUDSearchBar,
} from '@/components';
import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, heightToPercentage } from '@/core/theme';
import { fetchCategorizedCropsApi } from '@/features/advisory';
import { hardwareBack } from '@/platform/hardwareBack';

import { SelectedCropTile } from '../components/SelectedCropTile';
import { useCropChoice } from '../hooks/useCropChoice';
import { saveCropChoice } from '../saveCrops';
import { withOwnRecord } from '../withOwnRecord';

/**
 * Derived from the hook, so the props of both parts follow whatever `useCropChoice` returns.
 */
type Choice = ReturnType<typeof useCropChoice>;

/** Title, search and the chosen crops. Above the keyboard the search leaves its room to the results. */
function ChoicePanel({ choice, isTyping }: { choice: Choice; isTyping: boolean }) {
  // The panel draws its colour up to the top edge and keeps its content below the inset itself:
  // with an inset of 24 the padding is 39, or 32 while typing.
  const { top } = useSafeAreaInsets();
  return (
    <LinearGradient
      colors={[appColors.greenPea, appColors.sfPrimaryColor]}
      style={[styles.panel, { paddingTop: top + (isTyping ? 8 : 15) }]}
    >
      {!isTyping && (
        <View style={styles.titles}>
          <Text accessibilityRole="header" style={[globalStyles.titleStyle, styles.white]}>
            {appStrings.selectyourcrops}
          </Text>
          <Text style={[globalStyles.defaultText, styles.white]}>
            {appStrings.selectcropsadvisory}
          </Text>
        </View>
      )}
      <ZUDSearchBar
        id="cropSearch"
        placeholder={appStrings.search}
        searchText={choice.searchText}
        searchFilter={choice.onSearchCropHandler}
        clearSearch={choice.onSearchCropHandler}
      />
      {!isTyping && (
        <>
          <Text style={[globalStyles.defaultSmallText, styles.white, styles.limit]}>
            {appStrings.cropdescription1 + choice.maxCropCount + appStrings.cropdescription2}
          </Text>
          <ScrollView style={styles.chosen} keyboardShouldPersistTaps="handled">
            <View style={globalStyles.rowWrap}>
              {choice.crops.map((crop) => (
                <SelectedCropTile
                  key={crop.id}
                  selectedCrop={crop}
                  onRemove={choice.onCropRemove}
                />
              ))}
            </View>
          </ScrollView>
        </>
      )}
    </LinearGradient>
  );
}

/**
 * Reads the catalogue into the store, but draws the groups that `choice` has filtered, not the
 * store's list.
 */
function Catalogue({ choice }: { choice: Choice }) {
  const dispatch = useAppDispatch();
  const { isLoading, hasFailed, reload } = useRead('crops', () =>
    dispatch(fetchCategorizedCropsApi()),
  );
  // Looks at the whole catalogue in the store, not at the search result, so a search without a
  // match leads to the list's own empty notice and not to the error.
  const isEmpty = useAppSelector(({ cropAdvisory }) => cropAdvisory.crops.length === 0);
  if (isLoading) return <ZUDActivityIndicator iconSize="large" />;
  // A failed read matters only when there is nothing to show. With crops already in the store the
  // farmer goes on choosing from those.
  if (hasFailed && isEmpty) {
    return (
      <View style={styles.failure}>
        <Error errorMsg={appStrings.errorfetchcrops} tryAgainHandler={reload} />
      </View>
    );
  }
  // Persisted taps let a crop be chosen with the keyboard still open; otherwise the first tap
  // would just close it. Touching the list dismisses the keyboard as well, which brings back the
  // tiles and the footer.
  return (
    <FlatList
      data={choice.visibleGroups}
      // An open or closed group stays so at its place, whatever a search puts there.
      keyExtractor={(_group, index) => `cropData${index}`}
      renderItem={({ item }) => (
        <CropAccordion cropContent={item} cropSelectionHandler={choice.onCropSelection} />
      )}
      ListEmptyComponent={<Whoops title={appStrings.nocropsfound} />}
      keyboardShouldPersistTaps="handled"
      onTouchStart={Keyboard.dismiss}
      contentContainerStyle={styles.list}
    />
  );
}

/** The crops that the farmer grows: chosen during sign-in, or edited later. */
function SelectCrop({ navigation, route }: ScreenProps<'SelectCrop'>) {
  // Only an explicit false means sign-in. Without parameters, or with the flag left out, the
  // screen behaves as an edit, so the sign-in flow has to pass false.
  const isEditing = route.params?.navigatedFromEditCrop !== false;
  const dispatch = useAppDispatch();
  const selectedLang = useAppSelector(({ auth }) => auth.selectedLanguage);
  const choice = useCropChoice();
  // The held choice is dropped before leaving, so the next visit doesn't start from it. During
  // sign-in there is no navigation here.
  const [isSaving, saveOnce] = useSending('chosen crops', () => {
    choice.forget();
    if (isEditing) navigation.goBack();
  });
  const isTyping = useKeyboardShown();

  // Editing goes back one screen, while sign-in returns to the login with the language already
  // chosen. True is returned even after a recorded error, which in React Native's convention says
  // that the press has been dealt with. The callback is memoised because the focus effect below
  // would otherwise subscribe anew on each render.
  const onNavigateToBackHandler = useCallback(() => {
    try {
      if (isEditing) navigation.goBack();
      else navigation.popTo('Login', { selectedLang });
    } catch (error) {
      recordErrorHandler(error, 'onNavigateToBackHandler');
    }
    return true;
  }, [isEditing, navigation, selectedLang]);

  // Subscribed only while this screen has the focus; what `subscribe` returns serves as the
  // clean-up on blur. A screen opened on top therefore keeps its own back behaviour.
  useFocusEffect(
    useCallback(() => hardwareBack.subscribe(onNavigateToBackHandler), [onNavigateToBackHandler]),
  );

  // Exactly the limit is allowed: with a limit of 8, eight crops are sent, while nine bring up the
  // limit message and nothing is sent.
  const saveCrops = () => {
    // Others can have come in elsewhere since she chose.
    if (choice.crops.length > choice.maxCropCount) {
      showCropLimit(choice.maxCropCount);
      return;
    }
    void saveOnce(async () => {
      const event = isEditing ? 'edit_select_crop' : 'select_crop';
      logUserEvent(
        event,
        null,
        isEditing ? 'edit crops' : 'save crops',
        isEditing ? 'edit' : 'save',
      );
      // Takes the saved list as well as the chosen one, in this order, so that the two can be
      // compared. The last argument is true during sign-in and false for an edit. If the save
      // rejects, the success event below is not logged.
      await dispatch(saveCropChoice(choice.savedCrops, choice.crops, !isEditing));
      logUserEvent(`${event}_success`, null, 'success crops', 'success');
    });
  };

  // The footer is false while typing, so the save button can't be reached until the keyboard is
  // closed.
  return (
    <AboveKeyboard>
      <ZUDScreen
        header="darkGreen"
        errorTitle={appStrings.errorboundarycrop}
        footer={
          !isTyping && (
            <ZUDButton
              id={isEditing ? 'done' : 'next'}
              title={isEditing ? appStrings.done : appStrings.next}
              buttonColor={appColors.sfSecondaryColor}
              isLoading={isSaving}
              onSelect={saveCrops}
            />
          )
        }
      >
        <FormFields isSending={isSaving} style={styles.choice}>
          <ChoicePanel choice={choice} isTyping={isTyping} />
          <Catalogue choice={choice} />
        </FormFields>
      </ZUDScreen>
    </AboveKeyboard>
  );
}

export default withOwnRecord(SelectCrop, 'errorboundarycrop');

const styles = StyleSheet.create({
  choice: { flex: 1 },
  panel: { paddingHorizontal: 15, paddingBottom: 12 },
  titles: { marginBottom: 10, gap: 2 },
  white: { color: appColors.white },
  limit: { marginTop: 8 },
  chosen: { flexGrow: 0, maxHeight: heightToPercentage(0.2) },
  list: { flexGrow: 1, paddingHorizontal: 10 },
  failure: { flex: 1, justifyContent: 'center' },
});
