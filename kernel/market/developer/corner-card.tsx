/*
 * Shows a card that opens the lab window, from which the console can be opened in turn. A panel is
 * mounted at its first opening, and after that only its visibility changes. One value says which
 * panel is open, so showing the console hides the lab, and the lab's return callback shows the lab
 * again.
 */
import { useState } from 'react';
import { DEVELOPER_TEXTS } from '@/kernel/i18n/english/developer';
import { useTexts } from '@/kernel/i18n/use-texts';
import { MarketWayCard } from '@/kernel/market/screen/way-card';
import { lazyScreen } from '@/kernel/surfaces/screens/lazy-screen';
import { resumeDevLabDraft } from './lab-draft';
import { useDevLabDraft } from './use-lab-draft';

const LabWindow = lazyScreen(async () => (await import('./lab-window')).DevLabWindow, {
  hold: 'none',
});
const Console = lazyScreen(
  async () => (await import('./console/console-sheet')).EconomicConfigConsoleSheet,
  { hold: 'none' },
);

type Panel = 'lab' | 'console';

/** The way to an app of one's own. */
export function DevMarketTestCard() {
  const texts = useTexts(DEVELOPER_TEXTS).lab;
  const { draft } = useDevLabDraft();
  const [open, setOpen] = useState<Panel | null>(null);
  /** The panels that have been open. They stay mounted, so that what was typed there stays. */
  const [seen, setSeen] = useState<readonly Panel[]>([]);

  function show(panel: Panel) {
    if (panel === 'lab') resumeDevLabDraft();
    if (!seen.includes(panel)) setSeen([...seen, panel]);
    setOpen(panel);
  }

  // Closes only what is still open: a late close from the lab, after the console has taken over,
  // leaves the console open.
  const close = (panel: Panel) => setOpen((now) => (now === panel ? null : now));

  return (
    <>
      <MarketWayCard
        icon="wrench"
        label={texts.bannerTitle}
        mark={draft.isModified ? texts.draftBadge : undefined}
        hint={texts.bannerBody}
        onPress={() => show('lab')}
      />
      {seen.includes('lab') && (
        <LabWindow
          visible={open === 'lab'}
          onClose={() => close('lab')}
          onReturn={() => show('lab')}
          onOpenConsole={() => show('console')}
        />
      )}
      {seen.includes('console') && (
        <Console visible={open === 'console'} onClose={() => close('console')} />
      )}
    </>
  );
}
