/*
 * The props shared by the native and the browser `PictureView`, with a plain `address` where
 * expo-image has `source`.
 */
import type { ImageProps } from 'expo-image';

export interface PictureViewProps
  extends Pick<
    ImageProps,
    | 'cachePolicy'
    | 'contentFit'
    | 'placeholder'
    | 'placeholderContentFit'
    | 'priority'
    | 'recyclingKey'
  > {
  address: string;
  label?: string;
  /** Milliseconds in which it fades in. */
  transition?: number;
  onLoad?: () => void;
  onError?: () => void;
}
