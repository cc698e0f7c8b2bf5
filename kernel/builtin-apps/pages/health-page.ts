import { getLocalizedAppCopy } from '@/kernel/apps/titles/localized-copy';
import { appSummary } from '@/kernel/builtin-apps/page-frame/app-summary';
import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import {
  buildPageDocument,
  pageHeader,
  readPageSetting,
} from '@/kernel/builtin-apps/page-frame/page-document';
import type { PageGenerator } from '@/kernel/builtin-apps/page-frame/page-types';
import { KEPT_STATE_SCRIPT } from './kept-state-script';

const PLANT = /植物|plant|浇水|澆水|water|garden|flower/;
const RING = 2 * Math.PI * 52;

export const generateHealthSandboxHtml: PageGenerator = (appId, user, options) => {
  const setting = readPageSetting(appId, user, options);
  const { locale, langCode, texts: pages } = setting.i18n;
  const { title, prompt } = options ?? {};
  const copy = getLocalizedAppCopy({ title, prompt, summary: prompt }, locale);
  const isPlant = PLANT.test(`${copy.title} ${copy.summary}`.toLowerCase());
  const look = (isPlant ? plantLook : moodLook)(pages.health);
  const buttons = look.actions.map(
    ({ icon, label }) =>
      `<button class="card action"><span>${icon}</span>${escapeXml(label)}</button>`,
  );
  return buildPageDocument(setting, {
    title: copy.title,
    style: STYLE,
    body: `
${pageHeader(setting, { badge: look.badge, title: copy.title, subtitle: appSummary(copy, setting.i18n) })}
<section class="card status">
  <div class="dial">
    <svg viewBox="0 0 120 120" fill="none" stroke-width="10" stroke-linecap="round" aria-hidden="true">
      <circle cx="60" cy="60" r="52" stroke="var(--surface-muted)"/>
      <circle id="arc" cx="60" cy="60" r="52" stroke="var(--health)" stroke-dasharray="${RING}" transform="rotate(-90 60 60)"/>
    </svg>
    <div class="middle"><strong id="dial" class="number"></strong><span class="muted">${escapeXml(look.dialLabel)}</span></div>
  </div>
  <div class="grow" role="status">
    <p id="state"></p>
    <p class="muted">${escapeXml(look.hint)}</p>
  </div>
</section>
<div class="health-actions">${buttons.join('')}</div>
<h2 class="section-title diary">${escapeXml(look.diary)}</h2>
<section id="entries" class="card rows"></section>`,
    data: {
      ...look,
      ring: RING,
      language: langCode,
      key: `health_sandbox_${setting.appId}`,
      justNow: pages.health.justNow,
      yesterday: pages.health.yesterday,
    },
    script: KEPT_STATE_SCRIPT + SCRIPT,
  });
};

type Texts = ReturnType<typeof readPageSetting>['i18n']['texts']['health'];

/** An action writes its entry, and may move the dial or say for the rest of the day how things stand. */
interface Look {
  readonly badge: string;
  readonly dialLabel: string;
  readonly state: string;
  readonly hint: string;
  readonly diary: string;
  readonly samples: readonly string[];
  readonly actions: readonly {
    readonly icon: string;
    readonly label: string;
    readonly entry: string;
    readonly dial?: number;
    readonly state?: string;
  }[];
}

function plantLook(texts: Texts): Look {
  return {
    badge: texts.stateBadgePlant,
    dialLabel: texts.dialSubPlant,
    state: texts.statusMainPlant,
    hint: texts.statusSubPlant,
    diary: texts.timelinePlant,
    samples: [texts.samplePlant1, texts.samplePlant2],
    actions: [
      {
        icon: '💧',
        label: texts.actionWater,
        entry: texts.logWaterThorough,
        dial: 90,
        state: texts.statusFreshWater,
      },
      { icon: '🌱', label: texts.actionFertilize, entry: texts.logFertilize },
      { icon: '☀️', label: texts.actionSunlight, entry: texts.logSunlight },
    ],
  };
}

function moodLook(texts: Texts): Look {
  const mood = (icon: string, label: string, dial: number) => ({
    icon,
    label,
    dial,
    entry: `${label} · ${texts.energyScorePrefix}${dial}`,
  });
  return {
    badge: texts.stateBadgeMood,
    dialLabel: texts.dialSubMood,
    state: texts.statusMainMood,
    hint: texts.statusSubMood,
    diary: texts.timelineMood,
    samples: [texts.sampleMood1, texts.sampleMood2],
    actions: [
      mood('😌', texts.actionPeaceful, 85),
      mood('🌧️', texts.actionLowEnergy, 50),
      mood('🌿', texts.actionSelfCare, 75),
    ],
  };
}

const STYLE = `
:root { --health: #10B981; }
.badge { color: var(--success); }
.status { display: flex; align-items: center; gap: 18px; }
.dial { position: relative; flex: none; width: 128px; }
#arc { transition: stroke-dashoffset 0.5s; }
.middle { position: absolute; inset: 0; display: flex; flex-direction: column; align-items: center; justify-content: center; text-align: center; }
.middle .muted { max-width: 84px; font-size: 12px; line-height: 1.2; overflow-wrap: anywhere; }
#dial { font-size: 28px; line-height: 1.2; font-weight: 800; }
#state { font-size: 18px; line-height: 1.3; font-weight: 700; margin-bottom: 4px; }
.health-actions { display: grid; grid-template-columns: repeat(3, 1fr); gap: 10px; }
.action { display: flex; flex-direction: column; align-items: center; gap: 4px; min-width: 0; padding: 14px 4px; color: var(--text); font-size: 13.5px; font-weight: 650; cursor: pointer; overflow-wrap: anywhere; }
.action span { font-size: 28px; line-height: 1.3; }
.diary { text-transform: uppercase; }
`;

const SCRIPT = `
const DAY = 86400000;
const MOMENT = 600000;
const dayStart = new Date().setHours(0, 0, 0, 0);
const halfPastTen = dayStart + 10.5 * 3600000;

const diary = keepState({
  key: PAGE.key,
  start: {
    dial: 72,
    state: null,
    entries: PAGE.samples.map((text, place) => ({ text, at: halfPastTen - place * DAY })),
  },
  read: (stored) => (stored && Array.isArray(stored.entries) ? stored : null),
  draw({ dial, state, entries }) {
    find('#dial').textContent = dial + '%';
    find('#arc').style.strokeDashoffset = PAGE.ring * (1 - dial / 100);
    find('#state').textContent = state && isYounger(state.at, DAY) ? state.text : PAGE.state;
    find('#entries').innerHTML = entries.map(({ text, at }) =>
      '<div class="row"><span class="grow">' + escapeText(text) + '</span><span class="muted small">' +
      escapeText(whenWas(at)) + '</span></div>').join('');
  },
});

/** What seems still to come was written before the clock was set back. */
function isYounger(at, age) {
  return at <= Date.now() && Date.now() - at < age;
}

function whenWas(at) {
  const today = new Date().setHours(0, 0, 0, 0);
  if (isYounger(at, MOMENT)) return PAGE.justNow;
  if (at >= today && at < today + DAY) return new Date(at).toLocaleTimeString(PAGE.language, { hour: 'numeric', minute: '2-digit', hour12: false });
  if (at >= new Date(today - 1).setHours(0, 0, 0, 0)) return PAGE.yesterday;
  return new Date(at).toLocaleDateString(PAGE.language, { month: 'short', day: 'numeric' });
}

findAll('.action').forEach((button, place) => button.addEventListener('click', () => {
  const { entry, dial, state } = PAGE.actions[place];
  const at = Date.now();
  diary.change((now) => ({
    dial: dial === undefined ? now.dial : dial,
    state: state ? { text: state, at } : now.state,
    entries: [{ text: entry, at }, ...now.entries],
  }));
}));

sendReady();
`;
