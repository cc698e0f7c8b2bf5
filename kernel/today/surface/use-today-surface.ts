import { useEffect, useState } from 'react';
import { useSession } from '@/kernel/hooks';
import { createCell } from '@/kernel/signals/cell';
import { useRereadOnReturn } from '@/kernel/signals/return-hooks';
import { useValue } from '@/kernel/signals/use-value';
import { type Probe, pendingProbe, probeData, surfaceFor, unreachedProbe } from './surface-kind';

type Load<T> = () => Promise<Probe<T>>;

/** What one part of Today loads for itself, anew whenever the key changes: it names all that the load depends on. */
export function useTodaySurface<T>(load: Load<T>, key: string) {
  const [surface] = useState(() => createSurface<T>());
  const probe = useValue(surface.probe);
  const session = useSession();
  useEffect(() => surface.follow(load));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the key stands for what the load depends on.
  useEffect(() => void surface.reload(), [surface, key]);
  useRereadOnReturn(() => void surface.reread());
  return {
    probe,
    kind: surfaceFor(session, probe),
    data: probeData(probe),
    reload: surface.reload,
    reread: surface.reread,
  };
}

/** `reload` and `reread` share one counter: only the run that started last may change what is shown. */
export function createSurface<T>() {
  const probe = createCell<Probe<T>>(pendingProbe);
  let load: Load<T> = async () => unreachedProbe;
  let runs = 0;

  async function run(): Promise<boolean> {
    runs += 1;
    const turn = runs;
    const found = await load().catch(() => unreachedProbe);
    const isAnswer = found.phase === 'settled';
    // What is shown stays when there is no answer.
    if (turn === runs && (isAnswer || probe.get().phase === 'pending')) probe.set(found);
    return isAnswer;
  }

  return {
    probe,
    follow(next: Load<T>): void {
      load = next;
    },
    /** Shows that it loads. Resolves to whether an answer came. */
    reload(): Promise<boolean> {
      probe.set(pendingProbe);
      return run();
    },
    /** The same while the rows stay on screen. */
    reread: run,
  };
}
