/*
 * Shares out tasks among a fixed number of worker threads. `give` takes an idle worker or waits in
 * line for one, posts the task, takes the first message as its answer, then puts the worker back
 * and wakes whoever has waited longest.
 */
import { Worker } from 'node:worker_threads';
import type { Task } from './worker.ts';
import type { AppCode } from './world/app-code.ts';

/** Several threads, each with a task at a time. */
export function createCrew(code: AppCode, size: number) {
  const workers = Array.from(
    { length: size },
    () => new Worker(new URL('worker.ts', import.meta.url), { workerData: code }),
  );
  const idle = [...workers];
  const waiting: (() => void)[] = [];
  return {
    /** An answer for each of its seeds. */
    async give<T>(task: Task): Promise<T[]> {
      if (idle.length === 0) await new Promise<void>((resolve) => waiting.push(resolve));
      const worker = idle.pop() as Worker;
      const answer = await new Promise<T[]>((resolve, reject) => {
        worker.once('message', resolve);
        worker.once('error', reject);
        worker.postMessage(task);
      });
      // The "message" listener went with the answer, but this one did not fire and would pile up
      // with each task.
      worker.removeAllListeners('error');
      idle.push(worker);
      waiting.shift()?.();
      return answer;
    },
    dismiss: () => Promise.all(workers.map((worker) => worker.terminate())),
  };
}
