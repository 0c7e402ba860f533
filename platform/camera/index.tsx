import { CameraView } from 'expo-camera';
import { useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import type { CameraProps } from './types';

export type * from './types';

/** How far one full spread of two fingers zooms, on the camera's scale from 0 to 1. */
const ZOOM_PER_PINCH = 0.25;

export function Camera({ ref, style, onReady, onError, children }: CameraProps) {
  const view = useRef<CameraView>(null);
  const [zoom, setZoom] = useState({ atStart: 0, now: 0 });

  useImperativeHandle(ref, () => ({
    async takePicture({ quality }) {
      if (!view.current) {
        throw new Error('The camera is not ready');
      }
      const { uri, width, height } = await view.current.takePictureAsync({ quality });
      return { uri, width, height };
    },
  }));

  const pinch = useMemo(
    () =>
      Gesture.Pinch()
        .runOnJS(true)
        .onUpdate(({ scale }) =>
          setZoom(({ atStart }) => ({
            atStart,
            now: Math.min(1, Math.max(0, atStart + (scale - 1) * ZOOM_PER_PINCH)),
          })),
        )
        .onEnd(() => setZoom(({ now }) => ({ atStart: now, now }))),
    [],
  );

  return (
    <GestureHandlerRootView style={style}>
      <GestureDetector gesture={pinch}>
        <CameraView
          ref={view}
          style={StyleSheet.absoluteFill}
          facing="back"
          flash="off"
          mute
          zoom={zoom.now}
          onCameraReady={onReady}
          onMountError={({ message }) => onError?.(new Error(message))}
        />
      </GestureDetector>
      {children}
    </GestureHandlerRootView>
  );
}
