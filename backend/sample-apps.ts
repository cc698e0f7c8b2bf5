import { firstMeant } from './request-words.ts';
import { samplePage } from './sample-page.ts';

const TIP_SPLITTER = samplePage(
  'Tip Splitter',
  `
<form><label>Bill <input name="bill" type="number" min="0" step="0.01"></label>
<label>Tip in percent <input name="tip" type="number" min="0"></label>
<label>People <input name="people" type="number" min="1"></label></form>
<p>Each pays <strong id="share"></strong></p>`,
  `
state = { bill: 48, tip: 15, people: 2 };
form.oninput = ({ target }) => keep({ [target.name]: target.value });
form.onsubmit = () => false;
function draw() {
  for (const field of form.elements) {
    if (field !== document.activeElement) field.value = state[field.name];
  }
  const { bill, tip, people } = state;
  at('share').textContent = (bill * (1 + tip / 100) / Math.max(people, 1)).toFixed(2);
}`,
);

const BALCONY_GARDEN = samplePage(
  'Balcony Garden',
  '<ul id="herbs"></ul>',
  `
const HERBS = { Basil: 1, Mint: 2, Parsley: 2, Chives: 3, Dill: 2, Coriander: 2, Sage: 6, Thyme: 7, Oregano: 6, Rosemary: 9 };
const today = Math.floor((Date.now() - new Date().getTimezoneOffset() * 60000) / 86400000);
state = { watered: {} };
function draw() {
  at('herbs').replaceChildren(...Object.entries(HERBS).map(([herb, days], place) => {
    const next = herb in state.watered ? state.watered[herb] + days - today : place % 4;
    const when = next < 1 ? 'thirsty today' : next === 1 ? 'tomorrow' : 'in ' + next + ' days';
    const onclick = () => keep({ watered: { ...state.watered, [herb]: today } });
    return make('li', [make('span', [herb + ': ' + when]), make('button', ['Watered'], { onclick })]);
  }));
}`,
);

const FAMILY_LINEAGE_BOOK = samplePage(
  'Family Lineage Book',
  `
<div id="tree"></div>
<form><input name="name" aria-label="Name" placeholder="Name" autocomplete="off">
<select name="parent" aria-label="Child of"></select><button>Add</button></form>`,
  `
state = { people: [
  { id: '1', name: 'Rosa, 1938', parent: '' },
  { id: '2', name: 'Emil, 1961', parent: '1' },
  { id: '3', name: 'Ines, 1964', parent: '1' },
  { id: '4', name: 'Noor, 1992', parent: '3' },
] };
const childrenOf = (id) => make('ul', state.people.filter(({ parent }) => parent === id)
  .map((person) => make('li', [person.name, childrenOf(person.id)], { className: 'person' })));
function draw() {
  at('tree').replaceChildren(childrenOf(''));
  const options = state.people.map(({ id, name }) => make('option', ['Child of ' + name], { value: id }));
  form.elements.parent.replaceChildren(...options);
}
onAdd((person) => keep({ people: [...state.people, person] }));`,
);

const SPOKEN_ALERTS = samplePage(
  'Spoken Alerts',
  `
<p>They are read aloud while this page is open.</p>
<form><input name="name" aria-label="What to say" placeholder="Take the bread out" autocomplete="off">
<select name="minutes" aria-label="When"><option value="1">In 1 minute</option>
<option value="10">In 10 minutes</option><option value="60">In an hour</option></select><button>Add</button></form>
<ul id="alerts"></ul>`,
  `
state = { alerts: [] };
function draw() {
  at('alerts').replaceChildren(...state.alerts.map((alert) => {
    const time = new Date(alert.due).toLocaleTimeString([], { hour: '2-digit', minute: '2-digit' });
    const onclick = () => keep({ alerts: state.alerts.filter((other) => other !== alert) });
    return make('li', [make('span', [time + ' · ' + alert.name]), make('button', ['Delete'], { onclick })]);
  }));
}
onAdd(({ id, name, minutes }) =>
  keep({ alerts: [...state.alerts, { id, name, due: Date.now() + minutes * 60000 }] }));
setInterval(() => {
  const alert = state.alerts.find(({ due }) => due <= Date.now());
  if (!alert) return;
  keep({ alerts: state.alerts.filter((other) => other !== alert) });
  tell({ type: 'toast', message: alert.name });
  vokt.call?.('system.tts.speak', { text: alert.name });
}, 1000);`,
);

const DAILY_CHECKLIST = samplePage(
  'Daily Checklist',
  `
<ul id="things"></ul>
<form><input name="name" aria-label="One more thing" placeholder="One more thing" autocomplete="off">
<button>Add</button></form>`,
  `
const today = new Date().toDateString();
state = { things: ['Drink a glass of water', 'Ten minutes of fresh air', 'Read a few pages', 'Tidy up the desk']
  .map((name) => ({ id: name, name })) };
function draw() {
  at('things').replaceChildren(...state.things.map((thing) => {
    const onchange = ({ target }) => {
      const changed = { ...thing, done: target.checked ? today : '' };
      keep({ things: state.things.map((other) => (other === thing ? changed : other)) });
    };
    const box = make('input', [], { type: 'checkbox', checked: thing.done === today, onchange });
    return make('li', [make('label', [box, thing.name])]);
  }));
}
onAdd((thing) => keep({ things: [...state.things, thing] }));`,
);

const DEEP_WORK = samplePage(
  'Deep Work',
  `
<p id="clock" role="timer" style="font-size: 64px; margin: 24px 0"></p>
<p><button type="button" id="start"></button></p>
<p id="rounds"></p>`,
  `
const ROUND = 25 * 60000;
state = { rounds: 0 };
let left = ROUND;
let end = 0;
function draw() {
  if (end) left = Math.max(end - Date.now(), 0);
  const seconds = Math.ceil(left / 1000);
  at('clock').textContent = Math.floor(seconds / 60) + ':' + String(seconds % 60).padStart(2, '0');
  at('start').textContent = end ? 'Pause' : 'Start';
  at('rounds').textContent = 'Rounds so far: ' + state.rounds;
}
at('start').onclick = () => {
  end = end ? 0 : Date.now() + left;
  draw();
};
setInterval(() => {
  draw();
  if (left) return;
  end = 0;
  left = ROUND;
  keep({ rounds: state.rounds + 1 });
  tell({ type: 'toast', message: 'Time for a break' });
}, 500);`,
);

/** Pages of hosted micro-apps that do what their names say, by the apps' ids. */
export const SAMPLE_APPS: ReadonlyMap<string, string> = new Map([
  ['app_0a1b2c3d4e', TIP_SPLITTER],
  ['app_5f6a7b8c9d', BALCONY_GARDEN],
  ['app_fb54da976a', FAMILY_LINEAGE_BOOK],
  ['app_9d317bcd28', SPOKEN_ALERTS],
  ['app_checklist', DAILY_CHECKLIST],
  ['app_056579262a', DEEP_WORK],
]);

/** The words of a wish that tell which sample is the nearest. */
const TOLD_BY = [
  [
    TIP_SPLITTER,
    /\b(?:tips?|bills?|split|calculat|cost|budget|expense|money)|小[费費]|[账帳賬]|[计計]算|[预預]算/i,
  ],
  [BALCONY_GARDEN, /\b(?:garden|plant|flower|herb|balcon)|植物|[浇澆]|花[园園]|[阳陽][台臺]/i],
  [FAMILY_LINEAGE_BOOK, /\b(?:famil|ancest|relative|genealog)|家[谱譜族]|[亲親]戚/i],
  [SPOKEN_ALERTS, /\b(?:remind|alert|alarm)|提醒|[闹鬧][钟鐘]/i],
  [DEEP_WORK, /\b(?:focus|timer|countdown|pomodoro|concentrat)|[专專]注|番茄|[计計][时時]/i],
] as const;

/** The page of an app that somebody has had built here. */
export function pageForWish(wish: string): string {
  return firstMeant(wish, TOLD_BY) ?? DAILY_CHECKLIST;
}
