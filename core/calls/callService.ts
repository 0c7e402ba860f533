import { request, withFailureText, type RequestOptions } from '@/core/requests';
import type { StringKey } from '@/core/strings';

/** A request whose failure is told by one text of the app's language. */
export const callService = <Reply>(
  failure: StringKey,
  url: string,
  options: RequestOptions,
): Promise<Reply> => withFailureText(failure, () => request<Reply>(url, options));
