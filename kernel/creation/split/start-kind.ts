import type { CreationKind } from '@/kernel/bff/creation/creation-job';
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';

const START_KIND: Readonly<Record<CreateCategory, CreationKind>> = {
  visual: 'visual',
  music: 'music',
  video: 'video',
  manga: 'manga',
  notes: 'analysis',
  coding: 'code',
  assistant: 'text',
};

/** What the platform is asked to make for a category. */
export function createStartKindOf(category: CreateCategory): CreationKind {
  return START_KIND[category];
}
