import { StyleSheet } from 'react-native';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { PillButton } from '@/kernel/ui/buttons/pill-button';
import { useLargeText } from '@/kernel/ui/theme/theme-bridge';

/** Opens the lab, where a request becomes a plan. */
export function EngineLabBtn({ onPress }: { onPress: () => void }) {
  const { labBtn } = useTexts(HOME_TEXTS);
  const isBelow = useLargeText();
  return (
    <PillButton
      slim
      icon="wrench"
      label={labBtn}
      onPress={onPress}
      style={!isBelow && styles.beside}
    />
  );
}

/** Leaves room for the engine's name beside the button. */
const styles = StyleSheet.create({ beside: { maxWidth: '60%' } });
