import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Icon, Touchable, ZUDImage } from '@/components';
import { getDateMonthYearFromDateTimeWithSpace } from '@/core/dates';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, isNarrowPhone, shadow } from '@/core/theme';
import { Html } from '@/platform/html';

import type { CropDocResult } from '../types';

interface ResultCardProps {
  result: CropDocResult;
  onPress: (result: CropDocResult) => void;
}

const previewLines = { p: 2, ol: 2, li: 1 };

/** An earlier diagnosis in the history. */
export const ResultCard = memo(function ResultCard({ result, onPress }: ResultCardProps) {
  const { imageUrl, createdOn, updateMsg, suggestion, diagnosisDetails } = result;
  const [disease] = diagnosisDetails;
  return (
    <Touchable
      pressedOpacity={0.9}
      onPress={() => onPress(result)}
      testID="cropDoctorResult"
      style={styles.card}
    >
      <View style={styles.photoBox}>
        <ZUDImage
          imageUrl={imageUrl}
          resizeMode={disease ? 'cover' : 'contain'}
          imageStyle={styles.photo}
        />
        {!!updateMsg && <Badge />}
      </View>
      <View style={styles.texts}>
        <Text style={[globalStyles.defaultSmallText, styles.date]}>
          {getDateMonthYearFromDateTimeWithSpace(createdOn)}
        </Text>
        <Text style={[globalStyles.titleStyle, styles.heading]}>
          {disease ? disease.causeInfo[0]?.name : appStrings.description}
        </Text>
        {disease ? (
          <Html
            html={disease.description}
            textStyle={globalStyles.defaultText}
            lines={previewLines}
          />
        ) : (
          <Text style={globalStyles.defaultText} numberOfLines={2}>
            {suggestion}
          </Text>
        )}
        <View style={styles.details}>
          <Text style={globalStyles.textButton}>{appStrings.viewdetails}</Text>
          <Icon name="chevron-right" size={26} color={appColors.sfSecondaryText} />
        </View>
      </View>
    </Touchable>
  );
});

/** An expert has looked at the photo too. */
const Badge = () => (
  <View style={styles.badge} testID="expertBadge">
    <View style={styles.chip}>
      <Icon set="community" name="check-decagram-outline" size={30} color={appColors.white} />
    </View>
    <Text style={[globalStyles.defaultText, styles.badgeText]}>{appStrings.qvDoctor}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginTop: 15,
    marginHorizontal: 15,
    borderRadius: 10,
    backgroundColor: appColors.white,
    ...shadow(6),
  },
  photoBox: {
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    overflow: 'hidden',
    backgroundColor: appColors.clearDay,
  },
  photo: { width: '100%', height: isNarrowPhone ? 160 : 180 },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 15,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 12,
    borderTopLeftRadius: 18,
    borderBottomLeftRadius: 18,
    backgroundColor: appColors.sfSecondaryText,
  },
  chip: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
  badgeText: { marginLeft: 4, fontFamily: appFonts.mediumFont, color: appColors.white },
  texts: { padding: 12, gap: 4 },
  date: { color: appColors.nevada },
  heading: { color: appColors.sfPrimaryColor },
  details: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
});
