/*
 * Builds the page for writing and keeping short memos: an editor with its tools, a list, and
 * buttons to copy and share. The generator writes the markup with translated texts and an empty
 * list; the memo script then fills in the kept memos and the draft, and ties its handlers to the
 * ids given here. Labels, icons and the site's root travel to it in the data, so both sides must
 * agree on ids and keys.
 */
import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import {
  buildPageDocument,
  pageHeader,
  readPageSetting,
} from '@/kernel/builtin-apps/page-frame/page-document';
import { pageIcon } from '@/kernel/builtin-apps/page-frame/page-icon';
import type { PageGenerator } from '@/kernel/builtin-apps/page-frame/page-types';
import { siteRoot } from '@/kernel/env/site-root';
import { KEPT_STATE_SCRIPT } from './kept-state-script';
import { SMART_MEMO_SCRIPT } from './smart-memo-script';

export const generateSmartMemoHtml: PageGenerator = (appId, user, options) => {
  const setting = readPageSetting(appId, user, options);
  const { smartMemo: texts, common } = setting.i18n.texts;
  // A title of blanks is trimmed to an empty string, which || passes over, so '  ' gives the app's
  // own title; ?? would keep the empty one.
  const title = options?.title?.trim() || texts.appTitle;
  const tool = (id: string, icon: string, label: string) =>
    `<button id="${id}" class="button tool"><span>${icon}</span> ${escapeXml(label)}</button>`;
  // The kept-state script goes before the memo script, which calls keepState as soon as it runs.
  // The list starts with the empty text and gets it back from the script whenever no memos are
  // left.
  return buildPageDocument(setting, {
    title,
    style: STYLE,
    body: `
<div class="top">
  ${pageHeader(setting, { badge: 'SECURE VAULT', title })}
  <button id="close" class="chip">${escapeXml(common.words.close)}</button>
</div>
<section class="card editor">
  <textarea id="editor" class="field" rows="5" placeholder="${escapeXml(texts.placeholder)}" aria-label="${escapeXml(texts.placeholder)}" data-gt="input:memo" data-gt-slot="main.input"></textarea>
  <button id="save" class="button primary wide" data-once data-gt="btn:save_memo" data-gt-slot="main.submit">💾 ${escapeXml(texts.saveBtn)}</button>
  <div class="actions">${tool('summarize', '🤖', texts.aiSummaryBtn)}${tool('read', '🗣️', texts.ttsReadBtn)}${tool('alarm', '⏰', texts.setAlarmBtn)}</div>
</section>
<section class="card vault">
  <span class="grow">🔒 ${escapeXml(texts.vaultTitle)}</span>
  <button id="unlock" class="chip">${escapeXml(texts.unlockBtn)}</button>
</section>
<h2 class="section-title">${escapeXml(texts.listTitle)}</h2>
<section id="memos" class="card rows" data-gt-slot="main.result"><p class="empty">${escapeXml(texts.emptyTip)}</p></section>
<div class="actions">
  <button id="copy" class="button">📋 ${escapeXml(texts.copyAllBtn)}</button>
  <button id="share" class="button">📤 ${escapeXml(texts.shareBtn)}</button>
</div>`,
    data: {
      texts,
      deleteText: common.words.deleteText,
      site: siteRoot(),
      icons: { play: pageIcon('play'), trash: pageIcon('trash') },
    },
    script: KEPT_STATE_SCRIPT + SMART_MEMO_SCRIPT,
  });
};

/**
 * Both looks of a memo hang on aria-expanded: folded, it is one line cut with an ellipsis; 'true'
 * lets it wrap and keeps its line breaks. The script changes only the attribute, so without this
 * rule a memo would stay folded.
 */
const STYLE = `
.top { display: flex; align-items: flex-start; gap: 12px; }
.top .page-header { flex: 1; min-width: 0; }
.top .chip, .vault .chip { flex: none; }
.editor { display: flex; flex-direction: column; gap: 10px; padding: 12px; }
#editor { min-height: 132px; max-height: 50vh; overflow-y: auto; border-color: transparent; font-size: 17px; field-sizing: content; unicode-bidi: plaintext; }
#editor:focus { border-color: var(--accent); }
.tool { flex-direction: column; gap: 2px; min-width: 0; padding: 8px 4px; font-size: 12.5px; line-height: 1.25; text-align: center; overflow-wrap: anywhere; }
.tool span { font-size: 20px; }
.vault { display: flex; align-items: center; gap: 12px; padding-block: 10px; font-weight: 600; }
.row { gap: 0; }
.memo { flex: 1; min-width: 0; min-height: 44px; padding: 0; border: 0; background: transparent; text-align: start; cursor: pointer; }
.memo span { display: block; overflow: hidden; text-overflow: ellipsis; white-space: nowrap; }
.memo[aria-expanded='true'] span { white-space: pre-wrap; overflow-wrap: anywhere; }
.row .icon-button:last-child { margin-inline-end: -10px; }
`;
