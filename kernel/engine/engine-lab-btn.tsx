import { StyleSheet } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { EnginePill } from './engine-pill';

/** Opens the lab, where a request becomes a plan. */
export function EngineLabBtn({ onPress }: { onPress: () => void }) {
  const { labBtn } = useTexts().home;
  return <EnginePill slim icon="wrench" label={labBtn} onPress={onPress} style={styles.beside} />;
}

/** The engine's name keeps some room of its own. */
const styles = StyleSheet.create({ beside: { maxWidth: '60%' } });
