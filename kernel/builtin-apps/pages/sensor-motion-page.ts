/*
 * Builds the HTML of a page that shows a compass, a spirit level and four device readings. The
 * generator writes the markup with starting values, and the two scripts it joins fill the same
 * elements later, finding them by id. The dial is drawn once here; afterwards the script turns it
 * as one group. Ids and the order of the directions therefore change only together with the
 * scripts.
 */
import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import { buildPageDocument, readPageSetting } from '@/kernel/builtin-apps/page-frame/page-document';
import type { PageGenerator } from '@/kernel/builtin-apps/page-frame/page-types';
import { getSensorMotionCompassDirs } from './compass-directions';
import { SENSOR_MOTION_SCRIPT } from './sensor-motion-script';
import { SENSOR_READINGS_SCRIPT } from './sensor-readings-script';

export const generateSensorMotionHtml: PageGenerator = (appId, user, options) => {
  const setting = readPageSetting(appId, user, options);
  const { locale, texts: all } = setting.i18n;
  const texts = all.sensorMotion;
  // The order matters: the names run clockwise from north in steps of 45°. The script rounds
  // heading / 45 and takes it modulo 8, so 350° gives 8, then 0, and reads as north.
  const directions = getSensorMotionCompassDirs(locale);
  // Only the bdi carries the id, so the script can replace the value and leave icon and caption
  // alone. The starting value stays on show when a reading fails.
  const card = (id: string, icon: string, caption: string, value: string) =>
    `<div class="card"><span class="muted small">${icon} ${escapeXml(caption)}</span><strong class="number"><bdi id="${id}">${escapeXml(value)}</bdi></strong></div>`;

  // The readings script goes first because it defines headingOf, tiltOf, bubbleOf and turnTo as
  // constants, which the page's script needs once its last line starts the sensors.
  return buildPageDocument(setting, {
    title: texts.title,
    style: STYLE,
    body: `
<header class="page-header">
  <div class="grow"><div class="badge">HARDWARE LAB</div><h1>${escapeXml(texts.title)}</h1></div>
  <button id="menu" class="chip">${escapeXml(texts.btnMenu)}</button>
</header>
<section class="card compass">
  ${drawDial(directions)}
  <div class="middle" role="status"><strong id="heading" class="number" dir="ltr">0°</strong><span id="direction">${escapeXml(directions[0] ?? '')}</span></div>
</section>
<section class="card level">
  <div class="grow"><strong>${escapeXml(texts.spiritLevel)}</strong><span id="tilt" class="muted small number" dir="ltr">X: 0.0°  Y: 0.0°</span></div>
  <div class="tube" aria-hidden="true"><i id="bubble"></i></div>
</section>
<section class="cards">
  ${card('steps', '👣', texts.cardSteps, `-- ${texts.stepUnit}`)}
  ${card('pressure', '🌡️', texts.cardBaro, '-- hPa')}
  ${card('battery', '🔋', texts.cardBattery, '--%')}
  ${card('device', '📱', texts.cardDevice, texts.detecting)}
</section>
<div class="actions">
  <button id="beat" class="button" data-gt="btn:haptic" data-gt-slot="option" data-gt-nth="0">📳 ${escapeXml(texts.btnHapticBeat)}</button>
  <button id="awake" class="button primary" aria-pressed="false" data-gt-slot="option" data-gt-nth="1">🔆 ${escapeXml(texts.btnKeepAwake)}</button>
</div>`,
    data: { texts, directions },
    script: SENSOR_READINGS_SCRIPT + SENSOR_MOTION_SCRIPT,
  });
};

/** It turns as a whole, the needle with it; the mark above it stays. */
function drawDial(directions: readonly string[]): string {
  // Each letter is placed at the top and then turned about the centre: index 2 turns by 90°, which
  // carries (100, 40) to (160, 100), the east side.
  const letters = [0, 2, 4, 6].map(
    (at) =>
      `<text class="${at === 0 ? 'north' : ''}" x="100" y="40" transform="rotate(${at * 45} 100 100)">${escapeXml(directions[at] ?? '')}</text>`,
  );
  return `<svg viewBox="0 0 200 206" aria-hidden="true"><path class="mark" d="M94 -5h12l-6 9z"/><g id="dial">
<circle cx="100" cy="100" r="92" class="ring"/>
<path class="needle" d="M100 13l6 11h-12z"/>${letters.join('')}</g></svg>`;
}

/**
 * The dial's origin has to be the circle's centre, or the dial would swing sideways as it turns.
 * The ring's dashes, 1.2 + 3.617 long, go 120 times into the circumference of 2π × 92 ≈ 578, one
 * tick for every 3°. The bubble rests in the middle of the 144 × 72 tube; the script moves it by
 * at most 50 and 18 pixels, which leaves 6 and 2 pixels to the edge.
 */
const STYLE = `
.page-header { display: flex; align-items: flex-start; gap: 12px; }
.page-header .chip { flex: none; }
.compass { position: relative; display: flex; justify-content: center; }
.compass svg { width: 100%; max-width: 260px; overflow: visible; }
#dial { transform-origin: 100px 100px; transition: transform 0.15s linear; }
#dial .ring { fill: var(--surface-muted); stroke: var(--text-muted); stroke-width: 6; stroke-dasharray: 1.2 3.617; }
#dial text { fill: var(--text-muted); font-size: 15px; font-weight: 750; text-anchor: middle; }
#dial .north, #dial .needle { fill: var(--danger); }
.compass .mark { fill: var(--accent); }
.middle { position: absolute; inset: 0; display: flex; flex-direction: column; align-items: center; justify-content: center; }
#heading { font-size: 44px; line-height: 1.1; font-weight: 800; letter-spacing: -0.02em; }
#direction { color: var(--accent-ink); font-size: 17px; font-weight: 700; }
.level { display: flex; align-items: center; gap: 14px; }
.level .grow { display: flex; flex-direction: column; align-items: flex-start; }
#tilt { white-space: pre; }
.tube { position: relative; flex: none; width: 144px; height: 72px; border-radius: 36px; background: linear-gradient(#BEF264, #84CC16); box-shadow: inset 0 2px 8px rgb(0 0 0 / 0.25); }
.tube::before { content: ''; position: absolute; inset: 18px 54px; border: 2px solid rgb(26 46 5 / 0.55); border-radius: 50%; }
#bubble { position: absolute; left: 56px; top: 20px; width: 32px; height: 32px; border-radius: 50%; background: radial-gradient(circle at 35% 30%, #FFFFFF, rgb(236 252 203 / 0.85)); box-shadow: 0 1px 4px rgb(0 0 0 / 0.3); transition: transform 0.08s linear; }
.cards { display: grid; grid-template-columns: 1fr 1fr; gap: 10px; }
.cards .card { display: flex; flex-direction: column; gap: 4px; min-width: 0; padding: 14px; }
.cards strong { font-size: 18px; line-height: 1.3; overflow-wrap: anywhere; }
`;
