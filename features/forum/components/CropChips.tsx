/*
 * Shows a sideways scrolling row of crop chips that limit the feed. The crops are fetched for the
 * signed-in user and the selected language, while the choice itself belongs to the parent: a press
 * reports the id and the chips change once a new chosen list comes down.
 */
import { memo, useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { ZUDChipsButton } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';

import { useGetRpChipsFilterQuery } from '../api';

interface CropChipsProps {
  /**
   * May hold the id 'all', which marks the first chip; that chip is chosen by the same test as the
   * crops.
   */
  chosen: readonly string[];
  onPress: (cropId: string) => void;
}

/** Limits the feed to crops. The chosen ones stand first. */
export const CropChips = memo(function CropChips({ chosen, onPress }: CropChipsProps) {
  const userId = useAppSelector(({ auth }) => auth.userId);
  const language = useAppSelector(({ auth }) => auth.selectedLanguage);
  const isConnected = useAppSelector(({ auth }) => auth.isConnectedToNetwork);
  // Nothing is requested without a user id or a connection. As long as there is no data the empty
  // default applies, and the row holds just the 'all' chip.
  const {
    data: crops = [],
    isError,
    error,
  } = useGetRpChipsFilterQuery({ userId, language }, { skip: !userId || !isConnected });
  useEffect(() => {
    // The effect also runs on mount and when an error clears; both end here.
    if (!isError) return;
    const address = `${apiEndpoints.getRPFiltersUrl}?userId=${userId}`;
    recordErrorHandler(error, `rpFiltersFetchAPI | API: ${address}`);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each failure
  }, [isError]);
  const isChosen = ({ id }: { id: string }) => chosen.includes(id);
  // Each half keeps the order of the fetched list. With crops a, b, c and c chosen, the row reads
  // all, c, a, b.
  const inOrder = [...crops.filter(isChosen), ...crops.filter((crop) => !isChosen(crop))];
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.bar}
      contentContainerStyle={styles.row}
      testID="cropChips"
    >
      {[{ id: 'all', name: appStrings.allcrops }, ...inOrder].map((crop) => (
        <ZUDChipsButton
          key={crop.id}
          title={crop.name}
          isSelected={isChosen(crop)}
          onPressHandler={() => onPress(crop.id)}
          chipContainerStyle={styles.chip}
        />
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  bar: { flexGrow: 0, backgroundColor: appColors.white },
  row: { gap: 8, paddingVertical: 10, paddingHorizontal: 15 },
  chip: { marginRight: 0, marginBottom: 0 },
});
