/*
 * Builds whole HTML pages as strings: a checklist that stands in for a micro-app, and the notice
 * for a session that is over. Both go through page(), which adds the frame and the shared style,
 * and both carry TELL_SCRIPT, by which the page's script posts JSON to the native web view or else
 * to the parent window. Text from a caller is escaped for the place where it lands, as HTML or as
 * a script literal.
 */
import { PAGE_STYLE } from './page-style.ts';

interface AppPage {
  appId: string;
  /** Who is signed in on the run host. */
  user?: string | null;
}

/** How a page speaks to the app around it. */
export const TELL_SCRIPT = `function tell(message) {
  const text = JSON.stringify(message);
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else if (window.parent !== window) window.parent.postMessage(text, '*');
}`;

/**
 * A list to tick off, in place of each micro-app that has no page of its own here. It works by itself, and tells the app
 * around it what it does.
 */
export function appPage({ appId, user }: AppPage): string {
  // Only `${…}` is filled in here; the page's own script joins strings with `+`, as a backtick
  // would end this template. In the page, each edit goes through change(), which redraws and then
  // sends the whole list as `data.sync`. `_rehydrate` only redraws, so restored state is not sent
  // back, and it first calls a hook that was there before. `runtime.ready` comes last, when the
  // hook is in place for a host that answers with saved state.
  return page({
    title: 'Things to bring',
    body: `
<section class="card result">
<h1>Things to bring</h1>
<strong id="packed"></strong>
<p class="muted">${user ? `For ${escapeHtml(user)}` : 'For you'} · A sample list</p>
</section>
<ul class="card rows"></ul>
<form class="card line"><input name="thing" aria-label="One more thing" placeholder="One more thing" autocomplete="off">
<button>Add</button></form>
<p class="line"><button type="button" id="hello" class="grow">Say hello</button>
<button type="button" id="close" class="grow">Close</button></p>
<script>
${TELL_SCRIPT}
const list = document.querySelector('ul');
const input = document.querySelector('input');
let things = [['Passport', false], ['Charger', true]].map(([name, packed]) => ({ id: name, name, packed }));

function draw() {
  const packed = things.filter((thing) => thing.packed).length;
  document.querySelector('#packed').textContent = packed + ' of ' + things.length;
  list.replaceChildren(...things.map((thing) => {
    const row = document.createElement('li');
    const label = document.createElement('label');
    const box = document.createElement('input');
    box.type = 'checkbox';
    box.checked = thing.packed;
    box.onchange = () => change(() => { thing.packed = box.checked; });
    const name = document.createElement('span');
    name.textContent = thing.name;
    label.append(box, name);
    row.append(label);
    return row;
  }));
}
function change(write) {
  write();
  draw();
  tell({ type: 'data.sync', state_payload: { things } });
}
document.querySelector('form').onsubmit = (event) => {
  event.preventDefault();
  const name = input.value.trim();
  if (name) change(() => things.push({ id: Date.now().toString(36), name, packed: false }));
  input.value = '';
};
document.querySelector('#hello').onclick = () => tell({ type: 'toast', message: 'Hello from the app' });
document.querySelector('#close').onclick = () => tell({ type: 'close' });

const vokt = (window.vokt ??= {});
const db = (vokt.db ??= {});
const before = db._rehydrate;
db._rehydrate = (state) => {
  before?.call(db, state);
  if (Array.isArray(state?.things)) things = state.things;
  draw();
};
draw();
tell({ type: 'runtime.ready', app_id: ${asScript(appId)} });
</script>`,
  });
}

/** What the run host shows when it can't take over a session. */
export function consumeFailedPage(): string {
  return page({
    title: 'Signed out',
    body: `
<h1>This session is no longer valid</h1>
<script>
${TELL_SCRIPT}
tell({ type: 'runtime.consume_failed' });
</script>`,
  });
}

/**
 * Title and body are put in as they are, so a caller has to escape whatever is not fixed text.
 */
export function page({ title, body }: { title: string; body: string }): string {
  return `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>${PAGE_STYLE}</style>
</head>
<body>${body}
</body>
</html>`;
}

/**
 * A single pass, so the `&` of a new entity is not escaped again: `<b>` becomes `&#60;b&#62;`.
 */
function escapeHtml(text: string): string {
  return text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
}

function asScript(text: string): string {
  return JSON.stringify(text).replaceAll('<', '\\u003c');
}
