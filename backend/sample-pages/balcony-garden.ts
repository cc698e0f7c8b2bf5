/*
 * Builds a page that shows which balcony herbs need water. The script numbers days by local time,
 * so a new day begins at the user's midnight. draw reduces each herb to the days it has left, and
 * the label, the count and the highlighting all follow from that number.
 */
import { result, samplePage } from '../sample-page.ts';

/**
 * Days left are the day last watered plus the herb's interval minus today: Basil watered today
 * gives 1. A herb not yet marked takes place % 4, so at first Basil, Dill and Oregano are thirsty:
 * 3 of 10 herbs.
 */
export const BALCONY_GARDEN = samplePage({
  title: 'Balcony Garden',
  style: `
.herb { font-weight: 650; }
.dry .muted { color: var(--accent); }
li:not(.dry) button { background: none; color: var(--muted); }`,
  body: `${result('To water today', 'dry')}
<ul id="herbs" class="card rows"></ul>`,
  script: `
const HERBS = { Basil: 1, Mint: 2, Parsley: 2, Chives: 3, Dill: 2, Coriander: 2, Sage: 6, Thyme: 7, Oregano: 6, Rosemary: 9 };
const today = Math.floor((Date.now() - new Date().getTimezoneOffset() * 60000) / 86400000);
state = { watered: {} };

function wordsFor(days) {
  if (days < 1) return 'Thirsty';
  return days === 1 ? 'Water tomorrow' : 'Water in ' + days + ' days';
}
function draw() {
  const herbs = Object.entries(HERBS).map(([herb, days], place) =>
    ({ herb, next: herb in state.watered ? state.watered[herb] + days - today : place % 4 }));
  const dry = herbs.filter(({ next }) => next < 1).length;
  at('dry').textContent = dry || 'None';
  at('dry-note').textContent = dry ? 'of ' + herbs.length + ' herbs' : 'All herbs have had enough';
  at('herbs').replaceChildren(...herbs.map(({ herb, next }) => {
    const onclick = () => keep({ watered: { ...state.watered, [herb]: today } });
    const name = make('div', [herb], { className: 'herb' });
    const when = make('div', [wordsFor(next)], { className: 'muted' });
    const button = make('button', ['Watered'], { onclick });
    button.setAttribute('aria-label', 'Watered: ' + herb);
    return make('li', [make('div', [name, when], { className: 'grow' }), button], { className: next < 1 ? 'dry' : '' });
  }));
}`,
});
