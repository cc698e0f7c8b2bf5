import { page, TELL_SCRIPT } from './app-page.ts';

/** `keep` hands what is done in a page to the app around it; a page's own `draw` shows the `state` that there is. */
const KEEP_SCRIPT = `${TELL_SCRIPT}
const at = (id) => document.getElementById(id);
const form = document.querySelector('form');
let state = {};

function keep(changes) {
  state = { ...state, ...changes };
  draw();
  tell({ type: 'data.sync', state_payload: state });
}
function make(tag, parts, settings) {
  const element = Object.assign(document.createElement(tag), settings);
  element.append(...parts);
  return element;
}
/** Hears what is entered in the page's form, with an id for it. */
function onAdd(hear) {
  form.onsubmit = (event) => {
    event.preventDefault();
    const entered = Object.fromEntries(new FormData(form));
    if (entered.name.trim()) hear({ ...entered, id: Date.now().toString(36) });
    form.reset();
  };
}

const vokt = (window.vokt ??= {});
const db = (vokt.db ??= {});
const before = db._rehydrate;
db._rehydrate = (kept) => {
  before?.call(db, kept);
  state = { ...state, ...kept };
  draw();
};`;

/** The page of a micro-app. The script sets the first `state`. */
export function samplePage(title: string, body: string, script: string): string {
  return page({
    title,
    body: `
<style>
input, select { box-sizing: border-box; }
li { display: flex; flex-wrap: wrap; gap: 12px; align-items: center; min-height: 52px; }
li span, select { flex: 1; }
.person { display: block; min-height: 0; line-height: 2; }
.person ul { padding-inline-start: 24px; }
form { flex-wrap: wrap; }
form label, form:has(select) input[name] { flex: 1 0 100%; }
label input[type=number] { flex: 0 1 140px; margin-inline-start: auto; }
select { font: inherit; min-height: 44px; padding: 0 12px; border-radius: 12px; border: 1px solid #8888; }
</style>
${body}
<script>
${KEEP_SCRIPT}
${script}
draw();
tell({ type: 'runtime.ready' });
</script>`,
  });
}
