import { useState } from 'react';

import { useLanguage } from '@/core/strings';

/**
 * Whether the farmer has changed the language since this record was handed to the page. Then its texts
 * are to be had anew.
 */
export function useHasOtherLanguage(record: unknown): boolean {
  const language = useLanguage();
  const [handed, setHanded] = useState({ record, language });
  if (handed.record !== record) setHanded({ record, language });
  return handed.record === record && handed.language !== language;
}
