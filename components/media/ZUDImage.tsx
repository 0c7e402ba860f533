import { Image, type ImageStyle } from 'expo-image';
import type { StyleProp } from 'react-native';

import { isAddress, useMediaAddress } from './mediaAddress';

export interface ZUDImageProps {
  /** Address or path in the media storage, as the service sends it. */
  imageUrl?: string | null;
  imageStyle?: StyleProp<ImageStyle>;
  resizeMode?: 'contain' | 'cover' | 'stretch';
  /** What the picture shows, where no text beside it says so. */
  accessibilityLabel?: string;
}

const fits = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const;

/** A picture from the service. Its box stays empty while it loads and when there is none. */
export function ZUDImage({
  imageUrl,
  imageStyle,
  resizeMode = 'contain',
  accessibilityLabel,
}: ZUDImageProps) {
  const address = useMediaAddress(imageUrl);
  // The storage's access query changes over time; the kept copy of the picture stays good.
  const cacheKey = imageUrl && !isAddress(imageUrl) ? address.split('?', 1)[0] : undefined;
  return (
    <Image
      source={imageUrl ? { uri: address, cacheKey } : null}
      style={imageStyle}
      contentFit={fits[resizeMode]}
      cachePolicy="memory-disk"
      recyclingKey={imageUrl}
      accessible={!!accessibilityLabel}
      accessibilityLabel={accessibilityLabel}
    />
  );
}
