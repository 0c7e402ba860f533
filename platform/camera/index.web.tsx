import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { useLatest } from '../useLatest';
import type { CameraProps } from './types';

export type * from './types';

const fill = { position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' };

export function Camera({ ref, style, onReady, onError, children }: CameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const callbacks = useLatest({ onReady, onError });

  useEffect(() => {
    let closed = false;
    let stream: MediaStream | undefined;
    const stop = () => stream?.getTracks().forEach((track) => track.stop());

    async function open() {
      stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });
      if (closed || !video.current) {
        stop();
        return;
      }
      video.current.srcObject = stream;
      await video.current.play();
      callbacks.current.onReady?.();
    }
    open().catch((error: Error) => {
      if (!closed) {
        callbacks.current.onError?.(error);
      }
    });
    return () => {
      closed = true;
      stop();
    };
  }, [callbacks]);

  useImperativeHandle(ref, () => ({
    async takePicture({ quality }) {
      const picture = video.current;
      if (!picture?.videoWidth) {
        throw new Error('The camera is not ready');
      }
      const canvas = document.createElement('canvas');
      canvas.width = picture.videoWidth;
      canvas.height = picture.videoHeight;
      canvas.getContext('2d')?.drawImage(picture, 0, 0);
      const jpeg = await new Promise<Blob | null>((resolve) =>
        canvas.toBlob(resolve, 'image/jpeg', quality),
      );
      if (!jpeg) {
        throw new Error('The picture could not be taken');
      }
      const uri = `${URL.createObjectURL(jpeg)}#/${crypto.randomUUID()}.jpg`;
      return { uri, width: canvas.width, height: canvas.height };
    },
  }));

  return (
    <View style={style}>
      <video ref={video} style={fill as React.CSSProperties} muted playsInline />
      {children}
    </View>
  );
}
