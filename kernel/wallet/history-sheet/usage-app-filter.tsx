/*
 * Lets the user narrow the usage list to one app, and gathers the apps to choose from out of the
 * records. The chosen id is kept by the caller, who gets null when the filter is taken off.
 */
import { CREDITS_TEXTS } from '@/kernel/i18n/english/credits';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppFilterRail } from '@/kernel/ui/search/app-filter-rail';
import type { ComputeUsageRecord } from '@/kernel/wallet/usage-ledger';

interface UsageApp {
  id: string;
  title: string;
}

interface UsageAppFilterProps {
  apps: readonly UsageApp[];
  /** Null for all apps. */
  value: string | null;
  onChange: (appId: string | null) => void;
}

/**
 * Stands for null inside the rail, and is turned back into null before `onChange` hears of it.
 */
const ALL = '';

export function UsageAppFilter({ apps, value, onChange }: UsageAppFilterProps) {
  const { allApps, filter } = useTexts(CREDITS_TEXTS);
  return (
    <AppFilterRail
      label={filter}
      options={[
        { id: ALL, label: allApps },
        ...apps.map(({ id, title }) => ({ id, label: title })),
      ]}
      value={value ?? ALL}
      onChange={(id) => onChange(id === ALL || id === value ? null : id)}
      repeats
    />
  );
}

/** The app that the list was opened for, then those of the records, each by the title that it had last. */
export function appsOfUsage(
  records: readonly ComputeUsageRecord[],
  opened: UsageApp | null,
  untitled: string,
): UsageApp[] {
  // Without an opened app the map starts empty. It keeps the order of insertion, so a title filled
  // in later doesn't move its app.
  const titles = new Map(opened && [[opened.id, opened.title]]);
  // The first title that isn't blank wins, so the latest records must come first.
  for (const { appId, appTitle } of records) {
    if (appId && !titles.get(appId)) titles.set(appId, appTitle ?? '');
  }
  return [...titles].map(([id, title]) => ({ id, title: title || untitled }));
}
