/*
 * Lets the reader choose one reason out of the configured ones and sends the report. Submit first
 * checks that a reason is chosen, then logs the event, dispatches the report, closes the sheet and
 * lastly asks the parent for its thanks. A failure on the way is recorded and leaves the sheet as
 * it was.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { BottomSheet, useOneAtATime, ZUDButton, ZUDChipsButton } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { showToaster } from '@/core/toasts';

import { reportRPPostByIdApi, type ReportableList } from '../actions/writing';
import type { ReportConfig } from '../reportOptions';
import { SheetHeader } from './SheetHeader';

interface ReportModalProps {
  postId: string;
  postUserId: string;
  /** The list that the post is to leave. */
  reportFrom: ReportableList;
  showModal: boolean;
  setShowModal: (isShown: boolean) => void;
  reportConfig: ReportConfig;
  triggerFeedbackModal?: () => void;
}

/** Asks why somebody else's post is reported, and reports it. */
export function ReportModal({
  postId,
  postUserId,
  reportFrom,
  showModal,
  setShowModal,
  reportConfig,
  triggerFeedbackModal,
}: ReportModalProps) {
  const dispatch = useAppDispatch();
  // Holds the title of the chosen option, not its id, because the title is what gets reported. The
  // empty string stands for no choice yet.
  const [reason, setReason] = useState('');
  const [isSending, sendOnce] = useOneAtATime();
  // The default keeps `find` and `map` working when the configuration has no options; then no chip
  // appears and Submit just shows the note.
  const { reportTitle, reportOptions = [] } = reportConfig;
  // A reason of another language is none of those offered now.
  const chosen = reportOptions.find(({ title }) => title === reason);

  // Clears the reason as well, so the next opening starts without a chip selected even though the
  // component may stay mounted.
  const close = () => {
    setReason('');
    setShowModal(false);
  };

  const apply = () => {
    // Tests the option that was found, not the stored text, so a title that is no longer on offer
    // counts as nothing chosen.
    if (!chosen) {
      showToaster(appStrings.noteselectreportreason, 'LONG', 'TOP', 'NOTE');
      return;
    }
    void sendOnce(async () => {
      logUserEvent('ravko_pranel_post_report', postId, chosen.title, 'click');
      try {
        // Awaited, so closing and thanking come after the report has gone through.
        await dispatch(reportRPPostByIdApi(postId, postUserId, chosen.title, reportFrom));
      } catch (error) {
        recordErrorHandler(error, 'reportApplyHandler');
        // Thrown again after recording: this skips `close` and the feedback, keeps the chosen
        // reason for another try, and lets `sendOnce` see the failure.
        throw error;
      }
      close();
      triggerFeedbackModal?.();
    });
  };

  // Submit stands outside the scrolled part, so it remains in view when there are many reasons.
  return (
    <BottomSheet visible={showModal} onClose={close} keepsOpen animation="slide">
      <SheetHeader title={appStrings.report} onClose={close} />
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        <Text style={[globalStyles.defaultBoldText, styles.question]}>{reportTitle}</Text>
        <View style={globalStyles.rowWrap}>
          {reportOptions.map(({ id, title }) => (
            <ZUDChipsButton
              key={id}
              title={title}
              isSelected={title === chosen?.title}
              onPressHandler={() => setReason(title)}
            />
          ))}
        </View>
      </ScrollView>
      <View style={styles.foot}>
        <ZUDButton
          id="applyReport"
          title={appStrings.submit}
          buttonColor={appColors.sfPrimaryColor}
          isLoading={isSending}
          onSelect={apply}
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 0 },
  content: { padding: 20, paddingBottom: 5 },
  question: { marginBottom: 15 },
  foot: { paddingTop: 10, paddingHorizontal: 20, paddingBottom: 20 },
});
