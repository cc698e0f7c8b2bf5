import { type RefObject, useRef } from 'react';
import { GhostOverlay, useConfirmGate } from '@/kernel/ghost/index';
import type { GhostOverlayHandle } from '@/kernel/ghost/overlay/ghost-overlay';
import type { GhostWireTransport } from '@/kernel/ghost/wire/wire-messages';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { clearScreenParam } from '@/kernel/nav/go-screen';
import type { JsonRecord } from '@/kernel/net/values';
import { RunTaskStatusPill } from './run-task-status-pill';
import { useGhostTaskRunner } from './use-ghost-task-runner';

interface GhostTaskLayerProps {
  appId: string | null;
  launchAppId?: string;
  running: boolean;
  wireTransport: GhostWireTransport | null;
  taskScriptRef: JsonRecord | null;
  startedTaskRef: RefObject<string>;
}

/** Over a running page: the pointer that works it for the user, how far it is, and what it has to ask. */
export function GhostTaskLayer(props: GhostTaskLayerProps) {
  const overlayRef = useRef<GhostOverlayHandle>(null);
  const gate = useConfirmGate();
  const locale = useLocale();
  const { taskStatus, taskLabel, abortTask } = useGhostTaskRunner({
    ...props,
    confirmGate: gate,
    overlayRef,
    locale,
    // Remove the task from the address once it has begun. Otherwise it would run again when a browser reloads the page.
    onTaskStarted: () => clearScreenParam('gt_script'),
  });
  return (
    <>
      <GhostOverlay ref={overlayRef} />
      <RunTaskStatusPill taskStatus={taskStatus} taskLabel={taskLabel} onAbort={abortTask} />
      <gate.ConfirmGateModal />
    </>
  );
}
