import { appStrings, type StringKey } from '@/core/strings';

/**
 * Runs the work of an action. Whatever fails in it, the caller gets the one text that the user is to
 * see, in the language of that moment; the reason stays in `cause`.
 */
export async function withFailureText<Result>(
  failure: StringKey,
  work: () => Promise<Result>,
): Promise<Result> {
  try {
    return await work();
  } catch (cause) {
    throw new Error(appStrings[failure], { cause });
  }
}
