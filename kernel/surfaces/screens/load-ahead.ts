import { runWhenIdle } from '@/kernel/signals/run-when-idle';

/** Fetches what is likely to open next, the likeliest first, each when the app is idle: it then shows at once. */
export async function loadAhead(likely: readonly { load(): Promise<unknown> }[]): Promise<void> {
  for (const { load } of likely) {
    await new Promise<void>((resolve) => void runWhenIdle(resolve));
    // One that fails is fetched again when it opens.
    await load().catch(() => undefined);
  }
}
