import { Text } from 'react-native';

export function GalleryPage() {
  return <Text>gallery only marker</Text>;
}
