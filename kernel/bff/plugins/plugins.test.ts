/*
 * Checks which plugin rows survive parsing and how long a fetched catalog is remembered. The
 * parsing tests call the parser directly with rows made from one valid example. The last test goes
 * through the fake server, and its steps build on each other through the catalog's single
 * remembered slot, so their order matters.
 */
import { server } from '@/testing/fake-server';
import { parsePlugins } from './parse-plugins';
import { ASSISTANT_PLUGINS_PATH, fetchAssistantPlugins, isInvokeBlocked } from './plugin-catalog';

const row = (fields: object = {}) => ({
  id: 'creation.music',
  kind: 'tool',
  display: true,
  invoke: true,
  ...fields,
});

const parse = (...items: object[]) => parsePlugins({ items }, 'asked')?.items ?? [];

test.each([
  ['a flag as a text', { display: 'true' }],
  ['an unknown kind', { kind: 'Tool' }],
  ['an id of one part', { id: 'music' }],
  ['an id in capitals', { id: 'Creation.music' }],
])('%s makes no plugin', (_, fields) => {
  expect(parse(row(fields))).toEqual([]);
});

test('what can be read of a plugin is kept', () => {
  const [plugin] = parse(
    row({
      id: ' creation.music ',
      title_en: 'x'.repeat(33),
      titleEn: 'Music',
      surfaces: ['Dock', 'dock', ' tray ', 7, '1st'],
    }),
    row({ title_en: 'The same once more' }),
  );
  // The long title gives way to titleEn, the repeated id does not overwrite the first row, and of
  // the surfaces the number and "1st", which starts with a digit, are dropped.
  expect(plugin).toMatchObject({
    id: 'creation.music',
    titleEn: 'Music',
    titleZh: '',
    surfaces: ['dock', 'tray'],
  });
  const many = Array.from({ length: 60 }, (_, at) => row({ id: `a.b${at}` }));
  // The unreadable first row takes none of the 48 places.
  expect(parse({}, ...many)).toHaveLength(48);
});

test('a failed read is remembered for a while, for its host alone', async () => {
  server.answer(ASSISTANT_PLUGINS_PATH, null, 503);
  expect(await fetchAssistantPlugins()).toBeNull();
  server.answer(ASSISTANT_PLUGINS_PATH, { ok: true, data: { items: [row()] } });
  // A blank host means the default one, whose failure is still remembered; the good answer set
  // just above is therefore not fetched yet.
  expect(await fetchAssistantPlugins(' ')).toBeNull();
  // Another host is not covered by that memory. The answer names no host, so the asked one is
  // filled in.
  expect((await fetchAssistantPlugins('other'))?.host).toBe('other');
  // "other" has taken the slot, so the default host is asked anew without any waiting, and now
  // gets the good answer.
  const catalog = await fetchAssistantPlugins();
  expect(isInvokeBlocked(catalog, 'creation.music')).toBe(false);
  expect(isInvokeBlocked(catalog, 'creation.video')).toBe(true);
  expect(isInvokeBlocked(null, 'creation.video')).toBe(false);
});
