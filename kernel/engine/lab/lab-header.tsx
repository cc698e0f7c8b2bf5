/*
 * Puts the lab's title, a subtitle of up to two lines and a close button into the engine's shared
 * head; closing is left to the caller.
 */
import { EngineHead } from '@/kernel/engine/engine-head';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppCloseButton } from '@/kernel/ui/buttons/app-close-button';

export function LabHeader({ onClose }: { onClose: () => void }) {
  const { common } = useTexts();
  const home = useTexts(HOME_TEXTS);
  return (
    <EngineHead title={home.labTitle} subtitle={home.labSubtitle} subtitleLines={2}>
      <AppCloseButton label={common.close} onPress={onClose} />
    </EngineHead>
  );
}
