/*
 * Sets a picture above a form and sizes the picture by the space the form leaves. Two layout
 * callbacks measure the scroll area and the form, and each new measure renders the page again with
 * a new picture height. The form's own height doesn't depend on the picture, so the measuring
 * settles.
 */
import { useState, type ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ErrorBoundary, KeyboardSpace, ZUDStatusBar, useFootRoom } from '@/components';
import { appColors, deviceDimensions, globalStyles } from '@/core/theme';

interface SignInPageProps {
  picture: ImageSourcePropType;
  errorTitle: string;
  children?: ReactNode;
}

/**
 * The upper limit for the picture, however much room is left.
 */
const fullHeight = globalStyles.farmerWithPlouge.height;
/** Less than this shows no more than a strip of the picture. */
const leastHeight = 120;

/** The picture gives way to the form, so that field and button stay in sight above the keyboard. */
function getPictureHeight(room: number, formHeight: number): number {
  // With room 580 and a form of 400, 180 is left for the picture, if the full height allows it.
  // With room 450 only 50 is left, so the picture goes altogether. A form taller than the room
  // gives a negative number, which also becomes 0.
  const left = Math.min(fullHeight, room - formHeight);
  return left < leastHeight ? 0 : left;
}

/** A picture above a short form. */
export function SignInPage({ picture, errorTitle, children }: SignInPageProps) {
  const { top } = useSafeAreaInsets();
  const bottom = useFootRoom();
  // The device height stands in until the first layout reports the real one.
  const [room, setRoom] = useState<number>(deviceDimensions.deviceHeight);
  const [formHeight, setFormHeight] = useState(0);
  return (
    <KeyboardSpace style={[styles.page, { paddingTop: top }]}>
      <ZUDStatusBar barStyle="light-content" backgroundColor={appColors.sfPrimaryColor} />
      <ErrorBoundary errorTitle={errorTitle}>
        <ScrollView
          style={styles.sheet}
          keyboardShouldPersistTaps="handled"
          onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
        >
          <Image
            source={picture}
            resizeMode="cover"
            style={{
              width: deviceDimensions.deviceWidth,
              height: getPictureHeight(room, formHeight),
            }}
            accessible={false}
          />
          <View
            style={[styles.form, { paddingBottom: 20 + bottom }]}
            onLayout={({ nativeEvent }) => setFormHeight(nativeEvent.layout.height)}
          >
            {children}
          </View>
        </ScrollView>
      </ErrorBoundary>
    </KeyboardSpace>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appColors.sfPrimaryColor },
  sheet: { flex: 1, backgroundColor: appColors.white },
  form: { paddingHorizontal: 20, paddingTop: 20, gap: 20 },
});
