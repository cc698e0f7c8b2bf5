/*
 * Shows the recorded uses of credits in a bottom sheet, where they can be narrowed to one app and
 * cleared. The outer component draws the frame, and the list inside it reads the ledger twice:
 * whole, to know which apps there are, and for the chosen app, to fill the rows and totals. The
 * chosen app is state of the list, and clearing applies to that choice.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CREDITS_TEXTS } from '@/kernel/i18n/english/credits';
import { nameInText } from '@/kernel/i18n/name-in-text';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { PanelButton } from '@/kernel/ui/empty/panel-button';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';
import { AppList } from '@/kernel/ui/lists/app-list';
import { AppConfirm } from '@/kernel/ui/modals/app-confirm';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { space } from '@/kernel/ui/theme/tokens';
import { useComputeLedger } from '@/kernel/wallet/use-usage-ledger';
import { PriceBanner } from './price-banner';
import { appsOfUsage, UsageAppFilter } from './usage-app-filter';
import { UsageCard } from './usage-card';
import { UsageTotals } from './usage-totals';

interface OpenedFor {
  /** The app whose uses are shown first; without one those of all are. */
  initialAppId?: string;
  /** What the app or the place is called from which the sheet was opened. */
  currentAppTitle?: string;
}

interface ComputeHistorySheetProps extends OpenedFor {
  visible: boolean;
  onClose: () => void;
}

/** What the account has spent its credits on, as far as this device knows. */
export function ComputeHistorySheet({ visible, onClose, ...opened }: ComputeHistorySheetProps) {
  const { title } = useTexts(CREDITS_TEXTS);
  return (
    <AppBottomSheet
      visible={visible}
      title={title}
      subtitle={opened.currentAppTitle}
      onClose={onClose}
    >
      <UsageList {...opened} />
    </AppBottomSheet>
  );
}

function UsageList({ initialAppId, currentAppTitle = '' }: OpenedFor) {
  const texts = useTexts(CREDITS_TEXTS);
  const now = useMinute();
  // Null stands for all apps, and a blank id becomes null too. The prop counts only when the list
  // is mounted; a later change of it doesn't move the choice.
  const [appId, setAppId] = useState(initialAppId || null);
  const [asksToClear, setAsksToClear] = useState(false);
  // Read without the chosen app, or the filter would lose the other apps as soon as one is picked.
  const all = useComputeLedger();
  const { records, stats, loading, clear } = useComputeLedger(appId ?? undefined);
  // Without an id the title may name a place, which must not turn up among the apps.
  const opened = initialAppId ? { id: initialAppId, title: currentAppTitle } : null;
  const apps = appsOfUsage(all.records, opened, texts.defaultApp);
  const chosen = apps.find(({ id }) => id === appId);

  // The new state only shows in the next render, so clear still gets the app that was chosen when
  // the dialog was confirmed. Afterwards the list shows all apps again.
  function clearShown() {
    setAsksToClear(false);
    setAppId(null);
    void clear(appId ?? undefined);
  }

  // While the ledger loads the rows are null and not an empty list, which keeps loading apart from
  // having no uses. The button to clear appears only if the current choice has records, and the
  // dialog names the app if one is chosen.
  return (
    <>
      <AppList
        label={texts.title}
        rows={loading ? null : records}
        rowKey={({ id }) => id}
        renderRow={(item) => <UsageCard item={item} now={now} />}
        empty={<SignedEmpty icon="bolt" title={texts.emptyTitle} body={texts.emptyBody} />}
        header={
          <View style={styles.head}>
            <UsageAppFilter apps={apps} value={appId} onChange={setAppId} />
            <UsageTotals {...stats} />
            {records.length > 0 && (
              <View style={styles.clear}>
                <PanelButton label={texts.clear} onPress={() => setAsksToClear(true)} />
              </View>
            )}
            <PriceBanner />
          </View>
        }
      />
      <AppConfirm
        visible={asksToClear}
        title={
          chosen
            ? interpolate(texts.clearOneTitle, { name: nameInText(chosen.title) })
            : texts.clearTitle
        }
        body={texts.clearBody}
        confirmLabel={texts.clear}
        tone="danger"
        onConfirm={clearShown}
        onClose={() => setAsksToClear(false)}
      />
    </>
  );
}

/** The time, by the minute. */
function useMinute(): number {
  // Date.now is handed over uncalled: React calls it once for the first render.
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    // The time shown can be up to a minute behind. The timer runs until the list is unmounted, and
    // without the cleanup it would go on after that.
    const timer = setInterval(() => setNow(Date.now()), 60_000);
    return () => clearInterval(timer);
  }, []);
  return now;
}

const styles = StyleSheet.create({
  head: { gap: space.md },
  clear: { alignItems: 'flex-end' },
});
