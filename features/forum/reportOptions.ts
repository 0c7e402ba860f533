import type { AdditionalSettings } from '@/core/config/settings';

/** What the report sheet offers. */
export interface ReportConfig {
  reportTitle?: string;
  reportOptions?: { id: string; title: string; selected: boolean }[];
}

/** The reasons of the settings in the farmer's language. One without translation has none. */
export function buildReportConfig(
  texts: AdditionalSettings['rpPostReportConfig'] | undefined,
  language: string,
): ReportConfig {
  const own = language === 'en' ? texts : texts?.translations?.[language];
  return {
    reportTitle: own?.reportTitle,
    reportOptions: own?.reportOptions?.map((title) => ({
      id: title.replace(/\s/g, '').toLowerCase(),
      title,
      selected: false,
    })),
  };
}
