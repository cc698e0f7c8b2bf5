/*
 * Puts the assistant's workbench into the app's screen frame, inside a body that takes the free
 * height, cuts off what overflows and keeps the content away from the edges.
 */
import { StyleSheet, View } from 'react-native';
import { AppScreen } from '@/kernel/ui/layout/app-screen';
import { space } from '@/kernel/ui/theme/tokens';
import { AssistantWorkbench } from './workbench/workbench';

export function KernelAssistantScreen() {
  return (
    <AppScreen>
      <View style={styles.body}>
        <AssistantWorkbench />
      </View>
    </AppScreen>
  );
}

const styles = StyleSheet.create({
  body: {
    flex: 1,
    overflow: 'hidden',
    paddingHorizontal: space.lg,
    paddingTop: space.sm,
    // The round button of the tab bar reaches up to here.
    paddingBottom: space.lg,
  },
});
