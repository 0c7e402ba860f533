/*
 * Lays out an enquiry screen: a band and a form above a SUBMIT button or, once `successText` is
 * filled, the news of success above a CLOSE button. Which of the two shows follows from the
 * `enquiry` passed in; the page itself holds only a ref to the form. The loader and the offline
 * panel are laid over the page instead of taking its place, so the form stays mounted under them.
 */
import { useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import {
  AboveKeyboard,
  Error,
  ErrorBoundary,
  FormScroll,
  Icon,
  ZUDButton,
  ZUDLoader,
  ZUDStatusBar,
  useFootRoom,
  type FormScrollHandle,
} from '@/components';
import { startAndForget } from '@/core/requests';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles, shadow } from '@/core/theme';
import { tryAgainHandler } from '@/features/shop';

import type { LoanEnquiry } from '../useLoanEnquiry';

interface LoanPageProps {
  enquiry: LoanEnquiry;
  /** Colour of the header and the status bar above the page. */
  headerColor: string;
  /**
   * Shown above the fields whatever `keepsBand` says; that flag only matters once the enquiry has
   * succeeded.
   */
  band: ReactNode;
  /** The band stays above the text that tells of the created enquiry. */
  keepsBand: boolean;
  onSubmit: () => void;
  onClose: () => void;
  children: ReactNode;
}

/** An enquiry form, the news of its success, or why it can't be used now. */
export function LoanPage(props: LoanPageProps) {
  const { enquiry, headerColor, band, keepsBand, onSubmit, onClose, children } = props;
  const { isBusy, isConnected, successText } = enquiry;
  // Added to the footer's own padding of 10: a room of 24 gives 34 below the button.
  const room = useFootRoom();
  const dispatch = useAppDispatch();
  // This one test switches the body and the button's id, title and action together, so the title
  // can't disagree with what a press does.
  const isDone = successText !== '';
  // Empty while the success view stands, because FormScroll is unmounted then.
  const form = useRef<FormScrollHandle>(null);
  // The caller's handler runs first and `showMissing` follows as soon as it returns, without
  // waiting for a request it may have started.
  const submit = () => {
    onSubmit();
    form.current?.showMissing();
  };

  return (
    <AboveKeyboard>
      <ZUDStatusBar barStyle="dark-content" backgroundColor={headerColor} />
      <ErrorBoundary errorTitle={appStrings.errorboundarycommonmessage}>
        {/* Under the loader and the offline panel the form stays as it was, also its place. */}
        <View style={styles.page} aria-hidden={isBusy || !isConnected}>
          {isDone ? (
            <ScrollView>
              {keepsBand && band}
              <View style={styles.success} accessibilityLiveRegion="polite">
                <Icon name="check-circle" size={80} color={appColors.mediumGreen} />
                <Text style={[globalStyles.titleStyle, styles.successText]}>{successText}</Text>
              </View>
            </ScrollView>
          ) : (
            <FormScroll ref={form}>
              {band}
              <View style={styles.form}>{children}</View>
            </FormScroll>
          )}
          <View style={[styles.footer, { paddingBottom: 10 + room }]}>
            <ZUDButton
              id={isDone ? 'Close' : 'submitBtn'}
              title={isDone ? 'CLOSE' : 'SUBMIT'}
              buttonColor={appColors.hdfcBlue}
              buttonTextStyle={styles.buttonText}
              disableLeafCurve
              onSelect={isDone ? onClose : submit}
            />
          </View>
        </View>
        {isBusy && (
          <View style={styles.cover}>
            <ZUDLoader iconSize="large" />
          </View>
        )}
        {!isConnected && (
          <View style={styles.cover}>
            <Error tryAgainHandler={() => startAndForget(tryAgainHandler(dispatch))} />
          </View>
        )}
      </ErrorBoundary>
    </AboveKeyboard>
  );
}

/**
 * `cover` is taken out of the layout and stretched over the page, so the form below keeps its size
 * while it is hidden.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.white },
  form: { padding: 15 },
  success: { alignItems: 'center', gap: 20, paddingVertical: 50, paddingHorizontal: 25 },
  successText: { textAlign: 'center' },
  footer: { paddingHorizontal: 20, backgroundColor: appColors.white, ...shadow(15) },
  buttonText: { color: appColors.white },
  cover: {
    position: 'absolute',
    inset: 0,
    justifyContent: 'center',
    backgroundColor: appColors.white,
  },
});
