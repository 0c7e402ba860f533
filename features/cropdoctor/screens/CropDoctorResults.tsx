/*
 * Lists the farmer's earlier diagnoses page by page, with a button that leads to the camera. Each
 * loaded page is dispatched into the store, and the list reads its rows back from there, so the
 * rows outlive the screen. The language, the count of new diagnoses and a return to the screen are
 * the signals handed to the paging for a fresh start. Pressing a row marks it as read and opens
 * it.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { usePages, useReturn, ZUDButton, ZUDList, ZUDScreen } from '@/components';
import { logUserEvent } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation';
import { startAndForget } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors } from '@/core/theme';

import { fetchCropDocResultsApi, updateCropDocReadApi } from '../actions';
import { ResultCard } from '../components/ResultCard';
import { openCropDoctorTab } from '../openings';
import type { CropDocResult } from '../types';

/** The photos that the farmer has sent, with what was found. */
export default function CropDoctorResults({ navigation }: ScreenProps<'CropDoctorResults'>) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const pageSize = useAppSelector(({ auth }) => auth.appSettings.cropDoctorResultsPageSize);
  // `loadPage` and `select` belong together: the first lets the reducer replace or extend
  // `cropDocResults`, the second must read that same field, or loaded pages would never show.
  const results = usePages<CropDocResult>({
    question: language,
    loadPage: (page, signal) => dispatch(fetchCropDocResultsApi(page, signal)),
    pageSize,
    select: ({ cropDoctor }) => cropDoctor.cropDocResults,
    held: 'show',
    version: useAppSelector(({ cropDoctor }) => cropDoctor.newDiagnoses),
  });

  // What an expert has added meanwhile shows on the way back.
  useReturn(results.beginAgain);

  // A new photo stands on top, wherever the farmer has left the list.
  const list = useRef<FlashListRef<CropDocResult>>(null);
  // Undefined while there are no rows. Further pages are added behind, so they leave this id alone
  // and don't trigger the scroll below.
  const newestId = results.data?.[0]?.id;
  // Runs on mounting and whenever another result comes to the top; `list.current` may still be
  // null then, in which case nothing scrolls.
  useEffect(() => void list.current?.scrollToOffset({ offset: 0 }), [newestId]);

  // Kept stable between renders, so the cards don't get a new handler each time the list renders.
  const onCropDoctorResultPress = useCallback(
    ({ id }: CropDocResult) => {
      // The read mark is sent without waiting, so a slow or missing network doesn't delay the
      // opening of the result.
      startAndForget(dispatch(updateCropDocReadApi(id)));
      navigation.navigate('CropDocDiagnosedResult', { cropDocId: id });
    },
    [dispatch, navigation],
  );
  const onCameraPressHandler = () => {
    logUserEvent('cd_floating_button', null, 'cd floating button');
    openCropDoctorTab('PlantDoctorIntro');
  };

  return (
    <ZUDScreen
      errorTitle={appStrings.errorboundarycropdocresults}
      footer={
        <ZUDButton
          id="uploadimage"
          icon={{ name: 'photo-camera' }}
          title={appStrings.uploadimage}
          buttonColor={appColors.sfSecondaryColor}
          onSelect={onCameraPressHandler}
        />
      }
    >
      <ZUDList
        {...results}
        ref={list}
        renderItem={({ item }) => <ResultCard result={item} onPress={onCropDoctorResultPress} />}
        maintainVisibleContentPosition={fromTop}
        emptyText={appStrings.noresultsfound}
        contentContainerStyle={styles.list}
      />
    </ZUDScreen>
  );
}

/** The list would otherwise stay at the row in front, with the new photo out of sight above it. */
const fromTop = { disabled: true };

const styles = StyleSheet.create({ list: { paddingBottom: 15 } });
