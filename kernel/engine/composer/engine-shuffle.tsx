/*
 * Draws a slim, quiet pill with a shuffle icon, and leaves choosing what comes next to the
 * caller's onPress.
 */
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { PillButton } from '@/kernel/ui/buttons/pill-button';

/** Brings the next suggestion. */
export function EngineShuffle({ onPress }: { onPress: () => void }) {
  const { engineShuffle } = useTexts(HOME_TEXTS);
  return <PillButton slim repeats icon="shuffle" quiet label={engineShuffle} onPress={onPress} />;
}
