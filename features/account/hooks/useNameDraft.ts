import { useDraft } from '@/components';

/**
 * Her own name, as a farmer types it who still bears the default one. The side menu and the lists that
 * ask for it hold the same.
 */
export const useNameDraft = () => useDraft('name', '', { staysAtBack: true });
