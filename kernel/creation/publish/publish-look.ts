import type { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import type { PublishPhase } from './publish-state';

type TextKey = keyof (typeof PUBLISH_TEXTS)['english'];

interface PublishLook {
  /** Null while the work is being made: then all that can be given is a promise. */
  button: { text: TextKey; icon: AppIconName; on: boolean } | null;
  /** Whether the platform has the work: then it can be taken back, and nobody needs the rules any more. */
  hasReceipt: boolean;
  /** Others can see it. */
  isPublic: boolean;
}

interface Publishing {
  phase: PublishPhase;
  /** Of the job. */
  finished: boolean;
  /** A request is under way. */
  busy: boolean;
}

/** What the publish block shows. */
export function publishLook({ phase, finished, busy }: Publishing): PublishLook {
  const isPublic = phase === 'published';
  const hasReceipt = isPublic || phase === 'queued';
  return { button: finished || hasReceipt ? buttonOf(phase, busy) : null, hasReceipt, isPublic };
}

function buttonOf(phase: PublishPhase, busy: boolean): PublishLook['button'] {
  const isQueued = phase === 'queued';
  if (busy) return { text: isQueued ? 'checking' : 'working', icon: 'clock', on: false };
  if (isQueued) return { text: 'actionQueued', icon: 'clock', on: true };
  if (phase === 'published') return { text: 'actionDone', icon: 'check', on: false };
  return { text: 'action', icon: 'spark', on: true };
}
