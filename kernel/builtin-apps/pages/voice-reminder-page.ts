/*
 * Builds the HTML of a page for short spoken reminders: a voice status, a form with ready-made
 * wishes and a list with a count. The generator writes the frame and passes texts, wishes, icons
 * and language tags as data; the script fills the delay picker and the list, counts down and
 * speaks. Both sides meet only in PAGE and in the ids and classes of the markup.
 */
import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import {
  buildPageDocument,
  devFooter,
  pageHeader,
  readPageSetting,
} from '@/kernel/builtin-apps/page-frame/page-document';
import { pageIcon } from '@/kernel/builtin-apps/page-frame/page-icon';
import type { PageGenerator } from '@/kernel/builtin-apps/page-frame/page-types';
import { COUNTRY_TAGS } from '@/kernel/i18n/intl-tag';
import { sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';
import { VOICE_REMINDER_SCRIPT } from './voice-reminder-script';
import { VOICE_REMINDER_CSS } from './voice-reminder-styles';

export const generateVoiceReminderHtml: PageGenerator = (appId, user, options) => {
  const setting = readPageSetting(appId, user, options);
  const { i18n, displayName } = setting;
  const { badge, sub, defaultTitle, ...texts } = i18n.texts.voiceReminder;
  // A title that sanitizing leaves empty falls back to the translated default as well.
  const title = sanitizeUserFacingText(options?.title) || defaultTitle;
  // A chip finds its wish by place, and a click sets the picker to these seconds. Each value must
  // therefore be among the script's DELAYS: one that isn't there, such as 45, would leave the
  // picker blank, and submitting would then use 60.
  const wishes = [
    { icon: '💧', text: texts.tag1, seconds: 10 },
    { icon: '🤸', text: texts.tag2, seconds: 30 },
    { icon: '🍳', text: texts.tag3, seconds: 60 },
    { icon: '📞', text: texts.tag4, seconds: 300 },
  ];

  // Two tags go along: "language" formats times and counts, while "voice" names the country too,
  // for the speech. Sentences keep placeholders such as {time}, which the script fills in when it
  // speaks or draws.
  return buildPageDocument(setting, {
    title,
    style: VOICE_REMINDER_CSS,
    body: `
${pageHeader(setting, {
  badge,
  title,
  // A function, because `replace` would treat a "$&" in the name as a command.
  subtitle: sub.replace('{user}', () => displayName),
})}
<section class="card voice">
  <i class="ring" aria-hidden="true"></i>
  <span class="grow small" id="voice" role="status">${escapeXml(texts.voiceReady)}</span>
  <button id="test" class="chip">${escapeXml(texts.testVoiceBtn)}</button>
</section>
<form class="card new">
  <h2>${escapeXml(texts.cardTitle1)}</h2>
  <input id="wish" class="field" maxlength="60" autocomplete="off" enterkeyhint="done" placeholder="${escapeXml(texts.inputPlaceholder)}" aria-label="${escapeXml(texts.inputPlaceholder)}" data-gt="reminder-input" data-gt-slot="main.input">
  <div class="chips">${wishes
    .map(
      ({ icon, text }, place) =>
        `<button type="button" class="chip" data-gt-slot="option" data-gt-nth="${place}">${icon} ${escapeXml(text)}</button>`,
    )
    .join('')}</div>
  <div class="when"><label class="label" for="delay">${escapeXml(texts.timeLabel)}</label><select id="delay" class="field" data-gt="reminder-time" data-gt-slot="picker"></select></div>
  <button class="button primary" data-once data-gt="reminder-add" data-gt-slot="main.submit">${escapeXml(texts.btnAdd)}</button>
</form>
<section class="card list">
  <header><h2 class="grow">${escapeXml(texts.cardTitle2)} (<span id="count" data-gt="task-count" data-gt-slot="main.result">0</span>)</h2><button id="clear" data-gt="reminder-clear" data-gt-slot="danger">${escapeXml(texts.clearDone)}</button></header>
  <div id="reminders"></div>
</section>
${devFooter(setting)}`,
    data: {
      texts,
      wishes,
      badge,
      remove: i18n.common.deleteText,
      language: i18n.langCode,
      voice: COUNTRY_TAGS[i18n.locale],
      icons: { play: pageIcon('play'), close: pageIcon('close') },
    },
    script: VOICE_REMINDER_SCRIPT,
  });
};
