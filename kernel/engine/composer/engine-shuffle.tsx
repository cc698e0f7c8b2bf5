import { EnginePill } from '@/kernel/engine/engine-pill';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useColors } from '@/kernel/ui/theme/theme-bridge';

/** Brings the next suggestion. */
export function EngineShuffle({ onPress }: { onPress: () => void }) {
  const { engineShuffle } = useTexts().home;
  const { textMuted } = useColors();
  return (
    <EnginePill
      slim
      repeats
      icon="shuffle"
      color={textMuted}
      label={engineShuffle}
      onPress={onPress}
    />
  );
}
