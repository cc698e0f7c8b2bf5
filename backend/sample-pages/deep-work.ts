/*
 * Builds a countdown page for 25-minute rounds of focus, with a button to start and pause and a
 * count of the rounds.
 */
import { result, samplePage } from '../sample-page.ts';

/**
 * A nonzero end means running, and left is then measured from the clock, so late ticks add no
 * drift. The tick draws first because that refreshes left before it is tested.
 */
export const DEEP_WORK = samplePage({
  title: 'Deep Work',
  style: `
.result { padding-block: 40px; }
#clock { font-size: 72px; }`,
  body: `${result('Focus', 'clock')}
<button type="button" id="start" class="main"></button>`,
  script: `
const ROUND = 25 * 60000;
state = { rounds: 0 };
let left = ROUND;
let end = 0;
at('clock').setAttribute('role', 'timer');
function draw() {
  if (end) left = Math.max(end - Date.now(), 0);
  const seconds = Math.ceil(left / 1000);
  at('clock').textContent = Math.floor(seconds / 60) + ':' + String(seconds % 60).padStart(2, '0');
  at('start').textContent = end ? 'Pause' : left < ROUND ? 'Go on' : 'Start';
  at('clock-note').textContent = 'Rounds so far: ' + state.rounds;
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
});
