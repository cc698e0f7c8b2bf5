/*
 * Joins fixed tables of ids, looks and order with the texts of one language into full capsules,
 * moods and shapes. The ids are also the keys of those texts, so a new entry does not compile
 * until its words exist. Every call builds new objects, so compare them by id.
 */
import type { SparkTone } from '@/kernel/bff/sparks/dynamic-spark';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';

export type CapsuleTexts = TextsOf<typeof WONDER_TEXTS>['capsules'];

/** A situation that wants something made for it. */
export interface WonderCapsule {
  id: keyof CapsuleTexts['seeds'];
  icon: AppIconName;
  tone: SparkTone;
  shapes: readonly CreateCategory[];
  label: string;
  hint: string;
  /**
   * Goes into the prompt together with brief, which the sheet also shows.
   */
  scene: string;
  brief: string;
}

/** The mood of the result. */
export interface CapsuleMood {
  id: keyof CapsuleTexts['moods'];
  label: string;
  hint: string;
  line: string;
}

/** The form of the result. */
export interface CapsuleShape {
  id: CreateCategory;
  label: string;
  hint: string;
  /**
   * The form as the prompt names it, while label stands in the title: in English, music is "A
   * score" in the title and "a score" in the prompt.
   */
  noun: string;
}

/**
 * The order here is the order in the rail, and that of shapes is the order in which they are
 * offered.
 */
const SEEDS: readonly Pick<WonderCapsule, 'id' | 'icon' | 'tone' | 'shapes'>[] = [
  { id: 'study', icon: 'bulb', tone: 'violet', shapes: ['music', 'notes', 'video'] },
  { id: 'commute', icon: 'clock', tone: 'cyan', shapes: ['notes', 'music', 'manga'] },
  { id: 'gift', icon: 'star', tone: 'teal', shapes: ['manga', 'music', 'notes'] },
  { id: 'kickoff', icon: 'people', tone: 'sky', shapes: ['video', 'notes', 'visual'] },
  { id: 'postcard', icon: 'photo', tone: 'violet', shapes: ['manga', 'video', 'notes'] },
  { id: 'deepdive', icon: 'chart', tone: 'sky', shapes: ['notes', 'visual', 'video'] },
];

const MOODS = ['tender', 'cool', 'bright'] as const;

export function wonderCapsules({ seeds }: CapsuleTexts): WonderCapsule[] {
  // The texts are spread after the seed, so they would win if both had the same key.
  return SEEDS.map((seed) => ({ ...seed, ...seeds[seed.id] }));
}

export function capsuleMoods({ moods }: CapsuleTexts): CapsuleMood[] {
  return MOODS.map((id) => ({ id, ...moods[id] }));
}

export function capsuleShapes({ shapes }: CapsuleTexts, capsule: WonderCapsule): CapsuleShape[] {
  return capsule.shapes.map((id) => ({ id, ...shapes[id] }));
}
