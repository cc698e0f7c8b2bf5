/*
 * Holds the composer's text, its attachments and the suggestion on show. An attachment lives in
 * two places, as an entry in assets and as a line in the draft, so attach and dropAsset change
 * both together. The suggestion is the platform's spark if there is one, else an entry of the
 * merged prompts picked by a running index.
 */
import { useEffect, useRef, useState } from 'react';
import { homeEnginePrompts } from '@/kernel/engine/prompts';
import { useAppChannel } from '@/kernel/hooks';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { pickFile } from '@/kernel/platform/pick-file';
import { overlayEnginePrompts } from './engine-live';
import { cleanEnginePrompt, type EngineAttachment, withNote, withoutNote } from './engine-prompt';
import type { EngineTool } from './engine-tools';
import { useEngineLive } from './use-engine-live';
import { useOwnerChange } from './use-owner-change';
import { useSuggestedSpark } from './use-suggested-spark';

/** What stands in the composer. It stays when the user signs in to send it, and goes with their account. */
export function useEngineDraft() {
  const home = useTexts(HOME_TEXTS);
  const [draft, setDraft] = useState('');
  const [assets, setAssets] = useState<readonly EngineAttachment[]>([]);
  // Grows without a limit, and the remainder picks the prompt: 7 with three prompts shows index 1.
  // An empty list yields no entry, and the suggestion falls back to an empty string.
  const [at, setAt] = useState(0);
  const [noteOn, setNoteOn] = useState(true);
  // A ref changes at once, without waiting for a render, so a second quick press already sees it
  // and opens no second picker.
  const picking = useRef(false);

  function clearComposer() {
    setDraft('');
    setAssets([]);
  }
  useOwnerChange(clearComposer);
  useObjectAddresses(assets);

  const builtIn = homeEnginePrompts(home, useAppChannel() !== 'dev');
  const live = useEngineLive(() => setAt(0));
  const prompts = overlayEnginePrompts(builtIn, live?.prompts);
  const spark = useSuggestedSpark();
  const suggestion = cleanEnginePrompt(spark.title ?? prompts[at % prompts.length] ?? '');

  async function attach({ kind, label, request }: EngineTool) {
    if (picking.current) return;
    picking.current = true;
    const pick = await pickFile(request);
    picking.current = false;
    const file = pick.ok ? pick.files[0] : undefined;
    if (!file) return;
    const { mime, name, uri } = file;
    const note = `${label} · ${name}`;
    // The updater form adds to the newest list, since the user may have typed or dropped something
    // while the picker was open.
    setAssets((all) => [...all, { id: `${kind}-${Date.now()}`, kind, mime, name, uri, note }]);
    setDraft((text) => withNote(text, note));
  }

  function dropAsset({ id, note }: EngineAttachment) {
    setAssets((all) => all.filter((asset) => asset.id !== id));
    setDraft((text) => withoutNote(text, note));
  }

  return {
    draft,
    setDraft,
    assets,
    clearComposer,
    noteOn,
    toggleNote: () => setNoteOn(!noteOn),
    attach,
    dropAsset,
    suggestion,
    tip: live?.tip ?? home.engineTip,
    placeholder: suggestion ? home.tryPrefix + suggestion : home.composerPlaceholder,
    shuffle() {
      setAt((index) => index + 1);
      spark.roll(prompts);
    },
  };
}

/** A browser keeps a picked file in memory until its address is given back. */
function useObjectAddresses(assets: readonly EngineAttachment[]): void {
  const held = useRef<readonly string[]>([]);
  useEffect(() => {
    const addresses = assets.map(({ uri }) => uri).filter((uri) => uri.startsWith('blob:'));
    // Only addresses that have left the list are given back; one that is still attached must stay
    // readable.
    for (const uri of held.current) if (!addresses.includes(uri)) URL.revokeObjectURL(uri);
    held.current = addresses;
  }, [assets]);
}
