import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { ventureCopy } from '@/kernel/i18n/modules/venture/venture-copy';
import { useScreenBackFallback } from '@/kernel/nav/back-claims';
import { backScreen } from '@/kernel/nav/go-screen';
import { AppHeader } from '@/kernel/surfaces/header/app-header';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';

export function KernelVentureScreen() {
  const { title } = ventureCopy(useLocale());
  useScreenBackFallback('/');
  return (
    <View style={styles.screen}>
      <AppHeader title={title} onBack={() => backScreen('/')} />
      <EmptyScreen title={title} icon="rocket" />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
