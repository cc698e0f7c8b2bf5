import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useFreshStamps } from '@/kernel/ui/time/use-day-stamps';

export type LineStamp = Pick<AssistantLine, 'at' | 'stamp'>;

/** When a line was written, as one says it today. The line itself holds the words of its own moment, "Now" as a rule. */
export function useLineStamps(): (line: LineStamp) => string {
  const { nowLabel: now, stampToday: today, stampYesterday: yesterday } = useTexts().common;
  const stamp = useFreshStamps(useLocale(), { now, today, yesterday });
  return (line) => stamp(timeOf(line)) ?? line.stamp;
}

function timeOf({ at }: LineStamp): string | null {
  const time = new Date(at ?? Number.NaN);
  return Number.isNaN(time.getTime()) ? null : time.toISOString();
}
