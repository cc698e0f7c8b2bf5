import { View } from 'react-native';

/** In place of `expo-image`: the picture is found by its test id, and its events are called by hand. */
export function Image(props: object) {
  return <View testID="picture" {...props} />;
}

Image.prefetch = jest.fn(async (_address: string) => true);
