/*
 * Gives a screen a function that sends events under one fixed name, with the farmer's id, language
 * and location as the store held them at the last render. Sending is started and not waited for.
 */
import { logEventsIntoExternalSource } from '@/core/analytics';
import { startAndForget } from '@/core/requests';
import { useAppSelector } from '@/core/state';

/** Tells what the farmer did on a screen of the introduction. */
export function useOnboardingEvent(eventName: string) {
  const userId = useAppSelector(({ auth }) => auth.userId);
  const selectedLanguage = useAppSelector(({ auth }) => auth.selectedLanguage);
  const detailedLocationData = useAppSelector(({ auth }) => auth.detailedLocationData);
  // The order differs from that of the call below: contextId comes third here, because it may be
  // left out.
  return (contextName: string, action: string, contextId: string | null = null, extra?: object) => {
    const user = { userId, selectedLanguage, detailedLocationData };
    startAndForget(
      logEventsIntoExternalSource(eventName, contextId, contextName, action, user, extra),
    );
  };
}
