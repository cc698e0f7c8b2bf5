import { runWhenIdle } from '@/kernel/signals/run-when-idle';

/** Fetches what is likely to open next, the likeliest first, each when the app is idle: it then shows at once. */
export async function loadAhead(likely: readonly { load(): Promise<unknown> }[]): Promise<void> {
  try {
    for (const { load } of likely) {
      await new Promise<void>((resolve) => void runWhenIdle(resolve));
      await load();
    }
  } catch {
    // Without a connection the others would fail too, at hundreds of requests. Each is fetched when it opens.
  }
}
