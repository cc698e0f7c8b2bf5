import type { ImageProps } from 'expo-image';

export interface PictureViewProps
  extends Pick<
    ImageProps,
    | 'cachePolicy'
    | 'contentFit'
    | 'onError'
    | 'onLoad'
    | 'placeholder'
    | 'placeholderContentFit'
    | 'priority'
    | 'recyclingKey'
    | 'transition'
  > {
  address: string;
  label?: string;
}
