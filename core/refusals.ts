import { recordErrorHandler } from '@/core/errors';
import { appStrings, type StringKey } from '@/core/strings';

/** In what words the service turns down a question and a comment. The farmer reads them unchanged. */
export const POST_REFUSED = 'Some irrelevant text detected in title or description';
export const COMMENT_REFUSED = 'Some irrelevant text detected while creation.Please change comment';

/** Runs a write and reports its failure. The service's own `refusal` reaches the farmer as it is. */
export async function withRefusalText<Result>(
  name: string,
  failure: StringKey,
  refusal: string,
  work: () => Promise<Result>,
): Promise<Result> {
  try {
    return await work();
  } catch (cause) {
    recordErrorHandler(cause, name);
    const isRefusal = (cause as Error).message === refusal;
    throw new Error(isRefusal ? refusal : appStrings[failure], { cause });
  }
}
