/*
 * Lists the farmer's alerts page by page and opens the one she presses. A press asks for the
 * alert's deletion and hands it to openAlert, which either navigates or calls back with a text for
 * the modal. Paging state lives in usePages, while this screen keeps only the text and the alert
 * being opened.
 */
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AlertModal, usePages, useReturn, ZUDList, ZUDScreen } from '@/components';
import { useNavigate } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { showFailure } from '@/core/toasts';

import { deleteRavkoPranelPostAlertApi, fetchMyAlertsByPageIndexApi } from '../actions';
import { openAlert } from '../alertKinds';
import { AlertRow } from '../components/AlertRow';
import type { UserAlert } from '../types';

/** What has happened around the farmer. An alert that was opened is gone when she comes back. */
export default function MyAlerts() {
  const navigate = useNavigate();
  const dispatch = useAppDispatch();
  const pageSize = useAppSelector(({ auth }) => auth.appSettings.myAlertsPageSize);
  const alerts = usePages({
    question: 'alerts',
    loadPage: (page, signal) => dispatch(fetchMyAlertsByPageIndexApi(page, pageSize, signal)),
    pageSize,
    select: (state) => state.alerts.myAlertsByPage,
    held: 'show',
  });

  // Pages are asked for by number, so a deletion shifts what follows: with ten to a page, the
  // eleventh alert would become the tenth and slip out of page two. Hence a fresh start rather
  // than the next page.
  useReturn(alerts.beginAgain);

  // Kept apart from the visibility, so hiding the modal leaves its text in place. The modal isn't
  // mounted before the first text arrives.
  const [text, setText] = useState<{ title: string; description: string }>();
  const [isTextShown, setIsTextShown] = useState(false);
  const [opening, setOpening] = useState<string>();
  // A ref changes at once, whereas state is seen only after the next render, so a quick second
  // press would still get through. It also keeps the callback from depending on the state.
  const isOpening = useRef(false);
  const onAlertPress = useCallback(
    async (alert: UserAlert) => {
      if (isOpening.current) return;
      isOpening.current = true;
      setOpening(alert.id);
      // Not awaited: the alert opens without waiting for the service, and a failed deletion is
      // only reported.
      dispatch(deleteRavkoPranelPostAlertApi(alert.notificationId)).catch(showFailure);
      await openAlert(alert, {
        navigate,
        showText: (shown) => {
          setText(shown);
          setIsTextShown(true);
        },
      });
      isOpening.current = false;
      setOpening(undefined);
    },
    [dispatch, navigate],
  );

  return (
    <ZUDScreen errorTitle={appStrings.errorboundarymyalerts}>
      <ZUDList
        {...alerts}
        emptyText={appStrings.noalertsfound}
        onEndReachedThreshold={0.8}
        extraData={opening}
        renderItem={({ item }) => (
          <AlertRow alert={item} isOpening={item.id === opening} onPress={onAlertPress} />
        )}
        footer={<View style={styles.end} />}
      />
      {text && (
        <AlertModal alertData={text} modalVisible={isTextShown} setModalVisible={setIsTextShown} />
      )}
    </ZUDScreen>
  );
}

const styles = StyleSheet.create({ end: { height: 15 } });
