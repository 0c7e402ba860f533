/*
 * Leads one round of voice input from the permission to the phrase. Opening asks for the
 * microphone, attaches handlers to the recogniser and starts it; the handlers then move
 * isListening and heard, and the first result starts a short timer that closes the view and calls
 * onSaveTextHandler. Hand-over, close button, loss of focus and unmount all leave through end,
 * which stops both timers and releases the handlers. Timers, release function and flags are refs,
 * because nothing drawn depends on them.
 */
import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { logEventsIntoExternalSource } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { getAuthSession, getSession } from '@/core/state/session';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { permissions } from '@/platform/permissions';
import { speech, type SpeechLocale } from '@/platform/speech';
import { useLatest } from '@/platform/useLatest';

interface VoiceInputOptions {
  onSaveTextHandler?: (phrase: string) => void;
  speechContext?: string;
  setDefaultToEnglish: boolean;
}

/** "started": somebody speaks and no phrase is there yet. "missed": none came in time. */
export type Heard = 'nothing' | 'started' | 'missed' | { phrase: string };

/** Time for a phrase to arrive after somebody began to speak. */
const patience = 5000;
/** The phrase can be read for a moment before the listening view closes. */
const readingTime = 500;

const recognition: Readonly<Record<string, { locale: SpeechLocale; label: string } | undefined>> = {
  te: { locale: 'te', label: 'తెలుగు' },
  hi: { locale: 'hi', label: 'हिंदी' },
};
const english = { locale: 'en-us', label: 'English (United States)' } as const;

/** The language listened to. Where the recogniser isn't good enough, people speak English. */
export const getRecognition = (setDefaultToEnglish: boolean) =>
  (setDefaultToEnglish ? undefined : recognition[getSession().language]) ?? english;

export function useVoiceInput(options: VoiceInputOptions) {
  const [isOpen, setOpen] = useState(false);
  const [isListening, setListening] = useState(false);
  const [heard, setHeard] = useState<Heard>('nothing');
  const latest = useLatest(options);
  const release = useRef<(() => void) | undefined>(undefined);
  const missed = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Also tells whether this round has its phrase: it is undefined until a result comes, and end
  // sets it back for the next round.
  const handOver = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A ref changes at once, so a second press is turned away even before the next render, while the
  // permission is still being asked for.
  const isAsking = useRef(false);
  const isMounted = useRef(false);

  /** Closes the view and lets the recogniser go, whatever it was doing. */
  const end = useCallback(() => {
    clearTimeout(missed.current);
    clearTimeout(handOver.current);
    handOver.current = undefined;
    setOpen(false);
    setListening(false);
    setHeard('nothing');
    release.current?.();
    release.current = undefined;
  }, []);

  const navigation = useContext(NavigationContext);
  // The effect returns the function that removes the listener. Outside a navigator there is no
  // context value and nothing is subscribed.
  useEffect(() => navigation?.addListener('blur', end), [navigation, end]);
  useEffect(() => {
    // Set here and not only at the start, because React may run the cleanup and then the effect
    // again on the same component.
    isMounted.current = true;
    return () => {
      isMounted.current = false;
      end();
    };
  }, [end]);

  // Also serves as tryAgain: the handlers from opening are still attached, so only the recogniser
  // starts anew. A rejection needs its own catch, since nobody awaits this promise.
  const startRecording = () => {
    speech
      .start(getRecognition(latest.current.setDefaultToEnglish).locale)
      .catch((error) => recordErrorHandler(error, 'startRecording'));
  };

  // Takes the first candidate only: ['paddy', 'daddy'] gives 'paddy'.
  const onSpeechResults = ([phrase = '']: string[]) => {
    // One phrase for each time the view is open.
    if (handOver.current !== undefined) return;
    // Without this, a phrase arriving 4800 ms after the start of speech would be replaced by
    // "missed" at 5000, before its hand-over at 5300.
    clearTimeout(missed.current);
    setHeard({ phrase });
    handOver.current = setTimeout(() => {
      try {
        // Closes first, so that the view is gone and the recogniser free even if the caller's
        // handler throws. The phrase is held by this closure and survives the reset of heard.
        end();
        latest.current.onSaveTextHandler?.(phrase);
      } catch (error) {
        recordErrorHandler(error, 'stopRecording');
      }
    }, readingTime);
  };

  const openSpeechModal = () => {
    try {
      Keyboard.dismiss();
      void logEventsIntoExternalSource(
        'speech_converter',
        null,
        latest.current.speechContext,
        'open',
        getAuthSession(),
      );
      setHeard('nothing');
      setOpen(true);
      // Attached before the start, so that no early report is lost.
      release.current = speech.setHandlers({
        onSpeechStart() {
          setListening(true);
          setHeard('started');
          // Speech can start several times in one round, and each start gets the full 5 seconds.
          clearTimeout(missed.current);
          missed.current = setTimeout(() => setHeard('missed'), patience);
        },
        onSpeechEnd: () => setListening(false),
        onSpeechResults,
      });
      startRecording();
    } catch (error) {
      recordErrorHandler(error, 'openSpeechModal');
    }
  };

  const onOpenSpeechToTextModalHandler = async () => {
    if (isAsking.current) return;
    isAsking.current = true;
    try {
      const isAllowed =
        (await permissions.check('microphone')) ||
        (await permissions.request('microphone')) === 'granted';
      if (!isAllowed) {
        showToaster(appStrings.noterecordaudio, 'LONG', 'TOP', 'NOTE');
      } else if (isMounted.current) {
        // The answer can come after the component has gone; handlers attached then would never be
        // released by end.
        openSpeechModal();
      }
    } catch (error) {
      recordErrorHandler(error, 'onOpenSpeechToTextModalHandler');
    } finally {
      // Runs after a refusal or a failure too, otherwise the button would ignore later presses.
      isAsking.current = false;
    }
  };

  return {
    isOpen,
    isListening,
    heard,
    open: onOpenSpeechToTextModalHandler,
    close: end,
    tryAgain: startRecording,
  };
}
