/*
 * Reads the pests and diseases of one stage of a crop and lays them out as tiles in two columns.
 * The crop and the stage type from the route decide what is read, while the stage name serves only
 * as heading. A tap logs the disease and hands the whole object to the next screen, which can draw
 * it without a read of its own.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { ReadState, useRead, ZUDScreen } from '@/components';
import { logUserEvent } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { formatFlatListData } from '@/core/utils';

import { getPestsByCropIdWithStagesApi } from '../actions';
import { StageHeading } from '../components/Pests';
import { StageTile, stageTileWidth } from '../components/StageTile';
import type { DiesaseInfo } from '../types';

/** All pests and diseases that may come in one stage of a crop. */
export default function DetailPestsData({ navigation, route }: ScreenProps<'DetailPestsData'>) {
  const { cropId, typeId, stageName } = route.params;
  const dispatch = useAppDispatch();
  const language = useLanguage();
  // The language is among the keys because the texts come in it; switching it reads the list
  // again.
  const pests = useRead([cropId, typeId, language], (signal) =>
    dispatch(getPestsByCropIdWithStagesApi(cropId, typeId, signal)),
  );

  const onPestsStageClickHandler = (disease: DiesaseInfo) => {
    logUserEvent('crop_protection_disease', disease.id, 'disease');
    navigation.navigate('PestsDiseasesInfo', { disease });
  };

  return (
    <ZUDScreen errorTitle={appStrings.errorboundarypestcare} header="light">
      <ReadState read={pests}>
        {(found) => (
          <FlatList
            data={formatFlatListData(found, COLUMNS)}
            numColumns={COLUMNS}
            columnWrapperStyle={styles.row}
            contentContainerStyle={styles.page}
            ListHeaderComponent={<StageHeading title={stageName} />}
            renderItem={({ item }) =>
              'empty' in item ? (
                <View style={styles.blank} />
              ) : (
                <StageTile disease={item} onSelect={onPestsStageClickHandler} />
              )
            }
          />
        )}
      </ReadState>
    </ZUDScreen>
  );
}

/**
 * The filling of the data and the list itself must use the same number. Five pests take three
 * rows, the last with one blank as wide as a tile; without it the lone tile would be spread to the
 * middle of its row.
 */
const COLUMNS = 2;

const styles = StyleSheet.create({
  page: { gap: 20, paddingVertical: 15 },
  blank: { width: stageTileWidth },
  row: { justifyContent: 'space-evenly' },
});
