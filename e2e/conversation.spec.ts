/*
 * Checks the scrolling of a very long message list, and that controls inside a message keep their
 * presses to themselves. Positions are read from the list element, while touches and the
 * accessibility tree go through the Chrome DevTools Protocol, so these tests need a Chromium
 * browser. The long test is one sequence in which each step builds on the place the previous one
 * left: at the end, dragged away from it, then jumped to a line.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';

/** How far the conversation is from its end, and where in it the reader is. */
function placeOf(page: Page) {
  // With a scrollHeight of 5000, a clientHeight of 600 and a scrollTop of 4400, below is 0: the
  // reader is at the very end.
  return page.getByRole('group', { name: 'Messages' }).evaluate((list) => ({
    top: list.scrollTop,
    below: list.scrollHeight - list.scrollTop - list.clientHeight,
  }));
}

/** The numbers of the lines in the order in which a screen reader reads them. */
async function linesAsRead(page: Page): Promise<number[]> {
  const reader = await page.context().newCDPSession(page);
  const { nodes } = await reader.send('Accessibility.getFullAXTree');
  const byId = new Map(nodes.map((node) => [node.nodeId, node]));
  const read = (id: string): number[] => {
    const node = byId.get(id);
    const number = /^Line (\d+)\./.exec(String(node?.name?.value))?.[1];
    // Only text nodes count, so a container that takes its name from a line isn't counted as well.
    // Stopping here also keeps the node's own children from repeating the number.
    if (number && node?.role?.value === 'StaticText') return [Number(number)];
    return (node?.childIds ?? []).flatMap(read);
  };
  return read(nodes[0]?.nodeId ?? '');
}

async function dragDown(page: Page) {
  const touch = await page.context().newCDPSession(page);
  const move = (type: 'touchStart' | 'touchMove', y: number) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: 200, y }] });
  await move('touchStart', 300);
  // Fifteen moves of 20 pixels, about a frame apart. A finger moving down pulls earlier messages
  // into view.
  for (let y = 320; y <= 600; y += 20) {
    await move('touchMove', y);
    await page.waitForTimeout(16);
  }
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test('a long conversation opens at its end and follows a growing reply, unless one reads further up', async ({
  page,
}) => {
  await page.goto('/gallery?family=conversation');
  await expect(page.getByText(/^Line 2999\./)).toBeInViewport();
  // It draws what is near, not all of it.
  expect(await page.locator('#root *').count()).toBeLessThan(1000);

  await page.getByRole('button', { name: 'Ask' }).click();
  await expect(page.getByText('And then?')).toBeVisible();
  await expect(page.getByText(/^Well: /)).toBeVisible();
  const start = await placeOf(page);
  await expect.poll(async () => (await placeOf(page)).top).toBeGreaterThan(start.top + 500);
  expect((await placeOf(page)).below).toBeLessThan(100);

  await dragDown(page);
  // Until the list has come to rest.
  await page.waitForTimeout(1000);
  const reading = await placeOf(page);
  await expect.poll(async () => (await placeOf(page)).below).toBeGreaterThan(reading.below + 200);
  // The reply grew by over 200 pixels below, yet the reader's place must not shift by even one.
  expect((await placeOf(page)).top).toBe(reading.top);

  await page.getByRole('button', { name: 'Stop' }).click();
  await page.getByRole('button', { name: 'Line 1200' }).click();
  await expect(page.getByText(/^Line 1200\./)).toBeInViewport();
  const read = await linesAsRead(page);
  expect(read).toContain(1200);
  // The comparator is needed because a plain sort compares as text and would put 1200 before 999.
  // The copy keeps the order as read intact.
  expect(read).toEqual([...read].sort((a, b) => a - b));
  await page.getByRole('button', { name: 'Ask' }).click();
  await expect(page.getByText('And then?').last()).toBeInViewport();
});

test('what can be pressed inside a message does not open the message', async ({ page }) => {
  await page.goto('/gallery?family=messages');
  await page.getByRole('button', { name: 'Porto' }).click();
  await expect(page.getByText('Porto')).toHaveCount(2);
  await expect(page.getByText('Preview')).toBeHidden();
  await page.getByText('Two are before you').click();
  await expect(page.getByText('Preview')).toBeVisible();
});
