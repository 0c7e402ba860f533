/*
 * Shows one crop: a head with its progress, and tabs for advice, guide, protection and fertiliser.
 * CropInfo only gives CropPage a key, so that a new value remounts it and forgets the tab shown
 * before. CropPage looks the crop up in the store, first among the farmer's own and then in the
 * sorted list that it reads itself, and hands it to the tabs. The tabs report presses through
 * callbacks, while the navigation and the logging of those presses happen in CropPage.
 */
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import {
  Error,
  useRead,
  useTimesOpened,
  ZUDActivityIndicator,
  ZUDHeaderButton,
  ZUDImage,
  ZUDProgressBar,
  ZUDStatusBar,
  ZUDTopTabs,
} from '@/components';
import { logUserEvent } from '@/core/analytics';
import { getDateMonthYearFromDateTimeWithSpace } from '@/core/dates';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings, useLanguage } from '@/core/strings';
import { appColors, globalStyles, isNarrowPhone } from '@/core/theme';
import { getCropDetailsByCropId } from '@/core/utils';

import { fetchSortedCropsByIdApi } from '../actions';
import { hasSowingDate, isOtherCrop } from '../cropFacts';
import { getCropTabs, type CropTabName } from '../cropTabs';
import { calculateProgressBarData } from '../season';
import { useTimeOfLook } from '../hooks/useTimeOfLook';
import type { CropData, DiesaseInfo, TaskData } from '../types';

import { CropAdvisory } from './CropAdvisory';
import { CropGuide } from './CropGuide';
import { FertiliserCalculator } from './FertiliserCalculator';
import { Pests } from './Pests';

/**
 * Two routes share this page. Whether there is crop care comes as a prop and not from the route's
 * params, and it decides which tabs getCropTabs returns.
 */
type CropInfoProps = ScreenProps<'CropInfoWithCropCare' | 'CropInfoWithoutCropCare'> & {
  hasCropCare: boolean;
};

/** One crop with all that the app knows of it. Opened again, it begins on the tab asked for. */
export function CropInfo(props: CropInfoProps) {
  return <CropPage key={useTimesOpened()} {...props} />;
}

/** Its head, and the tabs. */
function CropPage({ navigation, route, hasCropCare }: CropInfoProps) {
  const { cropId, defaultTabCode, headerTitle, cropInfoTabCode } = route.params;
  const dispatch = useAppDispatch();
  const language = useLanguage();
  // The season has gone on since she looked last.
  useTimeOfLook();
  // The crop isn't taken from this result. The thunk puts the list in the store, where the
  // selector for catalogueCrop finds it; the result itself only tells whether the read has
  // finished or failed.
  const sortedCrops = useRead(language, (signal) => dispatch(fetchSortedCropsByIdApi(signal)));
  // Both conditions must hold: the route says that it is the farmer's crop, and it is still among
  // the selected ones. Opened without that flag, the page treats the crop as not hers even if she
  // has it.
  const ownCrop = useAppSelector(({ auth }) =>
    route.params.isUserCrop
      ? getCropDetailsByCropId<CropData>(auth.selectedCrops, cropId)
      : undefined,
  );
  const catalogueCrop = useAppSelector(({ cropAdvisory }) =>
    getCropDetailsByCropId<CropData>(cropAdvisory.sortedCrops, cropId),
  );
  // She can take it out of her crops while its page lies beneath: then it is one of the others.
  const isUserCrop = !!ownCrop;
  const cropData = ownCrop ?? catalogueCrop;

  const tabs = getCropTabs(hasCropCare);
  const [shownTab, setShownTab] = useState<CropTabName>();
  // No tab is known until ZUDTopTabs reports the first one. Until then the title and the tab code
  // come from the route's params.
  const shown = tabs.find(({ name }) => name === shownTab);
  const title = shown ? appStrings[shown.title] : headerTitle;
  const tabCode = shown?.code ?? cropInfoTabCode;
  // A layout effect, so the header changes together with the tab and not a frame later. The tab
  // code is a dependency because the button's handler carries it to CropSelection; left out, the
  // button would pass on the code of an earlier tab.
  useLayoutEffect(() => {
    navigation.setOptions({
      title,
      headerRight: () => (
        <ZUDHeaderButton
          title={appStrings.selectcrop}
          backgroundColor={appColors.sfSecondaryColor}
          color={appColors.black}
          onSelect={() => navigation.navigate('CropSelection', { tabCode })}
        />
      ),
    });
  }, [navigation, title, tabCode]);

  // Looked at only while the crop is missing, so a failed refresh doesn't hide one that the store
  // already has. A read that succeeded without bringing this crop also counts as an error, since
  // waiting longer wouldn't make it appear.
  if (!cropData) {
    return sortedCrops.hasFailed || sortedCrops.data ? (
      <Error errorMsg={appStrings.errorsortedcrops} tryAgainHandler={sortedCrops.reload} />
    ) : (
      <ZUDActivityIndicator iconSize="large" />
    );
  }

  const onTabChangeHandler = (name: CropTabName) => {
    setShownTab(name);
    const tab = tabs.find((other) => other.name === name);
    // The event carries the title in the language shown, or an empty text when the name matches
    // none of the current tabs.
    logUserEvent('crop_info_tabs', null, tab ? appStrings[tab.title] : '');
  };
  const cropGuideDetailHandler = (taskData: TaskData) => {
    logUserEvent('crop_care_task', taskData.id, 'task');
    navigation.navigate('CropGuideDetails', { taskData });
  };
  const onPestsStageClickHandler = (disease: DiesaseInfo) => {
    logUserEvent('crop_protection_disease', disease.id, 'disease');
    navigation.navigate('PestsDiseasesInfo', { disease });
  };

  const crop = { cropData, isUserCrop };
  const onCropDetailsPress = () => navigation.navigate('CropProfile', { cropId });
  // Holds an element for each tab name, also for those that this route doesn't show; only the ones
  // that getCropTabs lists are handed on. The satisfies clause makes a tab name without content a
  // type error.
  const contents = {
    advisoryTab: <CropAdvisory {...crop} {...{ onCropDetailsPress, cropGuideDetailHandler }} />,
    guideTab: <CropGuide {...crop} cropGuideDetailHandler={cropGuideDetailHandler} />,
    protectionTab: (
      <Pests
        cropData={cropData}
        onPestsStageClickHandler={onPestsStageClickHandler}
        onShowMorePestDataClickHandler={(id, typeId, stageName) =>
          navigation.navigate('DetailPestsData', { cropId: id, typeId, stageName })
        }
      />
    ),
    calculatorTab: <FertiliserCalculator {...crop} onCropDetailsPress={onCropDetailsPress} />,
  } satisfies Record<CropTabName, React.ReactNode>;

  return (
    <View style={styles.page}>
      <ZUDStatusBar barStyle="dark-content" backgroundColor={appColors.white} />
      <CropHead {...crop} />
      <ZUDTopTabs
        firstTab={defaultTabCode}
        onShow={onTabChangeHandler}
        tabs={tabs.map((tab) => ({
          name: tab.name,
          title: appStrings[tab.title],
          errorTitle: appStrings[tab.errorTitle],
          content: contents[tab.name],
        }))}
      />
    </View>
  );
}

function CropHead({ cropData, isUserCrop }: { cropData: CropData; isUserCrop: boolean }) {
  const { cropName, extraAttributes, sowingDate, durationWeeks } = cropData;
  const isInSeason = isUserCrop && !isOtherCrop(cropData);
  // A fraction, not a percentage: 0.426 is written as 43% while the bar gets 0.426. The fallback
  // turns false, for a crop without a sowing date, and NaN into 0, so the text never reads "NaN%".
  const progress =
    (hasSowingDate(cropData) && calculateProgressBarData(sowingDate, durationWeeks)) || 0;
  return (
    <View style={styles.head}>
      <ZUDImage imageUrl={extraAttributes?.imageUrl} imageStyle={styles.picture} />
      <View style={styles.headTexts}>
        <Text style={globalStyles.titleStyle}>{cropName}</Text>
        {isInSeason && hasSowingDate(cropData) && (
          <Text style={[globalStyles.defaultText, styles.sowing]}>
            {`${appStrings.sowingdate}   ${getDateMonthYearFromDateTimeWithSpace(sowingDate)}`}
          </Text>
        )}
        {isInSeason && (
          <>
            <Text style={[globalStyles.defaultSmallText, styles.percent]} testID="cropProgress">
              {`${Math.round(progress * 100)}%`}
            </Text>
            <ZUDProgressBar progressData={progress} />
          </>
        )}
      </View>
    </View>
  );
}

/**
 * Worked out once when the module loads, so the picture keeps this size for as long as the app
 * runs.
 */
const side = isNarrowPhone ? 30 : 40;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.white },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 15,
    paddingBottom: 10,
  },
  picture: { width: side, height: side },
  headTexts: { flex: 1 },
  sowing: { color: appColors.nevada },
  percent: { textAlign: 'right', marginBottom: 3 },
});
