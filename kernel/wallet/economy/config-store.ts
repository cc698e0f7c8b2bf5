import { asNumber, asText, isRecord } from '@/kernel/net/values';
import { DEFAULT_ECONOMIC_CONFIGS, type EconomicConfigItem } from './config-defaults';

const BOUNDS = ['effectiveFrom', 'effectiveTo'];

/** The platform's prices and shares as they hold now: built in, with what the server has sent laid over them. */
export class EconomicConfigStore {
  private readonly runtimeConfigs = new Map<string, EconomicConfigItem>();

  constructor() {
    this.resetToDefaults();
  }

  resetToDefaults(): void {
    this.runtimeConfigs.clear();
    for (const item of Object.values(DEFAULT_ECONOMIC_CONFIGS)) {
      this.runtimeConfigs.set(item.key, item);
    }
  }

  /** An invalid value, such as a blank text, gives the fallback, so that no service becomes free by mistake. */
  getNumber(key: string, fallback?: number): number {
    const item = this.runtimeConfigs.get(key);
    const builtIn = toNumber(DEFAULT_ECONOMIC_CONFIGS[key]?.defaultValue);
    if (!item) return fallback ?? builtIn ?? 0;
    const held = this.isEffective(item) ? item.value : (item.defaultValue ?? builtIn);
    return toNumber(held) ?? fallback ?? builtIn ?? 0;
  }

  getString(key: string, fallback = ''): string {
    const item = this.runtimeConfigs.get(key);
    if (!item) return fallback;
    return String((this.isEffective(item) ? item.value : item.defaultValue) ?? fallback);
  }

  getItem(key: string): EconomicConfigItem | undefined {
    return this.runtimeConfigs.get(key);
  }

  getAll(): EconomicConfigItem[] {
    return [...this.runtimeConfigs.values()];
  }

  /** Lays records over those that are held. A field that holds nothing changes nothing, but a bound ends with it. */
  applyRemoteConfigs(list: unknown): void {
    if (!Array.isArray(list)) return;
    for (const record of list) {
      const key = isRecord(record) ? asText(record.key) : null;
      if (key === null) continue;
      const told = Object.entries(record).filter(
        ([name, value]) => (value != null && value !== '') || BOUNDS.includes(name),
      );
      const held = this.runtimeConfigs.get(key);
      const next = { ...held, ...Object.fromEntries(told), key };
      this.runtimeConfigs.set(key, next as EconomicConfigItem);
    }
  }

  /** Whether the value holds now. A limit that is not a date is ignored. */
  isEffective({ effectiveFrom = '', effectiveTo = '' }: EconomicConfigItem): boolean {
    const now = Date.now();
    return !(now < Date.parse(effectiveFrom)) && !(now > Date.parse(effectiveTo));
  }
}

export const economicConfigStore = new EconomicConfigStore();

function toNumber(value: unknown): number | null {
  return asNumber(value, { fromText: true });
}
