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

interface SamplePage {
  title: string;
  /** What this page alone looks like. */
  style?: string;
  body: string;
  /** Sets the first `state`. */
  script: string;
}

/** The page of a micro-app. The app around it shows its title. */
export function samplePage({ title, style = '', body, script }: SamplePage): string {
  return page({
    title,
    body: `${style && `\n<style>${style}</style>`}
${body}
<script>
${KEEP_SCRIPT}
${script}
draw();
tell({ type: 'runtime.ready' });
</script>`,
  });
}

/** The one thing that people open the app for: what it is, the figure, and what belongs to it. */
export function result(caption: string, id: string): string {
  return `<section class="card result">
<p class="muted">${caption}</p><strong id="${id}"></strong><p id="${id}-note" class="muted"></p>
</section>`;
}
