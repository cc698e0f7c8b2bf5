/*
 * Lists what is stored on the device in one card and lets the user clear it part by part. Each row
 * turns its current count into a hint and a question for `ClearRow`, which asks and then calls the
 * row's `clear`. The results end in a toast or a receipt that also tells what will return. A count
 * of null means not known yet, which is kept apart from zero throughout.
 */
import { recentOpens } from '@/kernel/apps/recent-opens';
import { hiddenItems } from '@/kernel/explore/kept/hidden-items';
import { useResetAllSettings } from '@/kernel/hooks';
import { PROFILE_EDIT_TEXTS } from '@/kernel/i18n/english/profile-edit';
import { SETTINGS_TEXTS } from '@/kernel/i18n/english/settings';
import { listed } from '@/kernel/i18n/listed';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { showResetReceipt } from '@/kernel/prefs/pref-receipts';
import { useLiveShelves } from '@/kernel/profile/account/use-shelves';
import { SettingsCard, SettingsDivider } from '@/kernel/settings/rows/settings-card';
import { SettingsSection } from '@/kernel/settings/rows/settings-section';
import { useValue } from '@/kernel/signals/use-value';
import { clearAllSearchLanes } from '@/kernel/surfaces/search/lanes';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { inThisWorkspace } from '@/kernel/workspace/bucket';
import { clearCache } from './clear-cache';
import { type ClearTexts, clearReport, termsReport } from './clear-report';
import { ClearRow } from './clear-row';
import { SettingsShelvesRows } from './shelves-rows';
import { useChangedPrefs } from './use-changed-prefs';
import { type OneRun, useOneRun } from './use-one-run';

/** What the device keeps of the user, and how it goes. */
export function SettingsStorageSection() {
  const { title } = useTexts(SETTINGS_TEXTS).clearData;
  const { shelves } = useLiveShelves();
  // Shared by the cache, terms and reset rows, so that these three are disabled while one of them
  // is at work.
  const runs = useOneRun();
  return (
    <SettingsSection title={title}>
      <SettingsCard>
        <CacheRow runs={runs} />
        <SettingsDivider />
        <TermsRow count={shelves?.terms ?? null} runs={runs} />
        <SettingsDivider />
        <SettingsShelvesRows shelves={shelves} />
        <SettingsDivider />
        <ResetRow runs={runs} />
      </SettingsCard>
    </SettingsSection>
  );
}

function CacheRow({ runs }: { runs: OneRun }) {
  const texts = useTexts(SETTINGS_TEXTS).clearData;
  // Renamed to `label`, because the plain name would hide the imported `clearCache` that `clear`
  // calls.
  const { clearCache: label } = useTexts(SETTINGS_TEXTS);
  const locale = useLocale();
  const opens = useValue(recentOpens);
  const hides = useValue(hiddenItems);

  // Words for the counts above zero, or null if there are none. `say(0, 3)` names the hidden works
  // alone.
  function say(openCount: number, hideCount: number): string | null {
    const parts = [
      openCount > 0 && texts.recents(openCount),
      hideCount > 0 && texts.hides(hideCount),
    ];
    // `|| null` turns an empty string into null, so that the `??` in the hint falls through to the
    // words for nothing.
    return (
      listed(
        parts.filter((part) => part !== false),
        locale,
      ) || null
    );
  }

  async function clear() {
    // These are the results of the clearing, not the lists of the same names outside: they carry
    // `cleared` and `returning` counts. The toast thus tells what happened, even if it differs
    // from what the question said.
    const { opens, hides } = await clearCache();
    const gone = say(opens.cleared, hides.cleared);
    const { text, type } = clearReport(gone, say(opens.returning, hides.returning), texts);
    showToast(text, { type });
  }

  // Both lists must be loaded before the row can claim to be empty. Until then it stays enabled
  // and shows the general description.
  const isKnown = opens !== null && hides !== null;
  const held = isKnown ? say(opens.length, hides.length) : null;
  return (
    <ClearRow
      label={label}
      working={texts.working}
      hint={isKnown ? (held ?? texts.nothing) : texts.cacheDesc}
      question={[held, texts.cacheConfirm]}
      empty={isKnown && !held}
      runs={runs}
      clear={clear}
    />
  );
}

interface TermsRowProps {
  /** Null while they are being counted. */
  count: number | null;
  runs: OneRun;
}

function TermsRow({ count, runs }: TermsRowProps) {
  const texts = useTexts(SETTINGS_TEXTS).clearData;
  const { shelfTerms } = useTexts(PROFILE_EDIT_TEXTS);
  // Null for an unknown count and for 0 alike; the hint and `empty` below test `count` itself to
  // tell the two apart.
  const held = count ? shelfTerms(count) : null;
  return (
    <ClearRow
      label={texts.terms}
      working={texts.working}
      hint={count === null ? texts.termsDesc : (held ?? texts.nothing)}
      question={[held, texts.termsConfirm]}
      empty={count === 0}
      runs={runs}
      clear={() => clearTerms(runs, shelfTerms, texts)}
    />
  );
}

/**
 * Clears the search terms and reports, and calls itself again if the user presses the action on
 * the toast. The retry goes through the same `runs` under the name `again`, which is no row's id,
 * so no row shows itself as the busy one. The action is wrapped before the clearing is awaited,
 * because the account may change during that wait.
 */
async function clearTerms(
  runs: OneRun,
  shelfTerms: (count: number) => string,
  texts: ClearTexts,
): Promise<void> {
  // What is left is this account's. Nobody has asked for the searches of the next one.
  const onPress = inThisWorkspace(() =>
    runs.run('again', () => clearTerms(runs, shelfTerms, texts)),
  );
  const { text, type, again } = termsReport(await clearAllSearchLanes(), shelfTerms, texts);
  // Only missed terms bring the action. With 2 cleared, 1 returning and 0 missed there is a
  // warning without a button, as another try would not make the device keep the change.
  showToast(text, { type, ...(again && { action: { label: texts.again, onPress } }) });
}

/**
 * The hint gives the number of changed preferences and the question lists them, both from the same
 * `changed`. With an empty list the row is disabled, so its question is not reached. The outcome
 * is told by the reset receipt and not by `clearReport`.
 */
function ResetRow({ runs }: { runs: OneRun }) {
  const texts = useTexts(SETTINGS_TEXTS).clearData;
  const { resetAll } = useTexts(SETTINGS_TEXTS);
  const locale = useLocale();
  const changed = useChangedPrefs();
  const reset = useResetAllSettings();
  return (
    <ClearRow
      danger
      label={resetAll}
      working={texts.resetWorking}
      hint={changed.length > 0 ? texts.resetScope(changed.length) : texts.resetNothing}
      question={[texts.resetList(listed(changed, locale)), texts.resetConfirm]}
      empty={changed.length === 0}
      runs={runs}
      clear={async () => showResetReceipt(await reset())}
    />
  );
}
