import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';

/** What is told of a read that failed without words of its own: only without a connection is it that. */
export function useFailureText(): string {
  const isOffline = useAppSelector(({ auth }) => auth?.isConnectedToNetwork === false);
  return isOffline ? appStrings.somethingwentwrong : appStrings.errorboundarycommonmessage;
}
