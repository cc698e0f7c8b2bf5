/*
 * Puts the receiver's source into a bare page, talks to it by messages, and checks both its
 * answers and what became of the page. `open` has to come first: it lays out the elements and
 * hangs on `window` the arrays that `said` and `pressed` read back. `ask` sends one numbered
 * message and waits for the answer with that number, and `perform` joins two of them, a resolve
 * and an act, into one step of a run. Most tests therefore compare a short outcome word with the
 * state of the DOM.
 */
import { expect, type Page, test } from '@playwright/test';
import { RECEIVER_SOURCE } from '../kernel/ghost/receiver/receiver-source.ts';

// The program that works a page for the ghost, alone in a page, and spoken to as the app does it.

type Message = { t: string; seq?: number; [field: string]: unknown };
/**
 * Without `__ghostRecv` the optional call in `ask` sends nothing, and the failure shows as an
 * answer that never comes.
 */
interface GhostPage {
  __ghostRecv?: (message: object) => void;
  __ghostPendingMessages?: object[];
  said: Message[];
  pressed: string[];
}

/**
 * Fractions of the viewport, not pixels: 1 is the right or the lower edge.
 */
interface Rect {
  x: number;
  y: number;
  w: number;
  h: number;
}

/**
 * An x of 0.4 with a w of 0.2 ends at 0.6 and passes; an x of 0.9 ends at 1.1 and fails. For a
 * button below 3000px of empty space this holds only once the page has been scrolled to it.
 */
const isInView = ({ x, y, w, h }: Rect) => x >= 0 && y >= 0 && x + w <= 1 && y + h <= 1;

const RUN = { runId: 'run' };
const HELLO = { ...RUN, t: 'ghost.hello', v: 1, mode: 'live' };

/** Opens a page with these parts and greets it before the receiver is there, which comes twice. */
async function open(page: Page, body: string, hello: object = {}) {
  // The first, blank page of a tab knows of no touch, even on a phone.
  await page.goto('data:text/html,');
  await page.setContent(`<meta name="viewport" content="width=device-width"><body>${body}`);
  await page.evaluate(
    (greeting) => {
      const pressed: string[] = [];
      const said: Message[] = [];
      // Listening on the document catches the clicks that bubble up from any element, in their
      // order. An element without an id is noted as an empty string.
      document.addEventListener('click', ({ target }) => pressed.push((target as Element).id));
      // This has to be in place before the script is added: the greeting lies in the queue because
      // there is no `__ghostRecv` to call yet, and what the receiver posts as JSON text is parsed
      // back into `said`.
      Object.assign(window, {
        pressed,
        said,
        ReactNativeWebView: { postMessage: (text: string) => said.push(JSON.parse(text)) },
        __ghostPendingMessages: [greeting],
      });
    },
    { ...HELLO, ...hello },
  );
  // If both copies answered, `ask` would find two messages for one number instead of the one it
  // waits for.
  for (let time = 0; time < 2; time++) await page.addScriptTag({ content: RECEIVER_SOURCE });
}

/**
 * Counts on from test to test, so no two questions in a page share a number.
 */
let asked = 0;

/**
 * Polls `said` until exactly one message bears the number just sent, so messages that come
 * unasked, such as a reported touch, are passed over. A long step has to answer within the time
 * limit of the poll.
 */
async function ask(page: Page, t: string, fields: object = {}): Promise<Message> {
  asked += 1;
  const message = { ...RUN, t, seq: asked, ...fields };
  await page.evaluate((sent) => (window as unknown as GhostPage).__ghostRecv?.(sent), message);
  const answers = async () => (await said(page)).filter(({ seq }) => seq === message.seq);
  await expect.poll(async () => (await answers()).length).toBe(1);
  return (await answers())[0] as Message;
}

const said = (page: Page) => page.evaluate(() => (window as unknown as GhostPage).said);
const pressed = (page: Page) => page.evaluate(() => (window as unknown as GhostPage).pressed);

/** As a run does it: it looks where the target is, and acts then. */
async function perform(page: Page, step: { op: string; [field: string]: unknown }) {
  // A drag or a swipe names its start in `from`, other steps name a `target`. This answer is not
  // looked at: a target that cannot be found shows in the code that the act returns.
  await ask(page, 'ghost.resolve', { target: step.from ?? step.target });
  const { ok, skipped, code } = await ask(page, 'ghost.act', { step });
  // `skipped` is asked first, so a step that was both skipped and ok counts as skipped.
  return skipped ? 'skipped' : ok ? 'done' : code;
}

/**
 * The hidden button comes first among the `list.item` marks but must not be counted: of those that
 * show, `first` has place 0 and `second` place 1. Button `two` is the second of its slot, yet
 * answers to 3, the number in its own mark.
 */
const MARKED = `<button id="save" data-gt="save">Save</button>
  <button id="one" data-gt-slot="option" data-gt-nth="0">1</button>
  <button id="two" data-gt-slot="option" data-gt-nth="3">2</button>
  <button id="hidden" data-gt-slot="list.item" hidden>z</button>
  <button id="first" data-gt-slot="list.item">a</button>
  <div style="height: 3000px"></div>
  <button id="second" data-gt-slot="list.item">b</button>
  <button id="go">Go</button>`;

// A null id means that nothing may be found. `save` and `option` both exist, but on different
// buttons, so a target that asks for both at once fits none.
for (const [what, target, id] of [
  ['its own name', { gt: 'save' }, 'save'],
  ['a slot', { slot: 'option' }, 'one'],
  ['the number that the page gives', { slot: 'option', nth: 3 }, 'two'],
  ['its place among its like, far below', { slot: 'list.item', nth: 1 }, 'second'],
  ['a slot that stands in', { slot: 'item.card' }, 'first'],
  ['role and name, in any language', { role: 'button', name: { de: 'Los', en: 'Go' } }, 'go'],
  ['all that is said of it', { gt: 'save', slot: 'option' }, null],
  ['nothing but a name', { name: 'Go' }, null],
] as const) {
  test(`finds an element by ${what}`, async ({ page }) => {
    await open(page, MARKED);
    const { rect } = await ask(page, 'ghost.resolve', { target });
    if (id) expect(isInView(rect as Rect)).toBe(true);
    else expect(rect).toBeNull();
    expect(await perform(page, { op: 'tap', target })).toBe(id ? 'done' : 'E_TARGET_NOT_FOUND');
    // Comparing the whole list also shows that no other button was pressed on the way.
    expect(await pressed(page)).toEqual(id ? [id] : []);
  });
}

// The text that is there has a line break before `km` and words in front, so `5 km` is found only
// if white space is folded and a part of the text is enough.
for (const [what, body, step, outcome] of [
  [
    'a switch that is off',
    '<input type="checkbox" id="it">',
    { op: 'toggle', state: true },
    'done',
  ],
  [
    'one that is on',
    '<input type="checkbox" id="it" checked>',
    { op: 'toggle', state: true },
    'skipped',
  ],
  [
    'a button that stays shut',
    '<button id="it" disabled>b</button>',
    { op: 'tap' },
    'E_TARGET_NOT_FOUND',
  ],
  [
    'a text that is there',
    '<p id="it">It is 5\n km</p>',
    { op: 'assert_text', text: '5 km' },
    'done',
  ],
  [
    'a text that is not',
    '<p id="it">5 km</p>',
    { op: 'assert_text', text: '6 km' },
    'E_EXPECT_TIMEOUT',
  ],
  ['a later operation', '<p id="it">5 km</p>', { op: 'x-shake' }, 'E_CAP_UNSUPPORTED'],
] as const) {
  test(`answers truly for ${what}`, async ({ page }) => {
    // Only the first `id=` is replaced, so `<p id="it">` becomes `<p data-gt="it" id="it">` and
    // the target below can find it by its mark.
    await open(page, body.replace('id=', 'data-gt="it" id='));
    expect(await perform(page, { ...step, target: { gt: 'it' } })).toBe(outcome);
    // Both switches must end up on. The one that was on already would be off now if it had been
    // pressed instead of skipped.
    if (step.op === 'toggle') await expect(page.locator('#it')).toBeChecked();
  });
}

test('types as a hand does, and leaves what the user has written', async ({ page }) => {
  await open(
    page,
    `<input data-gt="line" maxlength="8" value="old"><textarea data-gt="memo">mine</textarea>
    <input type="number" data-gt="sum" value="7"><p contenteditable data-gt="rich">a</p>
    <select data-gt="unit"><option value="k">Kilo</option><option value="g">Gram</option></select>`,
  );
  // Frameworks put a setter of their own on a field, and take a value that came by it for known.
  await page.evaluate(() => {
    const field = document.querySelector('input') as HTMLInputElement;
    // The accessors of the prototype are the browser's own; the property defined below hides them
    // on this one field.
    const { get, set } = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value') ?? {};
    let known = field.value;
    Object.defineProperty(field, 'value', {
      get,
      // Notes the value as known before passing it on to the browser's setter.
      set(value: string) {
        known = value;
        set?.call(field, value);
      },
    });
    // A script that assigns `field.value` goes through the setter above, so value and `known`
    // agree and nothing is noticed. Only a value written past that setter differs from `known`
    // here, as it does when a hand types.
    field.addEventListener('input', () => {
      if (field.value !== known) field.dataset.noticed = field.value;
    });
  });
  const type = (gt: string, text: string) => perform(page, { op: 'type', target: { gt }, text });
  // Twelve characters are sent to a field that holds eight: `old` is replaced and `Buy milk` is
  // what remains.
  await type('line', 'Buy milk now');
  // Text in a textarea is kept and the new text goes on a line of its own, whereas the number
  // field below has its 7 replaced by 12.5.
  await type('memo', 'and this');
  await type('sum', '12.5');
  await type('rich', 'b');
  // The option is named by its label; the value that the field takes is `g`.
  await perform(page, { op: 'select', target: { gt: 'unit' }, value: 'Gram' });
  await expect(page.locator('input').first()).toHaveAttribute('data-noticed', 'Buy milk');
  await expect(page.locator('textarea')).toHaveValue('mine\nand this');
  await expect(page.locator('[type=number]')).toHaveValue('12.5');
  await expect(page.locator('p')).toHaveText('ab');
  await expect(page.locator('select')).toHaveValue('g');
  // A number field cannot take a word, and the step reports that as a target not found.
  expect(await type('sum', 'many')).toBe('E_TARGET_NOT_FOUND');
});

test('names what takes something away, however it is aimed at', async ({ page }) => {
  await open(
    page,
    '<p data-gt-slot="list.item">a <button id="x" data-gt="x" data-gt-slot="danger"><i>x</i></button></p>',
  );
  // The middle of the button as fractions of the viewport. The inner `<i>` may be what lies at
  // that point, and the answer still has to speak of the button around it.
  const point = await page.locator('#x').evaluate((button) => {
    const { x, y, width, height } = button.getBoundingClientRect();
    return { x: (x + width / 2) / innerWidth, y: (y + height / 2) / innerHeight };
  });
  // Nobody has been asked yet.
  const step = { op: 'tap', target: { gt: 'x' } };
  // This goes through `ask`, as `perform` would resolve the target first. Without a resolve before
  // it, the act on a `danger` button is refused.
  expect(await ask(page, 'ghost.act', { step })).toMatchObject({ ok: false });
  expect(await pressed(page)).toEqual([]);
  // By mark, by role and name, or by point, the answer must carry the button's own slot and not
  // the `list.item` of the paragraph around it.
  for (const target of [{ gt: 'x' }, { role: 'button', name: 'x' }, { point }]) {
    const found = await ask(page, 'ghost.resolve', { target });
    expect(found).toMatchObject({ rect: { slot: 'danger' } });
  }
  expect(await perform(page, step)).toBe('done');
  expect(await pressed(page)).toHaveLength(1);
});

test('draws a card to where it belongs, and scrolls by a swipe', async ({ page }) => {
  // A browser lets something be dropped only where `dragover` is prevented. The card's id travels
  // as the dragged data, so the column can take the card in only if start and drop share one
  // `dataTransfer`.
  await open(
    page,
    `<div id="card" draggable="true" data-gt-slot="kanban.card">card</div>
    <div id="column" data-gt-slot="kanban.column" style="height: 90px">column</div>
    <div style="height: 3000px"></div>
    <script>
      column.ondragover = (event) => event.preventDefault();
      card.ondragstart = ({ dataTransfer }) => dataTransfer.setData('text', 'card');
      column.ondrop = ({ dataTransfer }) => column.append(document.getElementById(dataTransfer.getData('text')));
    </script>`,
  );
  // Neither slot is spelled as in the markup: `item.card` has to reach the `kanban.card`, and
  // `column.target` the `kanban.column`.
  const [from, to] = [{ slot: 'item.card', nth: 0 }, { slot: 'column.target' }];
  expect(await perform(page, { op: 'drag', from, to, durationMs: 200 })).toBe('done');
  await expect(page.locator('#column #card')).toBeVisible();
  // A swipe up moves the page down, and the tall empty block gives it room to go.
  await perform(page, { op: 'swipe', from: to, dir: 'up' });
  await expect.poll(() => page.evaluate(() => scrollY)).toBeGreaterThan(200);
});

test('the user’s own touch ends what is being done, and all that would follow', async ({
  page,
}) => {
  await open(page, '<button id="b" data-gt="b">b</button><h1>t</h1>');
  const target = { gt: 'b' };
  const began = Date.now();
  // Not awaited here, because the touch has to fall while the press is still held.
  const holding = ask(page, 'ghost.act', { step: { op: 'long_press', target, durationMs: 5000 } });
  // The focus tells that the press has begun. Without this wait the tap could come before there
  // was anything to end.
  await expect(page.locator('#b')).toBeFocused();
  await page.locator('h1').tap();
  expect(await holding).toMatchObject({ ok: false, code: 'E_YIELDED' });
  // The hold alone would take 5000 ms, so an earlier answer shows that it was cut short and not
  // merely marked as failed.
  expect(Date.now() - began).toBeLessThan(5000);
  // The yield lasts: a new step is refused too, although nobody is touching the page now.
  expect(await perform(page, { op: 'tap', target })).toBe('E_YIELDED');
  await page.locator('h1').tap();
  // Two taps by the user, but only the first is reported.
  expect((await said(page)).filter(({ t }) => t === 'ghost.touch')).toHaveLength(1);
});

test('passwords stay in the page, in what is read and in what is recorded', async ({ page }) => {
  await open(page, '<input type="password" data-gt="it"><input id="open"><button>Send</button>', {
    record: true,
  });
  await page.locator('input').first().fill('s3cret');
  await page.locator('#open').fill('spoken');
  await page.getByRole('button').click();
  await ask(page, 'ghost.read', { target: { gt: 'it' } });
  await ask(page, 'ghost.snapshot');
  // Everything the receiver has posted is searched, so the answers to the read and the snapshot
  // count as much as the recorded steps.
  const heard = await said(page);
  expect(JSON.stringify(heard)).not.toContain('s3cret');
  const steps = heard.filter(({ t }) => t === 'ghost.recorded').map(({ step }) => step);
  // The whole list is compared: typing the password leaves no step at all, not even one without
  // its text.
  expect(steps).toEqual([
    expect.objectContaining({ op: 'type', text: 'spoken' }),
    { op: 'tap', target: { role: 'button', name: 'Send' } },
  ]);
});

// The lists are exact: a long press must not end in a click as well, and a double tap gives its
// two clicks before the `dblclick`.
for (const [op, fields, heard] of [
  ['double_tap', { delayMs: 50 }, ['click', 'click', 'dblclick']],
  ['long_press', { durationMs: 600 }, ['contextmenu']],
  ['pinch', { scale: 2 }, ['touch of 2', 'zoom in']],
  ['hover', {}, ['mouseover']],
] as const) {
  test(`the page hears a ${op} as it would from a hand`, async ({ page }) => {
    await open(page, '<div data-gt="it" style="height: 200px">it</div>');
    await page.evaluate(() => {
      const told = (word: string) => (window as unknown as GhostPage).pressed.push(word);
      Object.assign(window, { pressed: [] });
      for (const type of ['click', 'dblclick', 'contextmenu', 'mouseover']) {
        document.body.addEventListener(type, () => told(type));
      }
      // Single touches are left out, so that only a pinch adds a word here.
      document.body.addEventListener('touchstart', ({ touches }) => {
        if (touches.length > 1) told(`touch of ${touches.length}`);
      });
      // Browsers tell of a pinch as a wheel event with `ctrlKey` set, where a negative `deltaY`
      // means zooming in.
      const zoom = ({ deltaY, ctrlKey }: WheelEvent) => {
        if (ctrlKey) told(deltaY < 0 ? 'zoom in' : 'zoom out');
      };
      // One pinch can send many wheel events; `once` keeps the list to a single word.
      document.body.addEventListener('wheel', zoom, { once: true });
    });
    expect(await perform(page, { op, target: { gt: 'it' }, ...fields })).toBe('done');
    // The listener of `open` notes each click too, by an id that this element does not have.
    expect((await pressed(page)).filter(Boolean)).toEqual(heard);
  });
}

test('empties a field, and flicks a list sideways', async ({ page }) => {
  await open(
    page,
    `<input data-gt="field" value="old"><div id="list" data-gt="list" style="overflow-x: auto">
    <div style="width: 3000px; height: 80px">wide</div></div>`,
  );
  expect(await perform(page, { op: 'clear', target: { gt: 'field' } })).toBe('done');
  await expect(page.locator('input')).toHaveValue('');
  // Flicking to the left draws the wide content leftwards, so `scrollLeft` grows from 0.
  expect(await perform(page, { op: 'flick', from: { gt: 'list' }, dir: 'left' })).toBe('done');
  await expect
    .poll(() => page.locator('#list').evaluate((list) => list.scrollLeft))
    .toBeGreaterThan(50);
});
