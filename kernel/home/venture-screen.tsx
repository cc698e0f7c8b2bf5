import { StyleSheet, View } from 'react-native';
import { VENTURE_TEXTS } from '@/kernel/i18n/modules/venture/en';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useScreenBackFallback } from '@/kernel/nav/back-claims';
import { backScreen } from '@/kernel/nav/go-screen';
import { AppHeader } from '@/kernel/surfaces/header/app-header';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';

export function KernelVentureScreen() {
  const { title } = useTexts(VENTURE_TEXTS);
  useScreenBackFallback('/');
  return (
    <View style={styles.screen}>
      <AppHeader title={title} onBack={() => backScreen('/')} />
      <EmptyScreen title={title} icon="rocket" />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
