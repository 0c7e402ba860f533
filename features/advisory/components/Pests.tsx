/*
 * Reads the pest groups of a crop and lists them, each as a heading above a rail of tiles. `Pests`
 * owns the read and spreads its result into the list, which draws a `PestGroup` for each item.
 * Presses travel back up through two handlers: a disease tile hands over the whole disease, the
 * last tile of a full group the ids and the name needed to show more.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { Icon, Touchable, useRead, ZUDList } from '@/components';
import { useAppDispatch } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { images } from '@/src/assets/images';

import { getPestsByCropDataApi } from '../actions';
import type { CropData, DiesaseInfo, PestStageGroup } from '../types';

import { StageTile, stageTileWidth } from './StageTile';
import { TileRail } from './TileRail';

interface PestsProps {
  cropData: CropData;
  onPestsStageClickHandler: (disease: DiesaseInfo) => void;
  onShowMorePestDataClickHandler: (cropId: string, groupId: string, typeName: string) => void;
}

/** The service sends so many at most: behind a full group there can be more. */
const FULL_GROUP = 4;
/**
 * Stands among the diseases of a rail as a plain string, so `typeof` tells it from a disease
 * object. It is the tile's id as well and must not equal the id of a disease.
 */
const VIEW_ALL = 'viewAll';

/** The pests and diseases of a crop, stage by stage. */
export function Pests({ cropData, ...handlers }: PestsProps) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  // Crop and language together identify the read, so groups in one language aren't taken for those
  // in another. The `signal` is passed on to the action so that the read can be aborted.
  const groups = useRead([cropData.id, language], (signal) =>
    dispatch(getPestsByCropDataApi(cropData.id, signal)),
  );
  return (
    <ZUDList
      {...groups}
      testID="pestGuide"
      emptyText={appStrings.pestcomingsoon}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
      renderItem={({ item }) => <PestGroup group={item} cropId={cropData.id} {...handlers} />}
    />
  );
}

/**
 * Takes the handler types over from `PestsProps`, so they are written once; of the crop a group
 * needs only the id.
 */
interface PestGroupProps extends Omit<PestsProps, 'cropData'> {
  group: PestStageGroup;
  cropId: string;
}

function PestGroup({
  group: { id, typeName, diseaseexcel: diseases },
  cropId,
  onPestsStageClickHandler,
  onShowMorePestDataClickHandler,
}: PestGroupProps) {
  // With four diseases the rail gets five items, the last being `VIEW_ALL`; with three it gets
  // just those three. A group that has exactly four in all gets the extra tile too, since the
  // count can't tell the cases apart. The spread makes a new array and leaves the group's own list
  // as it was read.
  return (
    <View>
      <StageHeading title={typeName} />
      <TileRail
        items={diseases.length === FULL_GROUP ? [...diseases, VIEW_ALL] : diseases}
        getId={(tile) => (typeof tile === 'string' ? tile : tile.id)}
        tileWidth={stageTileWidth}
        renderTile={(tile) =>
          typeof tile === 'string' ? (
            <ViewAllTile
              label={`${appStrings.viewall}, ${typeName}`}
              onPress={() => onShowMorePestDataClickHandler(cropId, id, typeName)}
            />
          ) : (
            <StageTile disease={tile} onSelect={onPestsStageClickHandler} />
          )
        }
        style={styles.tiles}
      />
    </View>
  );
}

/**
 * The label adds the name of the stage to the visible words, so a screen reader can tell the tiles
 * of several groups apart.
 */
const ViewAllTile = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touchable
    onPress={onPress}
    testID="viewAllPests"
    accessibilityLabel={label}
    style={styles.viewAll}
  >
    <Image source={images.viewAllImage} resizeMode="contain" style={styles.viewAllImage} />
    <View style={globalStyles.rowItemCenter}>
      <Text style={globalStyles.defaultBoldText}>{appStrings.viewall}</Text>
      <Icon name="chevron-right" size={20} />
    </View>
  </Touchable>
);

/** Name of a stage, over what may come in it. */
export function StageHeading({ title }: { title: string }) {
  return (
    <View style={styles.heading}>
      <Text style={globalStyles.titleStyle} accessibilityRole="header">
        {title}
      </Text>
      <Text style={[globalStyles.defaultText, styles.subtitle]}>{appStrings.mayappearduring}</Text>
    </View>
  );
}

/**
 * `viewAll` takes `stageTileWidth` because the rail is told that same `tileWidth` for its items,
 * and this tile is one of them.
 */
const styles = StyleSheet.create({
  page: { paddingVertical: 15 },
  heading: { paddingHorizontal: 15 },
  subtitle: { marginTop: 2, color: appColors.nevada },
  tiles: { paddingHorizontal: 15, paddingTop: 10, paddingBottom: 22 },
  viewAll: {
    width: stageTileWidth,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderRadius: 10,
    backgroundColor: appColors.clearDay,
  },
  viewAllImage: { width: 60, height: 60 },
});
