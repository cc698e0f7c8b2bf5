import { basename } from 'node:path';
import { defineConfig, devices } from '@playwright/test';
import { findChromium } from './scripts/chromium.mjs';

export default defineConfig({
  projects: [
    {
      name: 'browser',
      testDir: 'e2e',
      outputDir: `test-results/${basename(process.env.E2E_BUILD || 'e2e')}`,
    },
    { name: 'phone', testDir: 'phone', outputDir: 'test-results/phone', workers: 2 },
  ],
  fullyParallel: true,
  // Who has a build of their own shares the machine.
  workers: process.env.E2E_BUILD ? 3 : 4,
  // A busy machine is slow; a test that passes does not wait for it.
  timeout: 120_000,
  expect: { timeout: 20_000 },
  forbidOnly: Boolean(process.env.CI),
  reporter: 'dot',
  use: {
    ...devices['Pixel 7'],
    locale: 'en-US',
    launchOptions: {
      // A person's pace: the app takes a quicker tap at the same place for the second one of a hasty finger.
      slowMo: 300,
      executablePath: findChromium() ?? undefined,
      args: ['--disable-background-networking', '--disable-sync', '--disable-component-update'],
    },
  },
});
