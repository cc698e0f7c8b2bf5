/*
 * Checks how server bodies of many shapes become module switches and extra channels, and how
 * several sources are merged. The parsers are called directly with literal bodies, without a
 * server or the store, so each expectation shows the parsing rules alone.
 */
import { parseChannelFlags } from './channel-gate';
import { mergeExtraChannels, parseBootstrapChannels, parseExtraChannels } from './extra-channels';
import {
  mergeModuleRemote,
  parseBootstrapModuleParams,
  parseModuleRemote,
} from './module-switches';

// Each row holds a name, a body and the switches expected from it; null means that nothing usable
// was found. Unknown ids and stray values such as 7 are passed over without spoiling their
// neighbours, and in a list a bare id means on.
test.each([
  ['a modules group', { modules: { 'home.engine': 'off' } }, { 'home.engine': false }],
  [
    'a list of ids and entries',
    [
      'home.engine',
      { id: 'today.hero', on: 0 },
      { key: 'vip.tier', visible: 'on' },
      'home.unknown',
      7,
    ],
    { 'home.engine': true, 'today.hero': false, 'vip.tier': true },
  ],
  [
    'a page group beside a prefixed key',
    { home: { engine: false }, 'module.home.reels': 'off' },
    { 'home.engine': false, 'home.reels': false },
  ],
  [
    'page groups inside data, overridden by the full id and by the outer page',
    {
      data: { home: { engine: 1, reels: 1 }, modules: { 'home.rail': '0' }, 'home.engine': 0 },
      home: { reels: '0' },
    },
    { 'home.engine': false, 'home.reels': false, 'home.rail': false },
  ],
  ['a value that is neither on nor off', { 'home.engine': 'yes', 'home.reels': 2 }, null],
  ['a page that is no group', { shell: { search: false } }, null],
  ['its full id', { 'shell.search': false }, { 'shell.search': false }],
  ['nothing', null, null],
])('switches of %s', (_, body, switches) => {
  expect(parseModuleRemote(body)).toEqual(switches);
});

// ' Theater ' still switches the built-in channel, because ids are trimmed and lowercased before
// they are compared.
test('a channel list switches the built-in channels and adds others', () => {
  const body = {
    channels: [
      'music',
      { channel: ' Theater ', visible: 'off', label: 'Theater' },
      { id: 'Gardens', label: ' Gardens ' },
      { id: 'gardens', label: 'Twice' },
      { id: 'home.engine', on: false, label: 'A module' },
      { id: 'constructor', name: 'Builders' },
      { id: 'long', label: 'seventeen letters' },
      { id: 'fits', label: 'sixteen  letters' },
      { id: 'gone', label: 'Gone', on: 'off' },
      { id: 'down', label: 'offline' },
      { id: '7up', label: 'Digit first' },
    ],
  };
  expect(parseChannelFlags(body)).toEqual({ 'home.chMusic': true, 'home.chTheater': false });
  // The second 'gardens' is a duplicate, 'gone' is off, '7up' starts with a digit and
  // 'home.engine' has a dot. The label of 'long' has 17 characters, one over the limit, while that
  // of 'fits' has exactly 16 with its double space.
  expect(parseExtraChannels(body)).toEqual([
    { id: 'gardens', label: 'Gardens' },
    { id: 'constructor', label: 'Builders' },
    { id: 'fits', label: 'sixteen  letters' },
  ]);
});

test('at most eight channels are added, a parameter’s label before the list’s', () => {
  const listed = 'abcdefghij'.split('').map((id) => ({ id, label: id }));
  // The label for 'channel.C' has 19 characters and is refused, so the listed 'c' can still take
  // its place; 'channel.D' is accepted as 'd'.
  const params = { 'channel.C': 'From the parameters', 'channel.D': 'Dunes', 'module.vip.tier': 0 };
  const merged = mergeExtraChannels(
    parseBootstrapChannels(params),
    parseExtraChannels({ data: { channels: listed } }),
  );
  // The parameters come first, so 'Dunes' leads and the listed 'd' is dropped as a duplicate. With
  // a, b, c, e, f, g and h that makes eight.
  expect(merged?.map(({ label }) => label)).toEqual(['Dunes', 'a', 'b', 'c', 'e', 'f', 'g', 'h']);
  expect(parseBootstrapModuleParams(params)).toEqual({ 'vip.tier': false });
});

test('of several sources the later one decides', () => {
  // The null in the middle is skipped, and 'vip.tier' survives because the later source does not
  // mention it.
  const merged = mergeModuleRemote({ 'home.engine': false, 'vip.tier': true }, null, {
    'home.engine': true,
  });
  expect(merged).toEqual({ 'home.engine': true, 'vip.tier': true });
  expect(mergeModuleRemote(null, null)).toBeNull();
});
