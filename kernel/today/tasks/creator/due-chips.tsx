/*
 * Offers the due days as chips of which one or none is chosen, and turns the press on a chip into
 * the next value for the owner.
 */
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppFilterRail } from '@/kernel/ui/search/app-filter-rail';
import { DUE_OPTIONS } from './task-input';

type Due = (typeof DUE_OPTIONS)[number];

interface DueChipsProps {
  label: string;
  value: Due | null;
  /** Null when the chosen one was pressed again. */
  onChange: (due: Due | null) => void;
}

export function DueChips({ label, value, onChange }: DueChipsProps) {
  const { due } = useTexts(TODAY_TEXTS).taskOptions;
  // The empty id stands for no choice, since the rail is given a string where the owner holds
  // null. With 'today' chosen, pressing 'today' reports null and pressing 'weekend' reports
  // 'weekend'.
  const options: { id: Due | ''; label: string; icon: 'calendar' }[] = DUE_OPTIONS.map((id) => ({
    id,
    label: due[id],
    icon: 'calendar',
  }));
  return (
    <AppFilterRail
      repeats
      label={label}
      options={options}
      value={value ?? ''}
      onChange={(id) => onChange(id === value || id === '' ? null : id)}
    />
  );
}
