import { StyleSheet, View } from 'react-native';
import { HeaderFrame } from '@/kernel/surfaces/header/header-frame';
import { space } from '@/kernel/ui/theme/tokens';
import { KernelHeaderActions } from './header-actions';
import { KernelHeaderIdentity } from './header-identity';

/** The one header above all tabs. */
export function TabsHeader() {
  return (
    <HeaderFrame>
      <View style={styles.parts}>
        <KernelHeaderIdentity />
        <KernelHeaderActions />
      </View>
    </HeaderFrame>
  );
}

const styles = StyleSheet.create({
  // In two lines where a page is zoomed so far that one would not hold both.
  parts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: space.sm,
  },
});
