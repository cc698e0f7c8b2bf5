import { type DynamicSpark, SPARK_ID_MAX } from '@/kernel/bff/sparks/dynamic-spark';
import type { WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';

/** One id for one idea: so the satchel knows whether it has it. */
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
