import { StyleSheet, View } from 'react-native';
import { MARKET_TEXTS } from '@/kernel/i18n/modules/market/en';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useScreenBackFallback } from '@/kernel/nav/back-claims';
import { backScreen } from '@/kernel/nav/go-screen';
import { AppHeader } from '@/kernel/surfaces/header/app-header';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';

export function MarketTabScreen() {
  const { title } = useTexts(MARKET_TEXTS);
  useScreenBackFallback('/');
  return (
    <View style={styles.screen}>
      <AppHeader title={title} onBack={() => backScreen('/')} />
      <EmptyScreen title={title} icon="grid" />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
