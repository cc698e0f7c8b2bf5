/*
 * Runs the item lane and the address lane inside the router's test renderer and checks both the
 * address and what the lanes report. Market holds an item in `q` and a lasting choice in `room`;
 * it hands its lanes out through `item` and `address`, and their reports land in `heard` and
 * `rooms`. Each action goes through `step`, whose async act lets effects and route changes settle
 * before anything is expected.
 */
import { Tabs } from 'expo-router/js-tabs';
import { Stack } from 'expo-router/stack';
import { act, renderRouter, screen } from 'expo-router/testing-library';
import type { AddressLane } from './address-lane';
import { backScreen, navigateScreen, pushScreen } from './go-screen';
import type { ItemLane } from './item-lane';
import { clearOpenItemParams, useAddressWithoutItems } from './open-item-params';
import { readSearchTermParam } from './search-term';
import { useAddressLane, useLaneFallback } from './use-address-lane';
import { useItemLane } from './use-item-lane';

// The expected addresses are those that expo-router itself produces, so a mock of it has to be
// lifted.
jest.unmock('expo-router');

/**
 * Assigned anew on each render, so a test reads the current lane, including its `landing`, only
 * after a step.
 */
let item: ItemLane<string>;
let address: AddressLane<string>;
let fallback: string | null = null;
const heard: (string | null)[] = [];
const rooms: string[] = [];

function Market() {
  item = useItemLane('q', readSearchTermParam, (value) => heard.push(value), true);
  address = useAddressLane('room', readSearchTermParam, (value) => rooms.push(value));
  // While `fallback` is null, both choices are 'play' and nothing is set, which keeps `rooms` free
  // for the other tests.
  useLaneFallback(address, 'play', fallback ?? 'play', (value) => rooms.push(`set ${value}`));
  return null;
}

const TwoTabs = () => (
  <Tabs>
    <Tabs.Screen name="index" />
    <Tabs.Screen name="market" />
  </Tabs>
);

const open = (initialUrl: string) =>
  renderRouter({ _layout: () => <Stack />, market: Market, terms: () => null }, { initialUrl });
const step = (work: () => void) => act(async () => work());

beforeEach(() => {
  heard.length = 0;
  rooms.length = 0;
  fallback = null;
});

test('own marks are not reported, links are', async () => {
  await open('/market');
  await step(() => item.mark(' cats '));
  expect(screen).toHavePathnameWithParams('/market?q=cats');
  await step(() => item.clear());
  expect(screen).toHavePathnameWithParams('/market');
  expect(heard).toEqual([]);
  // The lane wrote 'cats' itself before, but that write has already arrived and been struck off
  // its list, so the same value now counts as a link.
  await step(() => navigateScreen('/market?q=cats'));
  await step(() => navigateScreen('/market?q=dogs'));
  expect(heard).toEqual(['cats', 'dogs']);
});

test('an item closed from outside can be opened again by the same link', async () => {
  await open('/market?q=cats');
  await step(() => item.landed());
  // The bare address makes null the wanted value too. Without that, the lane would put 'cats' back
  // and the next link would change nothing.
  await step(() => navigateScreen('/market'));
  await step(() => navigateScreen('/market?q=cats'));
  expect(heard).toEqual([null, 'cats']);
  expect(screen).toHavePathnameWithParams('/market?q=cats');
});

test('until the linked item has landed, its address stays', async () => {
  await open('/market?q=cats');
  expect([item.parked, item.landing]).toEqual(['cats', true]);
  // During landing a clear is only remembered; landed() carries it out, and the removal is the
  // lane's own write, so `heard` stays empty.
  await step(() => item.clear());
  expect(screen).toHavePathnameWithParams('/market?q=cats');
  await step(() => item.landed());
  expect(screen).toHavePathnameWithParams('/market');
  expect([heard, item.landing]).toEqual([[], false]);
});

test('a screen out of sight writes into nobody else’s address', async () => {
  await open('/market');
  await step(() => pushScreen('/terms'));
  // Out of focus, a mark changes only the wanted value. The write follows when the screen is in
  // front again, or it would end up in the address of '/terms'.
  await step(() => {
    item.mark('cats');
    address.mark('notes');
  });
  expect(screen).toHavePathnameWithParams('/terms');
  await step(() => backScreen('/'));
  expect(screen).toHavePathnameWithParams('/market?q=cats&room=notes');
});

test('a tab under another screen writes into its own address, and hears a later link to the old value', async () => {
  const routes = {
    _layout: () => <Stack />,
    '(tabs)/_layout': TwoTabs,
    '(tabs)/index': () => null,
    '(tabs)/market': Market,
    terms: () => null,
  };
  await renderRouter(routes, { initialUrl: '/market?room=notes&q=cats' });
  // A lane that is still landing doesn't correct its address, so 'dogs' would not be written on
  // the way back.
  await step(() => item.landed());
  await step(() => pushScreen('/terms'));
  await step(() => {
    item.mark('dogs');
    address.mark('tasks');
  });
  await step(() => backScreen('/'));
  expect(screen).toHavePathnameWithParams('/market?room=tasks&q=dogs');
  heard.length = 0;
  rooms.length = 0;
  // These are the values from before the correction. They must be heard as a link, not taken for a
  // leftover of the lane's own writes.
  await step(() => navigateScreen('/market?room=notes&q=cats'));
  expect([heard, rooms]).toEqual([['cats'], ['notes']]);
});

test('a parameter is the value that was put into the link', async () => {
  // Encoding turns 'a%2Fb' into 'a%252Fb', which one decoding restores; a second would give 'a/b'.
  await open(`/market?q=${encodeURIComponent('a%2Fb')}`);
  expect(item.parked).toBe('a%2Fb');
  await step(() => item.landed());
  // If this came back decoded as '100%', the lane would not know its own write and would report
  // it.
  await step(() => item.mark('100%25'));
  await step(() => navigateScreen(`/market?q=${encodeURIComponent('c%2Fd')}`));
  expect(heard).toEqual(['c%2Fd']);
});

test('a lasting choice is written back when a link leaves it out', async () => {
  await open('/market?room=notes');
  await step(() => navigateScreen('/market'));
  expect(screen).toHavePathnameWithParams('/market?room=notes');
  expect(rooms).toEqual([]);
  // Unlike an item's mark, this one is reported once it comes back through the address; only the
  // silent rewrite above is not.
  await step(() => address.mark('tasks'));
  expect(rooms).toEqual(['tasks']);
});

test('a choice that is not offered gives way to the fallback', async () => {
  fallback = 'featured';
  await open('/market');
  await step(() => jest.runOnlyPendingTimers());
  // The setter is called first, then the same choice is heard again through the address.
  expect(rooms).toEqual(['set featured', 'featured']);
  expect(screen).toHavePathnameWithParams('/market?room=featured');
});

test('open items leave the address, the rest of it stays', async () => {
  await open('/terms?q=a&app=b&lang=de');
  await step(() => clearOpenItemParams());
  expect(screen).toHavePathnameWithParams('/terms?lang=de');
});

let again = '';

/**
 * Calls the hook from the layout, outside the screen whose address it reads.
 */
function Outside() {
  again = useAddressWithoutItems();
  return <Stack />;
}

test('a screen can be opened again without its open item, but with the rest of its address', async () => {
  await renderRouter(
    { _layout: Outside, 'run/[appId]': () => null },
    { initialUrl: '/run/app_x?content=c1&url=https%3A%2F%2Fa.test%2F%3Fb%3D1%252F2' },
  );
  // The item in `content` is gone, and `url` is encoded again exactly once: its '1%252F2' means
  // '1%2F2', which must not shrink to '1/2'.
  expect(again).toBe('/run/app_x?url=https%3A%2F%2Fa.test%2F%3Fb%3D1%252F2');
});
