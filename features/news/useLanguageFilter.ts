import { useState } from 'react';

import { useAppSelector } from '@/core/state';

import type { NewsId } from './types';

/** In which languages a tab shows its tips or videos: the choice, and the sheet that changes it. */
export function useLanguageFilter() {
  const languagesData = useAppSelector(({ ravkoOmbrel }) => ravkoOmbrel.tivoranLanguages);
  const all = languagesData.map(({ id }) => id);
  /** Until the farmer has chosen, it is every language, also one that the service adds meanwhile. */
  const [applied, setApplied] = useState<readonly NewsId[]>();
  const [selectedLangs, setSelectedLangs] = useState<readonly NewsId[]>([]);
  const [isModalVisible, setIsModalVisible] = useState(false);

  const onLanguageModalActionHandler = (isVisible: boolean) => {
    setIsModalVisible(isVisible);
    setSelectedLangs(isVisible ? (applied ?? all) : []);
  };

  return {
    /** For the requests; empty for all. */
    languages: applied ?? [],
    openSheet: () => onLanguageModalActionHandler(true),
    sheet: {
      languagesData,
      selectedLangs,
      isModalVisible,
      setIsModalVisible: onLanguageModalActionHandler,
      onAllLanguageSelection: (wasAllChosen: boolean) => setSelectedLangs(wasAllChosen ? [] : all),
      onLanguageSelection: (id: NewsId) =>
        setSelectedLangs((chosen) =>
          chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id],
        ),
      onLanguageSelectionApplied: () => {
        setApplied(selectedLangs);
        onLanguageModalActionHandler(false);
      },
    },
  };
}
