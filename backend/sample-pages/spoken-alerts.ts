/*
 * Builds a page that reads short reminders aloud when they fall due. The form turns a delay into a
 * due time, draw lists the alerts by that time, and a timer looks once a second for one that is
 * due.
 */
import { result, samplePage } from '../sample-page.ts';

/**
 * Alerts are sorted in a copy, so the stored order stays as it was. A due alert is taken out of
 * the state before it is announced, which keeps the next tick from repeating it. One tick handles
 * one alert, so two due together are spoken a second apart.
 */
export const SPOKEN_ALERTS = samplePage({
  title: 'Spoken Alerts',
  style: '#alerts:empty { display: none; }',
  body: `${result('Next alert', 'next')}
<form class="card"><input name="name" aria-label="What to say" placeholder="Take the bread out" autocomplete="off">
<select name="minutes" aria-label="When"><option value="1">In 1 minute</option>
<option value="10">In 10 minutes</option><option value="60">In an hour</option></select>
<button class="main">Add alert</button></form>
<ul id="alerts" class="card rows"></ul>`,
  script: `
state = { alerts: [] };
const timeOf = ({ due }) => new Date(due).toLocaleTimeString([], { hour: 'numeric', minute: '2-digit' });
function draw() {
  const alerts = [...state.alerts].sort((one, other) => one.due - other.due);
  at('next').textContent = alerts[0] ? timeOf(alerts[0]) : 'None';
  at('next-note').textContent = 'Read aloud while this page is open';
  at('alerts').replaceChildren(...alerts.map((alert) => {
    const onclick = () => keep({ alerts: state.alerts.filter(({ id }) => id !== alert.id) });
    const time = make('div', [timeOf(alert)], { className: 'muted' });
    const words = make('div', [alert.name, time], { className: 'grow' });
    return make('li', [words, make('button', ['Delete'], { onclick })]);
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
});
