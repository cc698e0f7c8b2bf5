/*
 * Lists what the collider can make, with the look of each; the pills, the card and the finished
 * spark read this one table.
 */
import type { SparkTone } from '@/kernel/bff/sparks/dynamic-spark';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { mint, orange, sky, violet } from '@/kernel/ui/theme/palette';

/** What two words are made into. */
export type ColliderMode = 'visual' | 'notes' | 'coding' | 'music';

interface ModeLook {
  /**
   * Also the category of the spark and the key to templates and words.
   */
  id: ColliderMode;
  icon: AppIconName;
  accent: string;
  /** The color of the idea in the satchel. */
  tone: SparkTone;
}

/**
 * The first is the mode at the start, and the tuple type promises that it exists.
 */
export const COLLIDER_MODES: readonly [ModeLook, ...ModeLook[]] = [
  { id: 'visual', icon: 'palette', accent: violet, tone: 'violet' },
  { id: 'notes', icon: 'note', accent: mint, tone: 'teal' },
  { id: 'coding', icon: 'code', accent: sky, tone: 'cyan' },
  { id: 'music', icon: 'music', accent: orange, tone: 'sky' },
];
