import { runWhenIdle } from './run-when-idle';

const IDLE_MS = 1000;
/** So long one waits for another: a connection may never answer. */
const LONGEST_MS = 3000;

/** What somebody waits for in front of the screen. */
const wanted = new Set<Promise<void>>();
let last = Promise.resolve();

/**
 * For what must run soon though nobody waits for it: one after the other, each when the app is idle and no screen is
 * still being fetched. A failure stays with the one that failed. Returns the cancel of what has not begun yet.
 */
export function runLate(works: readonly (() => unknown)[]): () => void {
  let cancelled = false;
  for (const work of works) {
    last = last.then(async () => {
      if (cancelled) return;
      await freeMoment();
      if (!cancelled) await endOf(async () => work());
    });
  }
  return () => {
    cancelled = true;
  };
}

/** Late work that has not begun waits until this has come. */
export function goFirst(fetching: Promise<unknown>): void {
  const end = endOf(() => fetching);
  wanted.add(end);
  void end.then(() => wanted.delete(end));
}

async function freeMoment(): Promise<void> {
  await idle();
  while (wanted.size > 0) {
    await Promise.all(wanted);
    await idle();
  }
}

function idle(): Promise<void> {
  return new Promise((resolve) => void runWhenIdle(resolve, IDLE_MS));
}

/** Never fails, and comes in time. */
function endOf(work: () => Promise<unknown>): Promise<void> {
  return new Promise((resolve) => {
    const timer = setTimeout(resolve, LONGEST_MS);
    const end = () => {
      clearTimeout(timer);
      resolve();
    };
    work().then(end, end);
  });
}
