/*
 * Runs the page frame's scripts as well as checking its texts. The storage test evaluates the kit
 * with a made-up window and a Map as localStorage; the later ones build whole documents, cut the
 * script out and evaluate it, so that its return value shows which values arrived and how numbers
 * are read. Between them stand tables for the language, the choice of texts and the line about the
 * account.
 */
import { buildPageDocument, devFooter, pageHeader, readPageSetting } from './page-document';
import { PAGE_KIT_SCRIPT } from './page-kit-script';
import { getSandboxI18n } from './sandbox-i18n';

/** A page's stored things, for whoever the app says uses it. */
function openStore(kept: Map<string, string>, userId: string | null) {
  // The kit works out the owner once, when it is run, so the user has to be in place before that,
  // and each account needs a store of its own. The shared Map plays the one device.
  const window = { __ORVANTA_USER__: { userId, signedIn: userId !== null } };
  const localStorage = {
    getItem: (name: string) => kept.get(name) ?? null,
    setItem: (name: string, text: string) => void kept.set(name, text),
    removeItem: (name: string) => void kept.delete(name),
  };
  const script = `const APP_ID = 'app_a'; ${PAGE_KIT_SCRIPT} return { readStored, writeStored };`;
  return new Function('window', 'localStorage', script)(window, localStorage);
}

test("an account's things are read by no other, and a guest's go along with whoever signs in", () => {
  const kept = new Map<string, string>();
  openStore(kept, null).writeStored('list_', ['guest']);
  const ana = openStore(kept, 'ana');
  expect(ana.readStored('list_')).toEqual(['guest']);
  ana.writeStored('list_', ['ana']);
  // The first read by 'ana' moved the guest's entry from 'list_app_a' to 'list_app_a@ana', so
  // neither 'ben' nor a later guest finds anything.
  expect(openStore(kept, 'ben').readStored('list_')).toBeNull();
  expect(openStore(kept, null).readStored('list_')).toBeNull();
  expect(openStore(kept, 'ana').readStored('list_')).toEqual(['ana']);
});

const NASTY = `</script><b>"it's" \\ $& {name}`;

test.each([
  ['zh-TW', 'zh-TW', 'ltr', '訪客'],
  ['zh', 'zh-CN', 'ltr', '访客'],
  ['pt-BR', 'pt', 'ltr', 'Convidado'],
  ['ar', 'ar', 'rtl', 'ضيف'],
  ['xx', 'en', 'ltr', 'Guest'],
  ['', 'en', 'ltr', 'Guest'],
])('a page in %p is written in %s, %s', (locale, langCode, dir, guestLabel) => {
  expect(getSandboxI18n(locale)).toMatchObject({ langCode, dir, guestLabel });
});

test.each([
  ['zh-Hant', '繁', '简', '繁'],
  ['zh-Hant', undefined, '简', '简'],
  ['zh', '繁', '简', '简'],
  ['ja', '繁', '简', '日'],
  ['fr', '繁', '简', 'en'],
])(
  'of texts by their place, %s with the traditional %p and the simplified %p reads %s',
  (locale, traditional, chinese, read) => {
    // The arguments go simplified Chinese, English, traditional Chinese, Japanese, unlike the
    // columns of the table. Without a traditional text the simplified one is read.
    expect(getSandboxI18n(locale).t(chinese, 'en', traditional, '日')).toBe(read);
  },
);

test.each([
  [undefined, 'Guest', 'Guest Mode · Local Storage'],
  [{ username: 'guest', signedIn: false }, 'Guest', 'Guest Mode · Local Storage'],
  [{ username: '', signedIn: true }, 'User', 'Account: User · Online'],
  [{ username: 'A$&', signedIn: true }, 'A$&', 'Account: A$&amp; · Online'],
])('the user %j is shown as %s', (user, displayName, line) => {
  const setting = readPageSetting('app_x', user, { locale: 'en' });
  expect(setting.displayName).toBe(displayName);
  expect(pageHeader(setting, { title: 'T', account: true })).toContain(`<span>${line}</span>`);
});

test('whatever a name, a title or an id holds, it ends neither the script nor the markup', () => {
  const setting = readPageSetting(NASTY, { username: NASTY, signedIn: true }, { isDev: true });
  const page = buildPageDocument(setting, {
    title: NASTY,
    body: pageHeader(setting, { title: NASTY, account: true }) + devFooter(setting),
    script: 'return [APP_ID, USER_NAME, PAGE.text];',
    data: { text: NASTY },
  });
  // The 8 is the length of '<script>'. The test script's return ends the function that wraps the
  // page's code, so eval gives back the array and the scripts after it do not run.
  const script = page.slice(page.indexOf('<script>') + 8, page.lastIndexOf('</script>'));
  expect(page.match(/<\/script>/g)).toHaveLength(1);
  expect(page).not.toContain('<b>');
  // biome-ignore lint/security/noGlobalEval: the script is a text that no compiler has read.
  expect(eval(script)).toEqual([NASTY, NASTY, NASTY]);
});

// Without a fourth value, money reads the same. '1.234,56' has two different signs, so the last
// one marks the decimals; in '1,234,567' the same sign comes twice and only groups. '0,125' stays
// a fraction as money because a grouped amount may not begin with 0.
test.each<[string, string, number, number?]>([
  ['en', '12.345', 12.345],
  ['en', '1,5', 1.5],
  ['en', '1.234,56', 1234.56],
  ['en', '1,234,567', 1234567],
  ['en', ' -3 €', -3],
  ['en', '١٢٫٥', 12.5],
  ['ja', '１２００．５', 1200.5],
  ['en', '', Number.NaN],
  ['en', '-', Number.NaN],
  ['en', '$1,200', 1.2, 1200],
  ['en', '0,125', 0.125],
  ['en', '1.200', 1.2],
  ['de', '12.345 €', 12.345, 12345],
  ['de', '1,200', 1.2],
  ['fr', '1.200', 1.2],
  ['es', '1.200', 1.2, 1200],
])('in %s %p is %p, and as money %p', (locale, text, number, money = number) => {
  const page = buildPageDocument(readPageSetting('', null, { locale }), {
    title: '',
    body: '',
    script: 'return [readNumber(PAGE.text), readMoney(PAGE.text)];',
    data: { text },
  });
  // biome-ignore lint/security/noGlobalEval: as above.
  expect(eval(/<script>([\s\S]*)<\/script>/.exec(page)?.[1] ?? '')).toEqual([number, money]);
});
