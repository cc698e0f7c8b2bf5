import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import type { PictureViewProps } from './picture-props';

/** For a browser: the library draws the blurred placeholder that a hash stands for. */
export function HashedPicture({ address, label, ...rest }: PictureViewProps) {
  return (
    <Image
      {...rest}
      source={{ uri: address }}
      accessibilityLabel={label ?? ''}
      style={StyleSheet.absoluteFill}
    />
  );
}
