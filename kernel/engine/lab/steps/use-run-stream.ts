import { useEffect, useState } from 'react';
import { useValue } from '@/kernel/signals/use-value';
import type { RunState } from './run-state';
import { createRunStream, type RunControls } from './run-stream';

/** A run of the lab's steps, which ends with the view that plays it. */
export function useWorkflowExecutionStream(): RunState & RunControls {
  const [{ state, startStream, abortStream, resetStream }] = useState(createRunStream);
  useEffect(() => abortStream, [abortStream]);
  return { ...useValue(state), startStream, abortStream, resetStream };
}
