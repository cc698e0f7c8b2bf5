import { type DynamicSpark, SPARK_ID_MAX } from '@/kernel/bff/sparks/dynamic-spark';
import type { WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';

/** The same parts always give the same id, so that the satchel recognizes an idea that it has. */
export function gameSparkId(...parts: readonly (string | number)[]): string {
  return parts.join('-').slice(0, SPARK_ID_MAX);
}

/** What comes out of a capsule is something to build. */
export function gachaSpark({ id, kicker, title, body, prompt }: DynamicSpark): WonderSpark {
  return {
    id: gameSparkId('gacha', id),
    lane: 'capsule',
    kicker: kicker ?? 'R',
    title,
    body,
    prompt,
    icon: 'spark',
    tone: 'violet',
    category: 'coding',
    route: 'create',
  };
}
