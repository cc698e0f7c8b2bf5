/*
 * Builds a checklist page whose ticks last for one day. A thing stores the date on which it was
 * ticked instead of a yes or no, and draw compares that with today's date to set the boxes, the
 * bar and the count.
 */
import { result, samplePage } from '../sample-page.ts';

/**
 * Nothing has to clear the ticks: yesterday's date simply no longer equals today's, and a new
 * thing has no date at all. With two of the four starting things ticked the bar stands at 2 of 4.
 * onchange finds its row by object identity, so the other things must pass through unchanged.
 */
export const DAILY_CHECKLIST = samplePage({
  title: 'Daily Checklist',
  style: `
progress {
  appearance: none; width: 100%; height: 8px; margin-top: 12px; border: 0; border-radius: 4px; overflow: hidden;
  background: var(--field);
}
progress::-webkit-progress-bar { background: var(--field); }
progress::-webkit-progress-value { background: var(--done); }
progress::-moz-progress-bar { background: var(--done); }`,
  body: `${result('Done today', 'done')}
<ul id="things" class="card rows"></ul>
<form class="card line"><input name="name" aria-label="One more thing" placeholder="One more thing" autocomplete="off">
<button>Add</button></form>`,
  script: `
const today = new Date().toDateString();
const bar = make('progress', [], { ariaLabel: 'Done today' });
at('done-note').after(bar);
state = { things: ['Drink a glass of water', 'Ten minutes of fresh air', 'Read a few pages', 'Tidy up the desk']
  .map((name) => ({ id: name, name })) };
function draw() {
  const done = state.things.filter((thing) => thing.done === today).length;
  bar.max = state.things.length;
  bar.value = done;
  at('done').textContent = done + ' of ' + state.things.length;
  at('done-note').textContent = done === state.things.length ? 'That’s all. Well done!' : 'The list starts afresh tomorrow';
  at('things').replaceChildren(...state.things.map((thing) => {
    const onchange = ({ target }) => {
      const changed = { ...thing, done: target.checked ? today : '' };
      keep({ things: state.things.map((other) => (other === thing ? changed : other)) });
    };
    const box = make('input', [], { type: 'checkbox', checked: thing.done === today, onchange });
    return make('li', [make('label', [box, make('span', [thing.name])])]);
  }));
}
onAdd((thing) => keep({ things: [...state.things, thing] }));`,
});
