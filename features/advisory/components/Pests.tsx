import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { Icon, Touchable, useRead, Whoops } from '@/components';
import { useAppDispatch } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { images } from '@/src/assets/images';

import { getPestsByCropDataApi } from '../actions';
import type { CropData, DiesaseInfo, PestStageGroup } from '../types';

import { ReadState } from './ReadState';
import { StageTile, stageTileWidth } from './StageTile';

interface PestsProps {
  cropData: CropData;
  onPestsStageClickHandler: (groupId: string, diseaseId: string, disease: DiesaseInfo) => void;
  onShowMorePestDataClickHandler: (cropId: string, groupId: string, typeName: string) => void;
}

/** The service sends so many at most: behind a full group there can be more. */
const FULL_GROUP = 4;

/** The pests and diseases of a crop, stage by stage. */
export function Pests({ cropData, ...handlers }: PestsProps) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const groups = useRead([cropData.id, language], (signal) =>
    dispatch(getPestsByCropDataApi(cropData.id, signal)),
  );
  return (
    <ReadState read={groups}>
      {(found) =>
        found.length ? (
          <ScrollView
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.page}
            testID="pestGuide"
          >
            {found.map((group) => (
              <PestGroup key={group.id} group={group} cropId={cropData.id} {...handlers} />
            ))}
          </ScrollView>
        ) : (
          <Whoops title={appStrings.pestcomingsoon} />
        )
      }
    </ReadState>
  );
}

interface PestGroupProps extends Omit<PestsProps, 'cropData'> {
  group: PestStageGroup;
  cropId: string;
}

function PestGroup({
  group: { id, typeName, diseaseexcel },
  cropId,
  onPestsStageClickHandler,
  onShowMorePestDataClickHandler,
}: PestGroupProps) {
  const diseases = diseaseexcel ?? [];
  return (
    <View>
      <StageHeading title={typeName} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tiles}
      >
        {diseases.map((disease) => (
          <StageTile
            key={disease.id}
            disease={disease}
            onSelect={(pressed) => onPestsStageClickHandler(id, pressed.id, pressed)}
          />
        ))}
        {diseases.length === FULL_GROUP && (
          <Touchable
            onPress={() => onShowMorePestDataClickHandler(cropId, id, typeName)}
            testID="viewAllPests"
            accessibilityLabel={`${appStrings.viewall}, ${typeName}`}
            style={styles.viewAll}
          >
            <Image source={images.viewAllImage} resizeMode="contain" style={styles.viewAllImage} />
            <View style={globalStyles.rowItemCenter}>
              <Text style={globalStyles.defaultBoldText}>{appStrings.viewall}</Text>
              <Icon name="chevron-right" size={20} />
            </View>
          </Touchable>
        )}
      </ScrollView>
    </View>
  );
}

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

const styles = StyleSheet.create({
  page: { paddingVertical: 15 },
  heading: { paddingHorizontal: 15 },
  subtitle: { marginTop: 2, color: appColors.nevada },
  tiles: { gap: 12, paddingHorizontal: 15, paddingTop: 10, paddingBottom: 22 },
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
