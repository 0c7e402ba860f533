/*
 * Draws the home section with the farmer's selected crops: a header row with an edit control and,
 * beyond two crops, a toggle, then either crop tiles or an invitation to choose some. The list is
 * read from the auth part of the store, while its folded or unfolded state lives in the component.
 * The edit control and the empty box both call editCropHandler; the tiles share
 * onCropPressNavigation. The header stands outside the ErrorBoundary, so a tile that throws while
 * rendering leaves the title and the edit control in place.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ErrorBoundary, Icon, Touchable } from '@/components';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, deviceDimensions, fitFontSize, globalStyles, touchTarget } from '@/core/theme';

import { logHomeEvent } from '../logHomeEvent';
import { editCropHandler, onCropPressNavigation } from '../taps';
import { CropProgressTile } from './CropProgressTile';

/** As many as show without a tap. */
const firstCrops = 2;

/** The farmer's crops and the way to choose others. */
export function MyCrops() {
  // The selector hands out the stored array itself, so a new reference in the store is what
  // redraws the section. It must be an array: its length is read without a guard, and length 0
  // leads to the invitation.
  const crops = useAppSelector(({ auth }) => auth.selectedCrops);
  // A remount starts folded again. A shrinking list doesn't reset it: with two crops left the
  // toggle goes, and both states show the same tiles.
  const [showsAll, setShowsAll] = useState(false);

  const onToggleCropsHandler = () => {
    // Logged before the state flips, so the name tells what the tap asks for: folded with five
    // crops it is 'showmore', and then all five appear.
    logHomeEvent('home_crops_toggle', showsAll ? 'showless' : 'showmore');
    setShowsAll(!showsAll);
  };
  // With three crops, slice(0, 2) leaves two tiles and the toggle appears; with two, the slice is
  // the whole list and there is no toggle.
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Text
          style={[globalStyles.titleStyle, { fontSize: fitTitle(appStrings.mycrops) }]}
          accessibilityRole="header"
        >
          {appStrings.mycrops}
        </Text>
        <Touchable
          style={styles.control}
          onPress={editCropHandler}
          testID="tag_edit_crops"
          accessibilityLabel={`${appStrings.edit} ${appStrings.mycrops}`}
        >
          <Icon name="edit" size={16} color={appColors.sfPrimaryColor} />
          <Text style={[globalStyles.defaultText, styles.link]}>{appStrings.edit}</Text>
        </Touchable>
        {crops.length > firstCrops && (
          <Touchable
            style={[styles.control, styles.toggle]}
            onPress={onToggleCropsHandler}
            testID="showMore"
            accessibilityLabel={showsAll ? appStrings.showless : appStrings.showmore}
          >
            <Text style={globalStyles.textButton}>
              {showsAll ? appStrings.showless : appStrings.showmore}
            </Text>
            <Icon
              name={showsAll ? 'expand-less' : 'expand-more'}
              size={20}
              color={appColors.sfSecondaryText}
            />
          </Touchable>
        )}
      </View>
      <ErrorBoundary errorTitle={appStrings.errorboundarycrop}>
        {crops.length ? (
          <View style={styles.tiles}>
            {(showsAll ? crops : crops.slice(0, firstCrops)).map((crop) => (
              <CropProgressTile key={crop.id} cropData={crop} onCropPress={onCropPressNavigation} />
            ))}
          </View>
        ) : (
          <Touchable
            style={styles.none}
            onPress={editCropHandler}
            accessibilityLabel={appStrings.selectcropstoadvisory}
          >
            <Text style={[globalStyles.defaultBoldText, styles.noneText]}>
              {appStrings.nousercrops}
            </Text>
            <Text style={[globalStyles.defaultSmallText, styles.noneText]}>
              {appStrings.selectcropstoadvisory}
            </Text>
          </Touchable>
        )}
      </ErrorBoundary>
    </View>
  );
}

/** It shares its line with both controls. */
const fitTitle = (title: string) =>
  fitFontSize(title, globalStyles.titleStyle.fontSize, deviceDimensions.deviceWidth - 245, 1);

/**
 * The auto margin of the toggle takes up the free width of its line and so pushes it to the right
 * edge. Wider gaps or controls here also need another number in fitTitle, which on a 360 wide
 * screen reckons with 360 - 245 = 115 for the title.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: 15, paddingBottom: 12, backgroundColor: appColors.white },
  // With large letters the last control moves below.
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10 },
  control: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: touchTarget },
  toggle: { marginLeft: 'auto' },
  link: { color: appColors.sfPrimaryColor },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  noneText: { textAlign: 'center' },
  none: {
    alignItems: 'center',
    gap: 4,
    padding: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appColors.borderColor,
  },
});
