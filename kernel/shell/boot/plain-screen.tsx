import { StyleSheet, Text, View } from 'react-native';
import { font } from '@/kernel/ui/theme/tokens';

/** Says where one is, and nothing else, until the screen itself stands. */
export function PlainScreen({ title }: { title: string }) {
  return (
    <View style={styles.screen}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: font.title, fontWeight: '600' },
});
