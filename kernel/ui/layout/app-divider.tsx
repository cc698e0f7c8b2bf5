/*
 * Draws a line one point high across its parent, in the theme's border colour.
 */
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/kernel/ui/theme/theme-bridge';

export function AppDivider() {
  return <View style={[styles.rule, { backgroundColor: useColors().border }]} />;
}

const styles = StyleSheet.create({
  rule: { height: 1, alignSelf: 'stretch' },
});
