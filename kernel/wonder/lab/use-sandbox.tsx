/*
 * Keeps which lab item is open and gives the caller a way to open one, along with the modal to
 * render. The item is the only state: `open` sets it and closing puts it back to null. The caller
 * has to place `modal` in its view, or opening shows nothing.
 */
import { type ReactNode, useState } from 'react';
import { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';
import { openCreateStudio } from '@/kernel/surfaces/links/create-links';
import { wonderNav } from '@/kernel/wonder/wonder-nav';
import type { WonderLabItem } from './lab-items';
import { WonderLabSandboxModal } from './sandbox-modal';

interface Sandbox {
  open: (item: WonderLabItem) => void;
  /** Stands anywhere in the view. */
  modal: ReactNode;
}

/** A small game over the screen, and the ways from it into the studio and to the assistant. */
export function useSandbox(): Sandbox {
  const { playSeeded } = useTexts(WONDER_TEXTS);
  const [item, setItem] = useState<WonderLabItem | null>(null);

  // The item's title goes into the `playSeeded` text, which travels to the studio with the prompt.
  // The item stays set here; only `onClose` clears it.
  function seedToCreate({ title }: WonderLabItem, category: CreateCategory, prompt: string) {
    openCreateStudio(category, prompt, interpolate(playSeeded, { name: title }));
  }

  return {
    open: setItem,
    modal: (
      <WonderLabSandboxModal
        item={item}
        onClose={() => setItem(null)}
        onSeedToCreate={seedToCreate}
        onAskAssistant={(_, prompt) => wonderNav().openAssistant(prompt)}
      />
    ),
  };
}
