import { deployment } from '@/core/config/deployment';
import { getSecretsInState } from '@/core/state/session';

const HIDDEN = '[hidden]';

/**
 * Takes tokens, keys, the fixed login code and signatures of media addresses out of a text that
 * leaves for error records and events, where people read it who must not hold them.
 */
export function hideSecrets(text: string): string {
  const { liveApiKey, googleApiKey, temporaryLoginCode } = deployment;
  const secrets = [...getSecretsInState(), liveApiKey, googleApiKey, temporaryLoginCode];
  return secrets
    .filter(Boolean)
    .reduce((rest, secret) => rest.split(secret).join(HIDDEN), text)
    .replace(/([?&]sig=)[^&\s"']+/g, `$1${HIDDEN}`);
}
