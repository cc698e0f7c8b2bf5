/*
 * Draws the task filters as a rail, one option for each key of `TASK_FILTERS` and in that order;
 * the chosen filter and the counts are held by the caller.
 */
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppFilterRail } from '@/kernel/ui/search/app-filter-rail';
import { TASK_FILTERS, type TaskFilterCounts, type TaskFilterKey } from './task-filter';

interface TasksFilterBarProps {
  activeFilter: TaskFilterKey;
  onSelectFilter: (filter: TaskFilterKey) => void;
  counts: TaskFilterCounts;
}

/**
 * Filters that are missing here go without an icon.
 */
const ICONS: Partial<Record<TaskFilterKey, AppIconName>> = { tovrane: 'robot', done: 'check' };

export function TasksFilterBar({ activeFilter, onSelectFilter, counts }: TasksFilterBarProps) {
  const { tabs } = useTexts(TODAY_TEXTS).tasks;
  // A count of 0 is turned into undefined, so no number is passed for it, while `reading` still
  // ends in `· 0`.
  const options = TASK_FILTERS.map((id) => ({
    id,
    label: tabs[id],
    icon: ICONS[id],
    count: counts[id] || undefined,
    reading: `${tabs[id]} · ${counts[id]}`,
  }));
  return <AppFilterRail bleed options={options} value={activeFilter} onChange={onSelectFilter} />;
}
