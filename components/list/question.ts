import { useAppSelector } from '@/core/state';

type Value = string | number | boolean | null | undefined;

/**
 * What a screen asks for: an id, or a list of all that the answer depends on (ids, filter, search
 * text, language). `false` asks nothing, nor does an id that isn't known yet.
 */
export type Question = Value | readonly Value[];

/**
 * One text for the question and the farmer who asks it. What was answered under another text is no
 * answer to this one. Undefined while nothing is asked.
 */
export function useQuestionKey(question: Question): string | undefined {
  const userId = useAppSelector(({ auth }) => auth?.userId);
  const isAsked = question !== false && question !== undefined && question !== null;
  return !isAsked ? undefined : JSON.stringify([userId, question]);
}
