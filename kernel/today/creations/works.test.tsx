/*
 * Checks three things about works: which chips they give and in what order, what text is left
 * below the title, and what an app's card says in each state. The first two call plain functions;
 * the last renders the card.
 */
import { screen } from '@testing-library/react-native';
import type { CreationWork } from '@/kernel/creation/works/creation-work';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { textsNow } from '@/kernel/i18n/texts';
import { renderInApp } from '@/testing/render-in-app';
import { AppCreationCard } from './creation-card';
import { workBody } from './work-body';
import { buildCreationChips } from './work-chips';

/**
 * The text cases lean on these defaults: workBody looks for 'Completed' among the first two parts
 * of the body, and an app's text equal to 'Picnic Planner' is dropped.
 */
const work = (changes: Partial<CreationWork>): CreationWork => ({
  id: 'w1',
  title: 'Picnic Planner',
  body: '',
  kind: 'coding',
  mediaKind: 'text',
  thumbUrl: '',
  progress: 100,
  status: 'completed',
  statusLabel: 'Completed',
  source: 'job',
  createdAt: '2026-12-01T10:00:00.000Z',
  ...changes,
});

test('a chip for each kind in an order of their own, and for others as they come', () => {
  const works = (['ideas', 'writing', 'music', 'visual', 'music'] as const).map((kind) => ({
    kind,
  }));
  const chips = buildCreationChips(textsNow(TODAY_TEXTS), works).map(
    ({ id, count }) => `${id} ${count}`,
  );
  // Music occurs twice and counts 2; 'ideas' isn't in the fixed list and comes last, though it was
  // first in the input; comic has no work and no chip.
  expect(chips).toEqual(['all 5', 'visual 1', 'music 2', 'writing 1', 'ideas 1']);
});

test.each([
  ['music', 'Podcast · Completed · Rain · on tin', 'Rain · on tin'],
  ['music', 'Music · Completed', ''],
  ['writing', 'A note that became a work', 'A note that became a work'],
  ['coding', 'App · Completed · Picnic Planner', ''],
  [
    'coding',
    'App · Completed · 应用 · 已完成 · 极速开发完成，耗时 12.5s · 休闲娱乐',
    'Built in moments (12.5s) · Fun',
  ],
  ['coding', 'App · Completed · Built in 3 s - Garden', 'Built in moments (3 s) · Garden'],
  ['coding', 'App · Completed · Plans picnics with friends', 'Plans picnics with friends'],
] as const)('of a work of the kind %s with %j one reads %j', (kind, body, expected) => {
  // In the fourth case the words left equal the title, so nothing remains; in the sixth, 'Garden'
  // matches no category and stays as written.
  expect(workBody(work({ kind, body }), 'en')).toBe(expected);
});

const card = (changes: Partial<Parameters<typeof AppCreationCard>[0]>) => (
  <AppCreationCard
    title="Waves"
    tag="Work"
    createdAt="2026-12-01T10:00:00.000Z"
    previewLabel="Watch"
    chatLabel="Ask AI"
    onPreview={() => {}}
    onChat={() => {}}
    {...changes}
  />
);

test.each([
  ['running', 'Building your app…'],
  ['failed', null],
  ['completed', 'Ready to use'],
])('an app that is %s says %j', async (status, words) => {
  await renderInApp(card({ kind: 'coding', status }));
  // Looks for both texts, so a card showing the wrong one fails too.
  const said = ['Building your app…', 'Ready to use'].filter((text) => screen.queryByText(text));
  expect(said).toEqual(words ? [words] : []);
});
