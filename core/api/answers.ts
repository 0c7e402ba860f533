import type { UnknownAction } from '@reduxjs/toolkit';

type Matched<Operation> = Operation extends {
  matchFulfilled: (action: UnknownAction) => action is infer Action extends UnknownAction;
}
  ? Action
  : never;

const ANSWERED = /^appApi\/execute(Query|Mutation)\/fulfilled$/;

/**
 * Recognises what an operation of the request cache has brought, by its name: a reducer runs at the
 * app's start, when the operations themselves aren't loaded yet.
 */
export const answersOf =
  <Operations extends object>() =>
  <Name extends keyof Operations & string>(name: Name) =>
  (action: UnknownAction): action is Matched<Operations[Name]> =>
    (action as { meta?: { arg?: { endpointName?: string } } }).meta?.arg?.endpointName === name &&
    ANSWERED.test(action.type);
