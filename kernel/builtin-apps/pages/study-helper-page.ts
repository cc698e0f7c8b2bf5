/*
 * Builds the HTML of a study page: a 25-minute countdown, a choice of subject and a list of topics
 * to tick off. The generator reads the page's setting, writes the still markup in the user's
 * language and hands texts, subjects and sample topics over as data, which the page's script reads
 * as PAGE. From then on the script does the drawing, finding its places by the ids and classes
 * written here, so markup, styles and script have to change together.
 */
import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import {
  buildPageDocument,
  pageHeader,
  readPageSetting,
} from '@/kernel/builtin-apps/page-frame/page-document';
import { pageIcon } from '@/kernel/builtin-apps/page-frame/page-icon';
import type { PageGenerator } from '@/kernel/builtin-apps/page-frame/page-types';
import { sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';
import { STUDY_HELPER_SCRIPT } from './study-helper-script';

export const generateStudyHelperHtml: PageGenerator = (appId, user, options) => {
  const setting = readPageSetting(appId, user, options);
  const { common, texts: all } = setting.i18n;
  // The header uses these three itself; whatever remains in "texts" travels to the script, which
  // takes its button labels and toasts from it.
  const { appTitle, badge, subtitle, ...texts } = all.study;
  // With "||" a title that is empty after sanitizing also gives way to the translated one, not
  // just a missing title.
  const title = sanitizeUserFacingText(options?.title) || appTitle;
  // The order is a contract: a chip's place is what the script stores as the session's subject. A
  // stored 2 means the algorithm subject, so reordering would change the subject of sessions
  // already kept.
  const subjects = [texts.subjAI, texts.subjEnglish, texts.subjAlgorithm, texts.subjReading];
  // The ids are how the script finds a number to overwrite. "minutes" begins at 45 here and in the
  // script alike, or the figure would jump at the first draw; one full session makes it 45 + 1500
  // / 60 = 70.
  const figure = (id: string, value: number, caption: string) =>
    `<div><strong id="${id}" class="number">${value}</strong><span class="muted small">${escapeXml(caption)}</span></div>`;

  // "25:00" is the script's full session of 1500 seconds, shown until the first draw; the toggle
  // stays empty because its label depends on the stored session. The samples appear only when no
  // usable topics are stored, and the third one carries the reading tag, not the third subject.
  return buildPageDocument(setting, {
    title,
    style: STYLE,
    body: `
${pageHeader(setting, { badge, title, subtitle, account: true })}
<section class="card figures">
  ${figure('minutes', 45, texts.statToday)}
  ${figure('learned', 0, texts.statMastered)}
  ${figure('streak', 7, texts.statStreak)}
</section>
<section class="card timer">
  <div class="chips">${subjects
    .map(
      (subject, place) =>
        `<button class="chip" data-gt-slot="option" data-gt-nth="${place}">${escapeXml(subject)}</button>`,
    )
    .join('')}</div>
  <time class="number" role="timer" dir="ltr" data-gt-slot="status">25:00</time>
  <div class="bar" aria-hidden="true"><i></i></div>
  <div class="actions">
    <button id="reset" class="button">${escapeXml(texts.btnReset)}</button>
    <button id="toggle" class="button" data-once data-gt-slot="run.toggle"></button>
  </div>
</section>
<h2 class="section-title">${escapeXml(texts.sectionMilestones)} <span class="muted" id="count"></span></h2>
<form class="entry">
  <input id="topic" class="field" enterkeyhint="done" autocomplete="off" maxlength="200" placeholder="${escapeXml(texts.inputPlaceholder)}" aria-label="${escapeXml(texts.inputPlaceholder)}" data-gt-slot="main.input">
  <button class="button primary" data-gt-slot="main.submit">${escapeXml(common.add)}</button>
</form>
<section id="topics"></section>`,
    data: {
      texts,
      subjects,
      samples: [texts.sample1, texts.sample2, texts.sample3].map((text, place) => ({
        id: `${place + 1}`,
        text,
        tag: [texts.subjAI, texts.subjEnglish, texts.subjReading][place],
        done: false,
      })),
      remove: common.deleteText,
      check: pageIcon('check', 18),
      trash: pageIcon('trash'),
    },
    script: STUDY_HELPER_SCRIPT,
  });
};

/**
 * "running" and "done" are classes the script sets, and it gives the bar its width inline: 750
 * seconds left make 50%. "display: table" keeps a tag as narrow as its text, yet on a line of its
 * own.
 */
const STYLE = `
.page-header { text-align: center; }
.figures { display: grid; grid-template-columns: repeat(3, 1fr); gap: 8px; text-align: center; }
.figures div { display: flex; flex-direction: column; min-width: 0; overflow-wrap: anywhere; }
.figures strong { font-size: 26px; line-height: 1.25; font-weight: 800; }
.timer { display: flex; flex-direction: column; gap: 14px; }
.timer .chips { display: grid; grid-template-columns: 1fr 1fr; }
.timer time { text-align: center; font-size: 72px; line-height: 1.05; font-weight: 750; letter-spacing: -0.03em; }
.timer .bar { height: 6px; border-radius: 3px; background: var(--surface-muted); overflow: hidden; }
.bar i { display: block; height: 100%; border-radius: 3px; background: var(--accent); }
#reset { flex: none; max-width: 55%; padding-inline: 12px; }
#toggle { background: #047857; color: #fff; }
#toggle.running { background: #FBBF24; color: #1F1500; }
#count { font-weight: 500; }
.entry { display: flex; gap: 8px; }
.entry .field { flex: 1; min-width: 0; background: var(--surface); }
#topics { display: flex; flex-direction: column; gap: 10px; }
.topic { display: flex; align-items: center; padding: 0; padding-inline-end: 6px; }
.topic [role='checkbox'] { display: flex; align-items: center; gap: 12px; flex: 1; min-width: 0; min-height: 68px; padding: 12px 14px; border: 0; border-radius: 22px; background: none; color: inherit; text-align: start; cursor: pointer; }
.topic .box { display: flex; align-items: center; justify-content: center; flex: none; width: 28px; height: 28px; border: 2px solid var(--text-muted); border-radius: 9px; color: transparent; }
.topic .tag { display: table; margin-top: 4px; padding: 1px 8px; border-radius: 999px; background: var(--surface-muted); color: var(--text-muted); font-size: 12px; font-weight: 600; }
.topic.done .text { color: var(--text-muted); text-decoration: line-through; }
.topic.done .box { border-color: #047857; background: #047857; color: #fff; }
`;
