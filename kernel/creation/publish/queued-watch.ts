import { subscribeForegroundReturn } from '@/kernel/signals/foreground';
import { loadPublications } from './publish-ledger';
import { publishStates } from './publish-state';

const EVERY_MS = 9_000;
const MOST_READS = 8;
const LONG_AWAY_MS = 30_000;

let members = 0;
let timer: ReturnType<typeof setInterval> | undefined;
/** The ids of the waiting jobs, joined, to notice when another one waits. */
let roster = '';
let ends: (() => void)[] = [];

/**
 * Looks at the publications again and again while some of them still wait for the platform: one watch for all
 * screens. It gives up after a while, until another work waits or the user comes back. Returns the way out.
 */
export function watchQueuedPublications(): () => void {
  members += 1;
  if (members === 1) begin();
  let isIn = true;
  return () => {
    if (!isIn) return;
    isIn = false;
    members -= 1;
    if (members === 0) end();
  };
}

function begin(): void {
  roster = readRoster();
  run();
  ends = [
    publishStates.subscribe(() => {
      const next = readRoster();
      if (next === roster) return;
      roster = next;
      if (roster) run();
      else rest();
    }),
    subscribeForegroundReturn((awayMs) => {
      if (awayMs < LONG_AWAY_MS) return;
      roster = readRoster();
      if (!roster) return;
      void loadPublications();
      run();
    }),
  ];
}

function end(): void {
  rest();
  for (const leave of ends) leave();
  ends = [];
  roster = '';
}

function run(): void {
  rest();
  let reads = 0;
  timer = setInterval(() => {
    reads += 1;
    if (reads > MOST_READS) rest();
    else void loadPublications();
  }, EVERY_MS);
}

function rest(): void {
  clearInterval(timer);
  timer = undefined;
}

function readRoster(): string {
  const waiting = [...publishStates.get()].filter(([, { phase }]) => phase === 'queued');
  return waiting
    .map(([jobId]) => jobId)
    .sort()
    .join();
}
