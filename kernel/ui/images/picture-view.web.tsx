import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import type { PictureViewProps } from './picture-props';

/** No request headers: with them the browser would have to fetch by script, which other origins refuse. */
export function PictureView({ address, label, ...rest }: PictureViewProps) {
  return (
    <Image
      {...rest}
      source={{ uri: address }}
      accessibilityLabel={label ?? ''}
      style={StyleSheet.absoluteFill}
    />
  );
}
