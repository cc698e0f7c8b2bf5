import { test as base, expect } from '@playwright/test';
import { startBackend } from '../backend/server.ts';
import type { Received } from '../backend/switchboard.ts';
import { serveApp } from './app-server.ts';

interface Backend {
  url: string;
  /** `refuse`: the next request to a path gets a status; `delayMs`, `tokenLifeSeconds`, `modules`. */
  steer(wishes: Record<string, unknown>): Promise<void>;
  received(path: string): Promise<Received[]>;
}

interface Fixtures {
  backend: Backend;
  /** What the page wrote to its console as an error. Empty at the end, unless the test emptied it. */
  errors: string[];
}

interface WorkerFixtures {
  servers: { app: string; backend: string };
}

export { expect };

/** Each worker has an app and a backend of its own; each test finds that backend as it was made. */
export const test = base.extend<Fixtures, WorkerFixtures>({
  servers: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the parameters' names from this pattern
    async ({}, use) => {
      const backend = await startBackend(0);
      const app = await serveApp(backend.url);
      await use({ app: app.url, backend: backend.url });
      app.close();
      backend.close();
    },
    { scope: 'worker' },
  ],
  baseURL: ({ servers }, use) => use(servers.app),
  backend: [
    async ({ servers: { backend: url }, request }, use) => {
      await request.post(`${url}/_test/reset`);
      await use({
        url,
        async steer(wishes) {
          await request.post(`${url}/_test/steer`, { data: wishes });
        },
        async received(path) {
          return (await request.get(`${url}/_test/received`, { params: { path } })).json();
        },
      });
    },
    { auto: true },
  ],
  errors: [
    async ({ page }, use) => {
      const errors: string[] = [];
      page.on('pageerror', (error) => errors.push(String(error)));
      page.on('console', (message) => {
        // One sample cover is missing on purpose, to show what stands in its place.
        const isSample = message.location().url.includes('/covers/missing');
        if (message.type() === 'error' && !isSample) errors.push(message.text());
      });
      await use(errors);
      expect(errors).toEqual([]);
    },
    { auto: true },
  ],
});
