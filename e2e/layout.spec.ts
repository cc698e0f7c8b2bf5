/*
 * Compares the edges of parts on the screen to make sure that toasts, round buttons and sheets do
 * not cover what a person needs. Each test brings a screen into the state in question, measures
 * with frameOf and compares one edge with another. Where parts may still be moving, the measuring
 * and the comparison are repeated together until they hold.
 */
import type { Locator } from '@playwright/test';
import { expect, test } from './fixtures.ts';

/**
 * Turns position and size into edges. A part that is in the page but not shown gives zeros, so a
 * comparison says something only about parts that are visible.
 */
async function frameOf(part: Locator) {
  const { x, y, width, height } = (await part.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  return { left: x, top: y, right: x + width, bottom: y + height };
}

test('a toast leaves the composer free', async ({ page }) => {
  await page.goto('/assistant');
  await page.getByRole('button', { name: 'What polishing does' }).click();
  const toast = page.getByText(/^Makes your request clearer/);
  await expect(toast).toBeVisible();
  const composer = await frameOf(page.getByRole('button', { name: 'Voice', exact: true }));
  expect((await frameOf(toast)).bottom).toBeLessThan(composer.top);
});

test('a toast leaves a sheet free in which one writes', async ({ page }) => {
  // Not every browser for tests is without a microphone.
  await page.addInitScript(() => {
    // Runs before the page's own scripts and replaces start on the prototype, so each recogniser
    // the app makes reports at once that the microphone was refused.
    Object.assign(Reflect.get(window, 'webkitSpeechRecognition').prototype, {
      start(this: EventTarget) {
        this.dispatchEvent(Object.assign(new Event('error'), { error: 'not-allowed' }));
      },
    });
  });
  await page.goto('/create');
  await page.getByRole('button', { name: 'Voice input' }).click();
  const toast = page.getByTestId('toast').filter({ visible: true });
  const title = page.getByRole('dialog').getByRole('heading', { name: 'Voice input' });
  // Both the toast and the sheet may still be sliding, so each attempt measures both anew.
  await expect(async () => {
    expect((await frameOf(toast)).bottom).toBeLessThan((await frameOf(title)).top);
  }).toPass();
});

for (const [path, name] of [
  ['/wonder?segment=play', 'Open it'],
  ['/create?category=coding', 'Save draft'],
] as const) {
  test(`on no phone the round button of the tab bar takes a press meant for “${name}”`, async ({
    page,
  }) => {
    await page.goto(path);
    const button = page.getByRole('button', { name, exact: true });
    await expect(button).toBeVisible();
    for (const [width, height] of [
      [360, 640],
      [360, 780],
      [360, 800],
      [393, 786],
      [412, 915],
    ] as const) {
      await page.setViewportSize({ width, height });
      // The layout follows a new size with some delay, so the edges are read again until they fit.
      await expect(async () => {
        const round = await frameOf(page.getByRole('button', { name: 'Quick open' }));
        // Just the horizontal edges count: the button must end left of the round one, whatever
        // their heights on that phone.
        expect((await frameOf(button)).right).toBeLessThan(round.left);
      }).toPass();
    }
  });
}

test('no screen slips sideways', async ({ page }) => {
  for (const [path, name] of [
    ['/assistant', 'History'],
    ['/market', 'Saved'],
  ] as const) {
    await page.goto(path);
    await expect(page.getByRole('tab', { name }).first()).toBeVisible();
    // Looks for wide boxes whose content is wider still and whose overflow is hidden. Rows with
    // another overflow, such as auto, may be meant to scroll and are left out, as are boxes of up
    // to 300 pixels.
    const wider = page.locator('div').evaluateAll((parts) =>
      parts
        .filter(({ clientWidth, scrollWidth }) => clientWidth > 300 && scrollWidth > clientWidth)
        .map((part) => getComputedStyle(part).overflowX)
        .filter((overflow) => overflow === 'hidden'),
    );
    expect(await wider).toEqual([]);
  }
});

// Each phone size is paired with a category and the button that creates there, so both layouts are
// measured without trying every combination.
for (const [width, height, category, name] of [
  [360, 640, 'coding', 'Build app'],
  [412, 839, 'visual', 'Create image'],
] as const) {
  test.describe(`on a phone of ${width} × ${height}`, () => {
    test.use({ viewport: { width, height } });

    test('the assistant’s round button leaves free what one creates with', async ({ page }) => {
      await page.goto(`/create?category=${category}`);
      const round = await frameOf(page.getByRole('button', { name: 'AI Assistant' }));
      const bar = await frameOf(page.getByRole('tablist').last());
      for (const part of [
        page.getByRole('textbox').first(),
        page.getByRole('button', { name, exact: true }),
      ]) {
        const { right, bottom } = await frameOf(part);
        // Being wholly above the round button or wholly to its left is enough, as either keeps the
        // two apart. The tab bar spans the bottom, so there only above will do.
        expect(bottom <= round.top || right <= round.left).toBe(true);
        expect(bottom).toBeLessThanOrEqual(bar.top);
      }
    });
  });
}

test.describe('with an app that is being made', () => {
  test.use({ account: 'ana' });

  test('a toast leaves the ways on free', async ({ page }) => {
    await page.goto('/create');
    await page.getByRole('textbox').first().fill('A list of books to read');
    // As slow as a phone, where the toast is there long before the screen.
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: 8 });
    await page.getByRole('button', { name: 'Build app', exact: true }).click();
    const toast = page.getByText('Will be published when it’s finished');
    await expect(toast).toBeVisible();
    // The hint is measured once and serves as a fixed mark, while the toast is measured again at
    // each attempt.
    const hint = await frameOf(page.getByText(/^You can leave this screen/));
    await expect(async () => {
      expect((await frameOf(toast)).bottom).toBeLessThan(hint.top);
    }).toPass();
  });
});

test.describe('with a published work', () => {
  test.use({ account: 'ana', permissions: ['clipboard-write'] });

  test('a toast leaves the question free that opens under it', async ({ page, backend }) => {
    const given = [{ content_id: 'c_1', job_id: 'j_1', title: 'Harbour', status: 'published' }];
    await backend.steer({ publications: { given } });
    // The clock is replaced before the page loads, so that the timers the app sets run on it from
    // the start.
    await page.clock.install();
    await page.goto('/publish');
    const copy = page.getByRole('button', { name: 'Copy link' });
    await expect(copy).toBeVisible();
    // However long the browser takes, the toast is still there when it is measured.
    await page.clock.pauseAt(Date.now() + 10_000);
    await copy.click();
    const toast = page.getByTestId('toast').filter({ hasText: 'Link copied' });
    await expect(toast).toBeVisible();
    await page.getByRole('button', { name: 'Take down', exact: true }).click();
    const question = page.getByRole('heading', { name: 'Take this work down?' });
    await expect(question).toBeVisible();
    // With the clock paused, time passes only by hand. This second lets the movements driven by it
    // go on before the edges are compared.
    await page.clock.runFor(1000);
    await expect(async () => {
      expect((await frameOf(toast)).bottom).toBeLessThan((await frameOf(question)).top);
    }).toPass();
  });
});

test.describe('on a computer', () => {
  test.use({ viewport: { width: 1280, height: 800 } });

  test('a screen and a sheet stand in the middle, no wider than can be read', async ({ page }) => {
    await page.goto('/create');
    const button = page.getByRole('button', { name: 'Build app' });
    await expect(button).toBeVisible();
    await page.getByRole('button', { name: /^Alerts/ }).click();
    const rail = page.getByRole('dialog').getByRole('tablist');
    await expect(rail).toBeVisible();
    for (const part of [button, rail]) {
      const { left, right } = await frameOf(part);
      // On a screen 1280 wide, 280 to 1000 is a middle column of 720 with 280 left free on both
      // sides. Comparing two booleans shows which side failed.
      expect([left >= 280, right <= 1000]).toEqual([true, true]);
    }
  });
});
