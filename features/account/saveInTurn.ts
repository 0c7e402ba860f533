import { inTurn } from '@/core/requests';

/** For whatever changes the farmer's own record. */
export const saveInTurn = inTurn();
