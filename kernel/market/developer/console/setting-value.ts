import type { EconomicConfigRow } from '@/kernel/bff/credits/economic-config-console';
import { asNumber } from '@/kernel/net/values';

type Setting = Pick<EconomicConfigRow, 'valueType' | 'configValue'>;
type ReadDraft = { ok: true; value: unknown } | { ok: false; expected: 'number' | 'json' };

/** A value as it is shown, and as its editing begins. */
export function valueText(value: unknown): string {
  if (value === undefined) return '';
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
}

/** What was typed, as the server keeps it: what it has sent as a number goes back as one, whatever it calls it. */
export function readDraft({ valueType, configValue }: Setting, draft: string): ReadDraft {
  if (valueType === 'json') {
    try {
      return { ok: true, value: JSON.parse(draft) };
    } catch {
      return { ok: false, expected: 'json' };
    }
  }
  if (valueType !== 'number' && typeof configValue !== 'number') return { ok: true, value: draft };
  const value = asNumber(draft, { fromText: true });
  return value === null ? { ok: false, expected: 'number' } : { ok: true, value };
}
