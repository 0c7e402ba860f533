import { StyleSheet, Text, View } from 'react-native';

import { appColors, globalStyles, isNarrowPhone } from '@/core/theme';

import { Icon } from '../icons/Icon';
import { ZUDImage } from '../media/ZUDImage';
import { Touchable } from './Touchable';

interface SelectionTileProps {
  id?: string;
  title?: string;
  imageUrl?: string;
  /** Without it the tag only shows what was chosen. */
  onRemove?: () => void;
}

/** Tag of a chosen item. */
export function SelectionTile({ id, title, imageUrl, onRemove }: SelectionTileProps) {
  const content = (
    <>
      {!!imageUrl && <ZUDImage imageUrl={imageUrl} imageStyle={globalStyles.icon20} />}
      <Text style={[globalStyles.defaultText, styles.title]}>{title}</Text>
      {onRemove && <Icon name="close" size={14} color={appColors.disableText} />}
    </>
  );
  if (!onRemove) {
    return (
      <View style={styles.tag} testID={id}>
        {content}
      </View>
    );
  }
  return (
    <Touchable
      style={styles.tag}
      onPress={() => onRemove()}
      testID={id}
      accessibilityLabel={title}
      hitSlop={{ top: 6, bottom: 6 }}
    >
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 6,
    minHeight: 32,
    paddingVertical: 6,
    paddingHorizontal: 8,
    marginRight: isNarrowPhone ? 8 : 10,
    borderRadius: 4,
    backgroundColor: appColors.white,
  },
  title: { flexShrink: 1 },
});
