import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Touchable, useMediaAddress, ZUDImage, ZUDImageViewer } from '@/components';
import { useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { PhotoTitle } from '@/features/advisory';
import { Html } from '@/platform/html';

interface UndetectedViewProps {
  uploadedImage: string;
  /** An expert has said something of the photo; else the page tells that nothing was found. */
  isExplained: boolean;
  onBack: () => void;
  children: ReactNode;
}

/** An earlier photo in which no disease was found: that doesn't say that the plant is well. */
export function UndetectedView({
  uploadedImage,
  isExplained,
  onBack,
  children,
}: UndetectedViewProps) {
  const [isViewerOpen, setIsViewerOpen] = useState(false);
  const url = useMediaAddress(uploadedImage);
  const explanation = useAppSelector(
    ({ auth }) =>
      auth.appSettings.cropDoctorContent?.translations?.[auth.selectedLanguage]
        ?.cognitiveDetectionText ?? '',
  );
  return (
    <View style={styles.page}>
      <Touchable
        pressedOpacity={0.9}
        onPress={() => setIsViewerOpen(true)}
        testID="uploadedPhoto"
        accessibilityLabel={appStrings.image}
      >
        <ZUDImage imageUrl={uploadedImage} imageStyle={styles.photo} />
      </Touchable>
      <PhotoTitle title={appStrings.diseasedata} onBack={onBack} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {!isExplained && <Html html={explanation} textStyle={globalStyles.defaultText} />}
        {children}
      </ScrollView>
      <ZUDImageViewer
        imagesArray={[{ url }]}
        modalVisibleFlag={isViewerOpen}
        setModalVisibleFlag={setIsViewerOpen}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.white },
  photo: { width: '100%', height: 220, backgroundColor: appColors.bodyColor },
  content: { padding: 15, paddingBottom: 30 },
});
