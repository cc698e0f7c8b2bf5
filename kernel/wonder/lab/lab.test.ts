/*
 * Follows overlay texts on their way from the server's envelope to a tile: how they are read,
 * cleaned and laid over the games, and how they are loaded for a signed-in user. Only the loading
 * test needs the fake server; the others run on plain data.
 */
import { CAPABILITIES_PATH } from '@/kernel/bff/capabilities/capabilities';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { textsIn } from '@/kernel/i18n/texts';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { compactOverlays } from './clean-overlays';
import { wonderLabItems } from './lab-items';
import { overlayWonderLabItems, wonderLabOverlaysFromItems } from './lab-overlay';
import { loadLabOverlays } from './load-overlays';

// In the first row the words come from different depths. Id and name stand in the inner
// definition, while the body is found only on the envelope itself. The outer definition is not
// looked at once there is an inner one, so 'Lost' never shows.
test.each<[string, unknown, object[]]>([
  [
    'what is defined counts first',
    {
      snapshot: { definition: { lab_id: 'food-scan', name: 'Scout' } },
      definition: { name: 'Other', summary: 'Lost' },
      title: 'Around it',
      body: 'A dish',
    },
    [{ id: 'food-scan', title: 'Scout', body: 'A dish' }],
  ],
  [
    'a game that nobody knows has no id',
    { definition: { lab_id: 'chess', title: 'Chess' } },
    [{ title: 'Chess' }],
  ],
  ['nothing to say', { definition: { progress: 3 } }, []],
  ['no record', null, []],
])('an overlay: %s', (_, envelope, overlays) => {
  expect(wonderLabOverlaysFromItems([{ envelope }])).toEqual(overlays);
});

// The first title has 65 characters, one more than fits, so it is dropped and the tile keeps its
// own, while the trimmed body is used. The second overlay has the same id and comes too late to
// fill the gap.
test('a tile takes only what fits, from the first who speaks of it', () => {
  const overlays = compactOverlays([
    { id: 'food-scan', title: 'x'.repeat(65), body: ' Fits ' },
    { id: 'food-scan', title: 'Too late' },
    { title: ' ' },
    { title: 'Nobody’s' },
  ]);
  const own = wonderLabItems(textsIn('en', WONDER_PLAY_TEXTS).lab);
  const items = overlayWonderLabItems(own, overlays);
  // A game without an overlay is passed on as the same object, so identity is enough to find the
  // changed ones.
  const changed = items.filter((item, at) => item !== own[at]);
  expect(changed).toMatchObject([{ id: 'food-scan', title: 'Food scan', body: 'Fits' }]);
});

test('whoever is signed in gets what the platform says, or nothing', async () => {
  signInAs('ana');
  server.answer(CAPABILITIES_PATH, { items: [], count: 0 });
  expect(await loadLabOverlays(false)).toEqual([]);
  // A single request shows that the guest sources were not asked after the empty answer.
  expect(server.received).toHaveLength(1);
});
