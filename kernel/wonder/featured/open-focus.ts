/*
 * Sends a focus one of two ways by its live flag: a live one is recorded and opened as a work
 * together with its neighbours, any other is recorded and handed to the assistant with its wish.
 */
import { openWork } from '@/kernel/apps/open-work';
import type { ContentSeed } from '@/kernel/surfaces/overlay/content-queue';
import { recordWonderStep } from '@/kernel/wonder/sparks/trail/trail';
import { wonderNav } from '@/kernel/wonder/wonder-nav';
import type { WonderFocus } from './focus';

/** A work opens, with those beside it to step through; an example is talked about. */
export function openFocus(focus: WonderFocus, beside: readonly WonderFocus[]): void {
  const { id, title, body, cover, appId, cdnUrl, live, wish } = focus;
  if (live) {
    void recordWonderStep('roam', title, id);
    openWork({ id, title, meta: body, cover, appId, cdnUrl }, beside.flatMap(seedOf));
  } else {
    void recordWonderStep('spark', title);
    wonderNav().openAssistant(wish);
  }
}

/**
 * An example gives an empty list, which flatMap drops, so only live works can be stepped to.
 */
function seedOf({ id, title, body, live }: WonderFocus): ContentSeed[] {
  return live ? [{ id, title, meta: body }] : [];
}
