/*
 * Builds the page behind "Bridge Check", with one button for each request that a page can try on
 * the app around it. A click adds a row to the list, awaits `window.vokt.call` and writes the
 * answer there as JSON, or "no bridge" where there is no such function. A counter beside it tries
 * saved state: each step is sent as `data.sync`, and `_rehydrate` brings a count back.
 */
import { page, TELL_SCRIPT } from './app-page.ts';

export const BRIDGE_APP_ID = 'app_b41d9e7c20';

/** A micro-app that tries what the app around it does for its pages, and shows what it is answered. */
export function bridgePage(): string {
  // Backslashes are doubled because this template takes one away: the page gets `<\/script>`,
  // which doesn't end its script element, and stores `</script>`. show() ignores a count that is
  // no integer, so missing state leaves the present one.
  return page({
    title: 'Bridge Check',
    body: `
<h1>Bridge Check</h1>
<p id="count">Nothing counted yet</p>
<p class="choices"><button type="button" id="add">Count</button>
<button type="button" id="toast">Toast</button>
<button type="button" id="close">Close</button></p>
<p id="requests" class="choices"></p>
<ol aria-live="polite"></ol>
<script>
${TELL_SCRIPT}
const at = (id) => document.getElementById(id);
let count = 0;

function show(saved) {
  if (Number.isInteger(saved)) count = saved;
  if (count) at('count').textContent = 'Counted: ' + count;
}
at('add').onclick = () => {
  show(count + 1);
  tell({ type: 'data.sync', state_payload: { count } });
};
at('toast').onclick = () => tell({ type: 'toast', message: 'Toast from the page' });
at('close').onclick = () => tell({ type: 'close' });

const requests = {
  'system.capabilities.has': { id: 'system.ai.chat' },
  'system.locale.get': {},
  'system.storage.set': { key: 'greeting', value: 'It\\'s "kept" <\\/script> $&' },
  'system.storage.get': { key: 'greeting' },
  'system.ai.chat': { prompt: 'Say hello' },
  'system.ai.open': { seed: 'What should I count next?' },
  'task.done': { taskId: 'bridge' },
  'system.nothing.there': {},
};
for (const [type, payload] of Object.entries(requests)) {
  const button = document.createElement('button');
  button.type = 'button';
  button.textContent = type;
  button.onclick = async () => {
    const row = document.createElement('li');
    row.textContent = type + ': …';
    document.querySelector('ol').append(row);
    const answer = window.vokt?.call ? await window.vokt.call(type, payload) : 'no bridge';
    row.textContent = type + ': ' + JSON.stringify(answer);
  };
  at('requests').append(button);
}

const vokt = (window.vokt ??= {});
const db = (vokt.db ??= {});
const before = db._rehydrate;
db._rehydrate = (state) => {
  before?.call(db, state);
  show(state?.count);
};
tell({ type: 'app.title', title: 'Bridge "Check" & more' });
tell({ type: 'runtime.ready' });
</script>`,
  });
}
