/*
 * Builds the HTML page that holds both a digital clock and a countdown timer. The generator
 * decides which of the two opens first and passes that, the translated texts, the weekday names
 * and the ring's length to the script. The script then shows one view at a time and fills in the
 * times, the status and the label of the toggle button, which are empty or placeholders in the
 * markup.
 */
import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import {
  buildPageDocument,
  devFooter,
  pageHeader,
  readPageSetting,
} from '@/kernel/builtin-apps/page-frame/page-document';
import type { PageGenerator } from '@/kernel/builtin-apps/page-frame/page-types';
import { sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';
import { getFocusDaysOfWeek } from './focus-days';
import { FOCUS_TIMER_SCRIPT } from './focus-timer-script';

/**
 * Circumference of the ring, about 565.49, for the radius of 90 used by both circles; change them
 * together. The arc is one dash of this length, and the script shifts it by the part used up: with
 * half the time left the offset is about 282.74.
 */
const RING = 2 * Math.PI * 90;

export const generateFocusTimerHtml: PageGenerator = (appId, user, options) => {
  const setting = readPageSetting(appId, user, options);
  const { i18n } = setting;
  const texts = i18n.texts.focusTimer;
  // An absent title, or one that is empty after sanitizing, falls back to the translated one.
  const title = sanitizeUserFacingText(options?.title) || texts.title;
  // Looks at the title and the app id together, so either "World Clock" or an id containing
  // "clock" opens the clock view.
  const isClock = `${title} ${setting.appId}`.toLowerCase().includes('clock');
  // The script turns data-minutes into seconds and marks the button that equals the countdown's
  // total. Its starting total of 1500 is the 25 minutes of the first mode, so that one is marked
  // on a fresh page.
  const modes = [
    { minutes: 25, mark: 'mode-focus', label: texts.modeFocus },
    { minutes: 5, mark: 'mode-short', label: texts.modeShort },
    { minutes: 45, mark: 'mode-deep', label: texts.modeDeep },
  ].map(
    ({ minutes, mark, label }) =>
      `<button data-minutes="${minutes}" data-gt="${mark}" data-gt-slot="option">${escapeXml(label)}</button>`,
  );
  return buildPageDocument(setting, {
    title,
    style: STYLE,
    body: `
${pageHeader(setting, { badge: 'LUMEKIT · VOKT', title, subtitle: texts.subtitle, account: true })}
<div class="segments">
  <button data-view="clock">${escapeXml(texts.tabClock)}</button>
  <button data-view="timer" data-gt="tab-timer" data-gt-slot="nav.tab">${escapeXml(texts.tabTimer)}</button>
</div>
<section id="clock" class="card view">
  <time class="digits number" dir="ltr">00:00:00</time>
  <p id="date">--</p>
  <p class="muted small">${escapeXml(texts.digitalSub)}</p>
</section>
<section id="timer" class="card view">
  <svg viewBox="0 0 200 200" fill="none" stroke-width="8" stroke-linecap="round" aria-hidden="true">
    <circle cx="100" cy="100" r="90" stroke="var(--surface-muted)"/>
    <circle id="arc" cx="100" cy="100" r="90" stroke="var(--accent)" stroke-dasharray="${RING}" transform="rotate(-90 100 100)"/>
  </svg>
  <div class="middle">
    <time class="digits number" role="timer" dir="ltr">25:00</time>
    <p id="status" role="status" data-gt="timer-status" data-gt-slot="status"></p>
  </div>
</section>
<div id="modes" class="segments">${modes.join('')}</div>
<div id="controls" class="actions">
  <button id="reset" class="button" data-gt="timer-reset" data-gt-slot="danger">${escapeXml(texts.btnReset)}</button>
  <button id="toggle" class="button" data-once data-gt="timer-toggle" data-gt-slot="run.toggle"></button>
</div>
${devFooter(setting)}`,
    data: {
      texts,
      view: isClock ? 'clock' : 'timer',
      days: getFocusDaysOfWeek(i18n.locale),
      ring: RING,
    },
    script: FOCUS_TIMER_SCRIPT,
  });
};

/**
 * The classes "focusing" and "paused" are phase names that the script sets as the countdown
 * changes.
 */
const STYLE = `
.view { position: relative; display: flex; flex-direction: column; align-items: center; justify-content: center; gap: 6px; min-height: 280px; text-align: center; }
.view svg { width: 100%; max-width: 248px; overflow: visible; }
.digits { font-size: 56px; line-height: 1.1; font-weight: 750; letter-spacing: -0.03em; }
#clock .digits { font-size: clamp(44px, 16vw, 76px); }
#date { font-size: 18px; font-weight: 600; }
.middle { position: absolute; inset: 0; display: flex; flex-direction: column; align-items: center; justify-content: center; gap: 4px; }
#status { color: var(--text-muted); font-weight: 600; }
#status.focusing { color: var(--success); }
#status.paused { color: var(--warning); }
#modes button { font-size: 13px; }
#controls .button { padding-inline: 8px; }
#toggle { flex: 1.6; background: var(--accent-soft); color: #fff; }
#toggle.focusing { background: #FBBF24; color: #1F1500; }
`;
