import { OUTPUT_MAX_KEYS, OUTPUT_MAX_VALUE_BYTES } from '@/kernel/ghost/script/limits';
import { utf8Size } from '@/kernel/net/utf8-size';

/** What the page publishes as results of a run. The names are the page's own choice. */
export function createRunOutputs() {
  const values = new Map<string, unknown>();
  return {
    take(key: string, value: unknown): void {
      if (!values.has(key) && values.size >= OUTPUT_MAX_KEYS) return;
      if (typeof value === 'string' && utf8Size(value) > OUTPUT_MAX_VALUE_BYTES) return;
      values.set(key, value);
    },
    all: (): Record<string, unknown> => Object.fromEntries(values),
  };
}
