import { Image, type ImageProps } from 'expo-image';

import { useTheme } from '@/theme/theme-provider';

interface AvatarProps extends Omit<ImageProps, 'source'> {
  source: { uri: string };
}

/** A picture from the network. An address is fetched once and then comes from the device. */
export function Avatar({ source, style, ...rest }: AvatarProps) {
  const { theme } = useTheme();
  return (
    <Image
      contentFit="cover"
      transition={120}
      // A recycled list row must not show the picture of the row that it was before.
      recyclingKey={source.uri}
      // A browser would carry the picture off in place of a swipe.
      draggable={false}
      {...rest}
      source={source}
      cachePolicy="memory-disk"
      priority="normal"
      style={[{ backgroundColor: theme.colors.soft }, style]}
    />
  );
}
