import { runWhenIdle } from './run-when-idle';

const IDLE_MS = 1000;
/** The longest that late work waits for other work, which may never end: a connection may give no answer. */
const LONGEST_MS = 3000;

/** What the user is waiting for on the screen. */
const wanted = new Set<Promise<void>>();
let last = Promise.resolve();

/**
 * Runs work that is needed soon but that nobody waits for: one piece after the other, each when the app is idle and no
 * screen is still being fetched. One that fails doesn't stop the others. Returns a function that cancels what has not
 * begun yet.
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

/** Holds back late work that has not begun until this fetch has ended. */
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

/** Resolves when the work ends or has taken too long. Never fails. */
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
