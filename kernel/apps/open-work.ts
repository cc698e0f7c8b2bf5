import type { ContentSeed } from '@/kernel/surfaces/overlay/content-queue';
import { openContent } from '@/kernel/surfaces/overlay/overlay-store';
import { resolveWorkType } from '@/kernel/ui/visuals/work-visual';
import { openApp } from './open-app';
import { resolveWorkAppId } from './work-app-id';

/** A published work, as far as its card or row knows it. */
export interface WorkToOpen extends ContentSeed {
  appId?: string;
  tag?: string;
  /** What kind of work its record says it is. Without one its words decide. */
  type?: string;
  /** The page of an app. */
  cdnUrl?: string;
}

/** An app runs; anything else opens over the screen, where one can step on to the next. */
export function openWork(work: WorkToOpen, queue?: readonly ContentSeed[]): void {
  const { id, title, meta, hot, cover, tag, type, cdnUrl } = work;
  const appId = work.appId || (id.startsWith('app_') ? id : undefined);
  if (resolveWorkType({ id, title, tag: tag || meta, type, appId }) === 'app') {
    void openApp(appId ?? resolveWorkAppId({ id, cdnUrl }), title, cdnUrl);
  } else {
    openContent({ id, title, meta, hot, cover }, queue);
  }
}
