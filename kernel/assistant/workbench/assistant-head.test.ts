/*
 * Table-driven checks of the connection rule, the translated status word and the counts on the
 * section chips. They work on plain values, so no component is drawn and no server is asked.
 */
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { assistantStatusLabel, isAssistantConnected } from './assistant-status';
import { chipLabels } from './use-chip-labels';

/**
 * A complete record that counts as connected. The last row of the table below changes its
 * serverTime alone, which shows that one telling field is enough to turn the result.
 */
const bootstrap = {
  apiVersion: 'mobile.v1',
  minimumClientVersion: '1.0.0',
  recommendedClientVersion: '1.0.0',
  maintenance: false,
  maintenanceMessageKey: null,
  configRevision: 'r1',
  serverTime: '2026-01-01T00:00:00Z',
  session: { state: 'anonymous' as const },
  features: {} as never,
  params: {},
};

test.each([
  [null, false],
  [true, true],
  [{ connected: 'true' }, false],
  [{ connected: true }, true],
  [{}, false],
  [bootstrap, true],
  [{ ...bootstrap, serverTime: 'OFFLINE' }, false],
])('%j is connected: %s', (input, expected) => {
  expect(isAssistantConnected(input)).toBe(expected);
});

test('a language is known by its other names too', () => {
  expect(assistantStatusLabel(true, 'nb')).toBe('Tilkoblet');
});

// An empty chat is marked as new instead of showing a zero. Counts are capped above 99, so 99
// stays as it is and 100 becomes 99+.
test.each([
  [{ chat: 0, improve: 0, notifs: 0 }, ['Chat (new)', 'Improve', 'Notifications']],
  [{ chat: 0, improve: 99, notifs: 1 }, ['Chat', 'Improve (99)', 'Notifications (1)']],
  [{ chat: 3, improve: 100, notifs: 0 }, ['Chat (3)', 'Improve (99+)', 'Notifications']],
])('%j', (counts, [chat, improve, notifs]) => {
  expect(chipLabels(ASSISTANT_TEXTS.english, counts)).toEqual({
    chat,
    improve,
    notifs,
    swarm: 'Crew',
  });
});
