/*
 * Shows a small game in a centred panel and loads the part that plays it through a lazy import.
 * The parent opens and closes the panel through item, while the modal remembers the last item so
 * that it still has something to draw once item is null. Both hand-offs of a game, to the studio
 * and to the assistant, close the panel on their way out.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';
import { lazyScreen } from '@/kernel/surfaces/screens/lazy-screen';
import { AppCenterModal } from '@/kernel/ui/modals/center-modal';
import { AppPanelHeader } from '@/kernel/ui/modals/panel-header';
import type { WonderLabItem } from './lab-items';

export interface SandboxHandOffs {
  onSeedToCreate: (item: WonderLabItem, category: CreateCategory, prompt: string) => void;
  onAskAssistant: (item: WonderLabItem, prompt: string) => void;
}

interface WonderLabSandboxModalProps extends SandboxHandOffs {
  /** Null closes it. */
  item: WonderLabItem | null;
  onClose: () => void;
}

const SandboxPlay = lazyScreen(async () => (await import('./sandboxes/sandbox-play')).SandboxPlay, {
  isPart: true,
});

/** One of the small games, in a panel of its own. */
export function WonderLabSandboxModal({
  item,
  onClose,
  onSeedToCreate,
  onAskAssistant,
}: WonderLabSandboxModalProps) {
  const { common } = useTexts();
  // What it showed last stays while it goes.
  const [shown, setShown] = useState(item);
  // React allows setting state while rendering as long as it settles: it renders again at once,
  // and then item equals shown. Null is left out on purpose, so after closing cat-battle the panel
  // is no longer visible but still has that game's title and accent.
  if (item && item !== shown) setShown(item);
  if (!shown) return null;
  // Wraps a hand-off so that onClose runs first and the arguments are passed on untouched. In this
  // order the panel has been told to close before the studio or the assistant is asked for. The
  // type parameter keeps each hand-off's own argument list.
  const thenClose =
    <Args extends unknown[]>(handOff: (...args: Args) => void) =>
    (...args: Args) => {
      onClose();
      handOff(...args);
    };
  return (
    <AppCenterModal
      visible={item !== null}
      onClose={onClose}
      accent={shown.accent}
      title={shown.title}
    >
      <View style={styles.panel}>
        <AppPanelHeader
          title={shown.title}
          subtitle={shown.body}
          closeLabel={common.close}
          onClose={onClose}
        />
        <SandboxPlay
          key={shown.id}
          item={shown}
          onSeedToCreate={thenClose(onSeedToCreate)}
          onAskAssistant={thenClose(onAskAssistant)}
        />
      </View>
    </AppCenterModal>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 16, padding: 16 },
});
