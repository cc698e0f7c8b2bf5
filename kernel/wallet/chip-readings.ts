import type { CopyTree } from '@/kernel/i18n/copy-types';

/** The name of a paid tier that the server confirmed. */
export function heldTierLabel(tier: string, source: string, { shell }: CopyTree): string | null {
  if (source !== 'live') return null;
  const labels = new Map([
    ['plus', shell.vipPlus],
    ['pro', shell.vipPro],
    ['max', shell.vipMax],
    ['ultra', shell.vipUltra],
  ]);
  return labels.get(tier) ?? null;
}

export function computeAmountText(balance: string | null): string {
  return balance ?? '—';
}

// What a screen reader says of the chips. A note tells why the value is missing.

export function chipReading(value: string, role: string): string {
  return `${value}, ${role}`;
}

export function tierChipReading(label: string, role: string, note: string | null): string {
  return chipReading(note || label, role);
}

export function computeChipReading(
  balance: string | null,
  unit: string,
  role: string,
  note: string | null,
): string {
  if (balance !== null) return chipReading(`${balance} ${unit}`, role);
  return note ? chipReading(note, role) : role;
}

/** For a line of text, where the fallback stands for a balance that is not known. @public */
export function computeBalanceReading(
  balance: string | null,
  unit: string,
  fallback: string,
): string {
  return balance === null ? fallback : `${balance} ${unit}`;
}
