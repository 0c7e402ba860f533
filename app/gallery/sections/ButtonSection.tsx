/*
 * Lays out the buttons, chips and tiles of the kit in their different states. Most of them are
 * fixed by their props; the first button and the row of ZUDChipsButton answer to a press through
 * the two states held here.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import {
  Icon,
  SelectionTile,
  ZUDButton,
  ZUDChips,
  ZUDChipsButton,
  ZUDFilterButtons,
  ZUDFloatingButton,
  ZUDLink,
  ZUDSmallButton,
} from '@/components';
import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';
import { images } from '@/src/assets/images';

import { addressOf } from '../samples';
import { Specimen } from '../Specimen';

export function ButtonSection() {
  // Belongs to the first button alone. The last ZUDButton has isLoading set for good, so that
  // state can be looked at without a press.
  const [isLoading, setIsLoading] = useState(false);
  // Holds the position of the chosen chip as text. At the start '1' matches index 1, the second
  // chip, which has the sold-out text.
  const [chosen, setChosen] = useState('1');
  // Stands in for real work: the button loads for two seconds and then returns to rest.
  const load = () => {
    setIsLoading(true);
    setTimeout(() => setIsLoading(false), 2000);
  };
  // The ZUDChipsButton row uses its titles as keys, so the three texts must differ in each
  // language. SelectionTile takes its picture as an address, hence addressOf around the bundled
  // image; the second tile has no picture, and its onRemove does nothing. ZUDFilterButtons appears
  // twice, at rest and loading.
  return (
    <>
      <Specimen title="ZUDButton" style={styles.column}>
        <ZUDButton id="load" title={appStrings.apply} onSelect={load} isLoading={isLoading} />
        <ZUDButton title={appStrings.buynow} buttonColor={appColors.sfSecondaryColor} />
        <ZUDButton
          title={appStrings.buynow}
          buttonColor={appColors.sfSecondaryColor}
          isReady={false}
        />
        <ZUDButton
          title={appStrings.addtocart}
          buttonColor={appColors.sfSecondaryColor}
          disableLeafCurve
        />
        <ZUDButton
          title={appStrings.apply}
          disableLinearGradient={false}
          btnStyle={styles.rounded}
        />
        <ZUDButton isLoading title={appStrings.apply} buttonColor={appColors.bodyColor} />
      </Specimen>
      <Specimen title="ZUDSmallButton, ZUDFloatingButton, ZUDLink" style={styles.row}>
        <ZUDSmallButton title={appStrings.apply} />
        <ZUDFloatingButton title={appStrings.selectcrop} hasIcon iconName="add" />
        <ZUDFloatingButton title={appStrings.search} hasIcon imagePath={images.editIcon} />
        <ZUDLink title={appStrings.viewall} />
      </Specimen>
      <Specimen title="ZUDChipsButton" style={styles.wrap}>
        {[appStrings.selectcrop, appStrings.soldout, appStrings.search].map((title, index) => (
          <ZUDChipsButton
            key={title}
            title={title}
            isSelected={chosen === String(index)}
            onPressHandler={() => setChosen(String(index))}
          />
        ))}
      </Specimen>
      <Specimen title="ZUDChips" style={styles.row}>
        <ZUDChips item={{ name: '500 ml' }} />
        <ZUDChips item={{ name: '1 l' }} isActive />
        <ZUDChips
          item={{ name: '5 l' }}
          isActive
          chipContainerStyle={styles.filled}
          innerTextStyle={styles.white}
          iconComponent={<Icon name="local-offer" size={16} color={appColors.white} />}
        />
      </Specimen>
      <Specimen title="SelectionTile" style={styles.tray}>
        <SelectionTile title={appStrings.selectcrop} imageUrl={addressOf(images.farmerIcon)} />
        <SelectionTile title={appStrings.search} onRemove={() => undefined} />
      </Specimen>
      <Specimen title="ZUDFilterButtons">
        <ZUDFilterButtons resetButtonTitle={appStrings.reset} applyButtonTitle={appStrings.apply} />
        <ZUDFilterButtons
          resetButtonTitle={appStrings.reset}
          applyButtonTitle={appStrings.apply}
          loading
        />
      </Specimen>
    </>
  );
}

/**
 * Unlike row, wrap sets no gap, so any space between those chips has to come from the chips
 * themselves. The same holds for the tiles in tray from side to side, as it sets just a rowGap.
 * The styles filled and white belong together: they give the third ZUDChips white text on green.
 */
const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  wrap: { flexDirection: 'row', flexWrap: 'wrap' },
  tray: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 8,
    padding: 12,
    backgroundColor: appColors.clearDay,
  },
  rounded: { borderRadius: 10 },
  filled: { backgroundColor: appColors.mediumGreen },
  white: { color: appColors.white },
});
