import type { ComponentType } from 'react';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import type { ModuleId } from '@/kernel/modules/module-ids';
import type { WonderSegment } from '@/kernel/surfaces/links/wonder-links';
import { lazyScreen } from '@/kernel/surfaces/screens/lazy-screen';
import { WonderFeatured } from '@/kernel/wonder/featured/featured';

interface SegmentEntry {
  id: WonderSegment;
  /** Without one it is always offered. */
  gate?: ModuleId;
  label: keyof TextsOf<typeof WONDER_TEXTS> & `seg${string}`;
  View: ComponentType;
}

const PART = { hold: 'shelf', isPart: true } as const;

/**
 * The segments in the order of their tabs. The first one is loaded with the screen, the others when they are opened.
 */
export const WONDER_SEGMENT_TABLE: readonly [SegmentEntry, ...SegmentEntry[]] = [
  { id: 'featured', label: 'segFeatured', View: WonderFeatured },
  {
    id: 'play',
    gate: 'wonder.lab',
    label: 'segPlay',
    View: lazyScreen(async () => (await import('@/kernel/wonder/lab/lab-segment')).WonderLab, PART),
  },
  {
    id: 'board',
    gate: 'wonder.board',
    label: 'segBoard',
    View: lazyScreen(async () => (await import('@/kernel/wonder/board/board')).WonderBoard, PART),
  },
  {
    id: 'buzz',
    gate: 'wonder.comments',
    label: 'segBuzz',
    View: lazyScreen(async () => (await import('@/kernel/wonder/buzz/buzz')).WonderComments, PART),
  },
];
