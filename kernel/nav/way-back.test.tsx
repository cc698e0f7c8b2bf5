/*
 * Checks the ways back through the real router: the hardware key, the swipe, and the calls that
 * change screens. Small route trees are rendered, each action runs in `step`, and the path shown
 * afterwards is compared. Claims, overlay layers and the stage live outside the rendered tree, so
 * tests that fill them directly also empty them.
 */
import { Stack } from 'expo-router';
import { Tabs } from 'expo-router/js-tabs';
import { act, renderRouter, screen } from 'expo-router/testing-library';
import { useEffect } from 'react';
import { BackHandler, Text } from 'react-native';
import { registerOverlayLayer } from '@/kernel/stage/overlay-layers';
import {
  clearStage,
  clearStageOnRouteChange,
  stageOccupant,
  takeStage,
} from '@/kernel/stage/stage';
import {
  claimHardwareBack,
  triggerHardwareBackClaims,
  useScreenBackFallback,
  useShellBackFallback,
} from './back-claims';
import { isBackSwipe, isSideways, performBackOrDismissGesture } from './back-gesture';
import {
  backScreen,
  canGoBackScreen,
  navigateScreen,
  pushScreen,
  replaceScreen,
} from './go-screen';
import { useAppPathname } from './route-hooks';
import { useTabGroup } from './tab-group';

// The tests depend on the router's own history, which a mock would not keep.
jest.unmock('expo-router');

function Page() {
  const path = useAppPathname();
  // Gives each plain page the shell's fallback, which leads "/terms" to "/" in the first table.
  useShellBackFallback(path);
  return <Text>{path}</Text>;
}

function Chat() {
  // Registered along with the shell's fallback of the page inside. The table below expects this
  // one to win: "/chat/a" leads to "/assistant", not to "/".
  useScreenBackFallback('/assistant');
  return <Page />;
}

/**
 * How many sets of tabs are mounted. It would be 2 if the router put a second set on top of the
 * first.
 */
let tabGroups = 0;

function TwoTabs() {
  useTabGroup();
  useEffect(() => {
    tabGroups += 1;
    return () => {
      tabGroups -= 1;
    };
  }, []);
  // With "history", back leads to the tab visited before, which the tests below count on when they
  // leave "/market".
  return (
    <Tabs backBehavior="history">
      <Tabs.Screen name="index" />
      <Tabs.Screen name="market" />
    </Tabs>
  );
}

const open = (initialUrl: string) =>
  renderRouter(
    { index: Page, today: Page, assistant: Page, terms: Page, 'chat/[id]': Chat },
    { initialUrl },
  );
/**
 * The async form of `act` also lets updates settle that come after the call itself, so the path
 * can be checked right after.
 */
const step = (work: () => void) => act(async () => work());

// Opened by a link, these screens have nothing behind them. On "/today" the key is not taken and
// the path stays.
test.each([
  ['/terms', true, '/'],
  ['/chat/a', true, '/assistant'],
  ['/today', false, '/today'],
])('the back key on %s, opened by a link', async (path, taken, lands) => {
  await open(path);
  await step(() => expect(triggerHardwareBackClaims()).toBe(taken));
  expect(screen).toHavePathname(lands);
});

test('with a way back, the key stays with the router and a gesture follows it', async () => {
  await open('/');
  await step(() => pushScreen('/chat/a'));
  // The claim declines because there is a screen to go back to, and asking alone must not move
  // anything.
  await step(() => expect(triggerHardwareBackClaims()).toBe(false));
  expect(screen).toHavePathname('/chat/a');
  await step(() => expect(performBackOrDismissGesture()).toBe(true));
  expect(screen).toHavePathname('/');
});

test('a gesture closes the topmost layer first, and counts once', async () => {
  await open('/');
  await step(() => pushScreen('/terms'));
  const closed = jest.fn();
  const remove = registerOverlayLayer(0, closed);
  jest.advanceTimersByTime(400);
  await step(() => expect(performBackOrDismissGesture()).toBe(true));
  // The second gesture comes 300 ms after the first and is refused: the layer is not closed again,
  // and "/terms" stays in front.
  jest.advanceTimersByTime(300);
  await step(() => expect(performBackOrDismissGesture()).toBe(false));
  expect(closed).toHaveBeenCalledTimes(1);
  expect(screen).toHavePathname('/terms');
  remove();
});

test('a screen change closes what is in front, but not what opens right after it', async () => {
  await open('/');
  takeStage('old', () => undefined);
  await step(() => {
    navigateScreen('/today');
    // The stage has to be empty as soon as the call returns, not only once the new screen is
    // drawn. Otherwise "new", taken next, would be swept away too.
    expect(stageOccupant()).toBeNull();
    takeStage('new', () => undefined);
  });
  expect(screen).toHavePathname('/today');
  // A clearing that comes after the change must spare what opened since.
  clearStageOnRouteChange();
  expect(stageOccupant()).toBe('new');
  clearStage();
});

/**
 * Tabs inside a stack, so that other screens can lie above them. The last route catches "/lost".
 */
const ABOVE_TABS = {
  _layout: () => <Stack />,
  '(tabs)/_layout': TwoTabs,
  '(tabs)/index': Page,
  '(tabs)/market': Page,
  'chat/[id]': Page,
  '+not-found': Page,
};

test.each([
  ['navigateScreen', '/chat/a', navigateScreen, '/market'],
  ['replaceScreen', '/chat/a', replaceScreen, '/market'],
  ['replaceScreen', '/lost', replaceScreen, '/'],
])('%s from %s returns to the tabs that are there', async (_, above, go, tab) => {
  await renderRouter(ABOVE_TABS, { initialUrl: '/' });
  // Two screens go on top, so the return has to remove more than the one in front.
  await step(() => pushScreen('/chat/first'));
  await step(() => pushScreen(above));
  await step(() => go(tab));
  expect(screen).toHavePathname(tab);
  expect(tabGroups).toBe(1);
  await step(() => {
    // Both before the first is drawn.
    pushScreen('/chat/b');
    // The chat pushed just before may not have arrived yet, so the tabs can still report that they
    // are in front. The return must remove it all the same.
    go('/market');
  });
  expect(screen).toHavePathname('/market');
  expect(tabGroups).toBe(1);
  // Back goes to the tab visited before. That nothing lies behind it shows that no chat was left
  // in the stack.
  await step(() => backScreen('/'));
  expect(screen).toHavePathname('/');
  expect(canGoBackScreen()).toBe(false);
});

test('without tabs beneath, a screen that a link opened stays the way back', async () => {
  await renderRouter(ABOVE_TABS, { initialUrl: '/chat/a' });
  // No tabs are mounted yet, so there are none to return to, and the new ones go on top of the
  // chat.
  await step(() => navigateScreen('/market'));
  await step(() => backScreen('/'));
  expect(screen).toHavePathname('/chat/a');
});

test('a tab behind the one in front does not hold the back key', async () => {
  // The tabs are the root here, and "market" is a screen with a back fallback of its own. Once "/"
  // has replaced it in front, that fallback must no longer answer.
  const routes = { _layout: TwoTabs, index: Page, market: Chat };
  await renderRouter(routes, { initialUrl: '/market' });
  await step(() => replaceScreen('/'));
  expect(screen).toHavePathname('/');
  expect(canGoBackScreen()).toBe(false);
  expect(triggerHardwareBackClaims()).toBe(false);
});

test('back from a screen without history lands on the fallback', async () => {
  // The link left no history, so the address handed to `backScreen` decides.
  await open('/terms');
  await step(() => backScreen('/today'));
  expect(screen).toHavePathname('/today');
});

test('claims are asked by tier, then the newest first; the key is heard only while there are some', () => {
  const remove = jest.fn();
  // Stands in for the platform's listener, so that adding and removing it can be counted.
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove });
  const asked: string[] = [];
  const claim = (tier: 'layer' | 'screen', name: string) =>
    claimHardwareBack(tier, () => {
      asked.push(name);
      // Only the claim asked last accepts, so all three are asked and the whole order shows.
      return name === 'old screen';
    });
  const removers = [
    claim('screen', 'old screen'),
    claim('layer', 'layer'),
    claim('screen', 'new screen'),
  ];
  expect(triggerHardwareBackClaims()).toBe(true);
  // The layer comes first although it was claimed second. Of the two screens, the later claim goes
  // first.
  expect(asked).toEqual(['layer', 'new screen', 'old screen']);
  for (const drop of removers) drop();
  // Three claims share one listener, which goes when the last of them is dropped.
  expect([listen.mock.calls.length, remove.mock.calls.length]).toEqual([1, 1]);
});

// Rows are paired to show one condition each. The first two differ only in where the swipe starts,
// 100 or 150, and the next two only in speed, -0.5 or -0.1. The last starts at the edge and is
// fast, but moves 90 down against 80 across, so it is no swipe back.
test.each([
  ['a short swipe from the edge', { x0: 100, dx: 30, dy: 0, vx: 0 }, true],
  ['the same further in', { x0: 150, dx: 30, dy: 0, vx: 0 }, false],
  ['a quick one to the left', { x0: 300, dx: -60, dy: 10, vx: -0.5 }, true],
  ['a slow one to the left', { x0: 300, dx: -60, dy: 10, vx: -0.1 }, false],
  ['a long one to the right', { x0: 300, dx: 71, dy: 0, vx: 0 }, true],
  ['a drag downwards', { x0: 20, dx: 80, dy: 90, vx: 1 }, false],
])('%s goes back: %s', (_, swipe, goesBack) => {
  expect(isSideways(swipe) && isBackSwipe(swipe)).toBe(goesBack);
});
