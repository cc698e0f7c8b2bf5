/*
 * Draws light status bar content for the dark theme and on paths that start with `/wonder`, dark
 * content otherwise.
 */
import { usePathname } from 'expo-router';
import { StatusBar } from 'react-native';
import { useIsDark } from '@/kernel/ui/theme/theme-bridge';

/** Wonder is dark in either look. */
export function KernelStatusBar() {
  const isDark = useIsDark();
  const onWonder = usePathname().startsWith('/wonder');
  return <StatusBar barStyle={isDark || onWonder ? 'light-content' : 'dark-content'} />;
}
