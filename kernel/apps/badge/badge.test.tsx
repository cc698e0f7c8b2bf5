/*
 * Checks which logo addresses are loaded and what a badge draws for them. The first table calls
 * the address check alone. The other tests render the whole badge, since the switch from drawing
 * to picture depends on state that outlives a change of props.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { STARTER_APP_IDS } from '@/kernel/apps/starter/starter-app-ids';
import { platformHosts } from '@/kernel/env/platform-hosts';
import { renderInApp } from '@/testing/render-in-app';
import { isEffectiveAppLogoUri } from './app-logo';
import { MicroAppBadge } from './micro-app-badge';

const { officialApps, legacyApps, retiredDomain } = platformHosts;

test.each([
  [' ', false],
  [null, false],
  [`https://cdn.${retiredDomain}/logo.png`, false],
  [`${legacyApps}/apps/0a/app_x/media/logo.svg`, false],
  [`${officialApps}/apps/74/${STARTER_APP_IDS.LINEAGE_BOOK}/media/logo.svg`, true],
  [' https://a.example/logo.png ', true],
])('the logo %s is worth loading: %s', (uri, worth) => {
  expect(isEffectiveAppLogoUri(uri)).toBe(worth);
});

// The same view is rendered again with new addresses, so the failure of one.SVG is still
// remembered when two.svg arrives and must not count against it.
test('a drawing that fails makes way for the picture, and one of the next app is tried again', async () => {
  const badge = (uri: string) => <MicroAppBadge appId="app_x" title="Tea" uri={uri} size={56} />;
  const { rerender, root } = await renderInApp(badge('https://a.example/one.SVG?v=2'));
  const drawing = () => root?.queryAll(({ type }) => type === 'SvgUri')[0];
  // 56 * 0.68 = 38.08, rounded to 38.
  expect(drawing()?.props).toMatchObject({ width: 38, height: 38 });
  await fireEvent(drawing() as never, 'error');
  expect(drawing()).toBeUndefined();
  await rerender(badge('https://a.example/two.svg'));
  expect(drawing()).toBeDefined();
  // Here ".svg" stands only behind the question mark, so the address is no drawing.
  await rerender(badge('https://a.example/logo.png?from=x.svg'));
  expect(drawing()).toBeUndefined();
});

// 40 is the least size with the word, so 39 has to go without.
test.each([
  [40, true, 1],
  [39, true, 0],
  [56, false, 0],
])('a badge of %s points (may say so: %s) says %s times that it runs', async (size, may, times) => {
  await renderInApp(<MicroAppBadge appId="app_x" title="Tea" size={size} showBadge={may} />);
  expect(screen.queryAllByText('RUN', { includeHiddenElements: true })).toHaveLength(times);
});
