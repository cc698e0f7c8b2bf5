/*
 * Lays an expo-image picture over its whole parent and sends an `Accept` header with the request.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import type { PictureViewProps } from './picture-props';

const HEADERS = { Accept: 'image/webp,image/apng,image/svg+xml,image/*,*/*;q=0.8' };

export function PictureView({ address, label, ...rest }: PictureViewProps) {
  // `rest` is spread first, so the props below win.
  return (
    <Image
      {...rest}
      source={{ uri: address, headers: HEADERS }}
      accessible={Boolean(label)}
      accessibilityLabel={label}
      style={StyleSheet.absoluteFill}
    />
  );
}
