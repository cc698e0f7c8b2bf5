import type { LocaleCode } from '@/kernel/i18n/locale';
import { freshenSparkPool } from '@/kernel/wonder/sparks/pools/refill';
import { rollDynamicSpark } from '@/kernel/wonder/sparks/pools/roll';
import { getOrCreateMemoryPool } from '@/kernel/wonder/sparks/pools/spark-pool';

/** Home's ideas share one pool with its rail of cards. */
const HERO = { scenario: 'home-hero' };
const LOW_WATERMARK = 1;

/** The platform's ideas for the composer. No first frame needs them, so their code is fetched after it. */
export const SUGGESTED_SPARKS = {
  /** Hears the title of the idea on show, in that language, and each next one. Returns the way out. */
  follow(locale: LocaleCode, hear: (title: string | null) => void): () => void {
    const pool = getOrCreateMemoryPool(HERO.scenario);
    const tell = () =>
      hear((pool.get().locale === locale && pool.get().currentItem?.title) || null);
    const unsubscribe = pool.subscribe(tell);
    const cancel = freshenSparkPool(HERO, locale);
    tell();
    return () => {
      cancel();
      unsubscribe();
    };
  },
  /** The next one; one of the app's own where the platform has none. */
  async roll(prompts: readonly string[]): Promise<void> {
    const fallbackItems = prompts.map((text, index) => ({
      id: `home-seed-${index}`,
      title: text,
      body: text,
      prompt: text,
      icon: 'spark',
      tone: 'cyan' as const,
      category: 'coding',
    }));
    await rollDynamicSpark({ ...HERO, lowWatermark: LOW_WATERMARK, fallbackItems });
  },
};
