import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { marketCopy } from '@/kernel/i18n/modules/market/market-copy';
import { useScreenBackFallback } from '@/kernel/nav/back-claims';
import { backScreen } from '@/kernel/nav/go-screen';
import { AppHeader } from '@/kernel/surfaces/header/app-header';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';

export function MarketTabScreen() {
  const { title } = marketCopy(useLocale());
  useScreenBackFallback('/');
  return (
    <View style={styles.screen}>
      <AppHeader title={title} onBack={() => backScreen('/')} />
      <EmptyScreen title={title} icon="grid" />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
