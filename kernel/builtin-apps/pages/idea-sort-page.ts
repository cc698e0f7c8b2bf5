import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import {
  buildPageDocument,
  devFooter,
  readPageSetting,
} from '@/kernel/builtin-apps/page-frame/page-document';
import type { PageGenerator } from '@/kernel/builtin-apps/page-frame/page-types';
import { BUILTIN_PAGES_TEXTS } from '@/kernel/i18n/english/builtin-pages';
import { textsIn } from '@/kernel/i18n/texts';

interface SortIdea {
  id: number;
  text: string;
  category: 'inbox' | 'doing' | 'done';
  /** As it is shown, and kept so. */
  time: string;
}

const APP_NAME = 'Idea Drift';
const CATEGORIES = ['inbox', 'doing', 'done'] as const;
const SAMPLE_CATEGORIES = ['inbox', 'inbox', 'inbox', 'doing', 'done'] as const;

/** Without a language both are in English, whatever the app's own is. */
export function getDriftNotesDict(locale?: string | null) {
  return textsIn(locale ?? 'en', BUILTIN_PAGES_TEXTS).ideaSort;
}

export function getInitialDriftIdeas(locale?: string | null): SortIdea[] {
  const { samples, justNow } = getDriftNotesDict(locale);
  return SAMPLE_CATEGORIES.map((category, at) => ({
    id: at + 1,
    text: samples[at] ?? '',
    category,
    time: justNow,
  }));
}

export const generateIdeaSortHtml: PageGenerator = (appId, user, options) => {
  const setting = readPageSetting(appId, user, options);
  const { signedIn, displayName } = setting;
  const texts = getDriftNotesDict(options?.locale);
  const samples = getInitialDriftIdeas(options?.locale);
  const tabs = [texts.inboxTab, texts.activeTab, texts.archivedTab];
  const account = `${displayName} · ${signedIn ? texts.cloudSynced : texts.localDraft}`;

  return buildPageDocument(setting, {
    title: `${APP_NAME} · ${texts.ideaFlow}`,
    style: STYLE,
    body: `
<header class="page-header">
  <div class="badge">NATIVE APP</div>
  <h1>${escapeXml(`${APP_NAME} ${texts.ideaFlow}`)}</h1>
  <p>${escapeXml(texts.subTitle)}</p>
  <div class="account${signedIn ? ' signed-in' : ''}"><span>${escapeXml(account)}</span></div>
</header>
<div class="segments">
  ${CATEGORIES.map((category, at) => {
    const count = samples.filter((idea) => idea.category === category).length;
    return `<button data-category="${category}" aria-pressed="${at === 0}" data-gt-slot="nav.tab" data-gt-nth="${at}">${escapeXml(tabs[at] ?? '')} (${count})</button>`;
  }).join('')}
</div>
<form class="add-bar">
  <input class="field" maxlength="60" enterkeyhint="done" autocomplete="off" placeholder="${escapeXml(texts.placeholder)}" aria-label="${escapeXml(texts.placeholder)}">
  <button class="button primary">${escapeXml(texts.sortBtn)}</button>
</form>
<section id="ideas"></section>
${devFooter(setting)}`,
    data: {
      samples,
      tabs,
      moves: [texts.labelInbox, texts.labelDoing, texts.labelDone],
      emptyNotice: texts.emptyNotice,
      justNow: texts.justNow,
    },
    script: SCRIPT,
  });
};

const STYLE = `
#ideas { display: flex; flex-direction: column; gap: 10px; }
.idea p { font-weight: 600; }
.idea .meta { display: flex; align-items: center; flex-wrap: wrap; gap: 8px; margin-top: 10px; }
.idea .chip { background: var(--surface-muted); border-color: transparent; }
.add-bar { display: flex; gap: 8px; }
.add-bar .field { flex: 1; min-width: 0; background: var(--surface); }
`;

const SCRIPT = `
const STORE = 'orvanta_drift_';
const CATEGORIES = ['inbox', 'doing', 'done'];
const tabs = findAll('[data-category]');
let category = 'inbox';
let ideas = load();

function load() {
  const stored = readStored(STORE);
  const kept = Array.isArray(stored) ? stored.filter((idea) => idea && CATEGORIES.includes(idea.category)) : [];
  return kept.length > 0 ? kept : PAGE.samples;
}

function draw() {
  tabs.forEach((tab, at) => {
    const count = ideas.filter((idea) => idea.category === tab.dataset.category).length;
    tab.textContent = PAGE.tabs[at] + ' (' + count + ')';
    tab.setAttribute('aria-pressed', String(tab.dataset.category === category));
  });
  const shown = ideas.filter((idea) => idea.category === category);
  find('#ideas').innerHTML = shown.length === 0
    ? '<p class="empty">' + escapeText(PAGE.emptyNotice) + '</p>'
    : shown.map((idea) =>
        '<article class="card idea" data-gt-slot="list.item"><p class="grow">' + escapeText(idea.text) +
        '</p><div class="meta"><span class="grow muted small">' + escapeText(idea.time) + '</span>' +
        CATEGORIES.map((other, at) => other === category ? '' :
          '<button class="chip" data-gt="btn:move_idea" data-gt-slot="item.toggle" data-id="' + escapeText(idea.id) +
          '" data-to="' + other + '">' + escapeText(PAGE.moves[at]) + '</button>').join('') +
        '</div></article>').join('');
}

function change(next) {
  ideas = next;
  writeStored(STORE, ideas);
  draw();
}

const announce = () => sendReady({ user: USER_NAME, signedIn: SIGNED_IN, requestId: 'idea-sort-ready' });
const report = (action, payload) => post({ type: 'a2ui.action', appId: APP_ID, action, payload });

tabs.forEach((tab) => tab.addEventListener('click', () => {
  category = tab.dataset.category;
  draw();
}));

find('#ideas').addEventListener('click', ({ target }) => {
  const button = target.closest('[data-to]');
  const idea = button && ideas.find(({ id }) => id === Number(button.dataset.id));
  if (!idea) return;
  const toCategory = button.dataset.to;
  change(ideas.map((other) => (other === idea ? { ...idea, category: toCategory } : other)));
  report('idea.moved', { ideaId: idea.id, toCategory });
});

find('form').addEventListener('submit', (event) => {
  event.preventDefault();
  const field = find('.field');
  const text = field.value.trim().slice(0, 60);
  if (!text) return;
  const idea = { id: Date.now(), text, category, time: PAGE.justNow };
  field.value = '';
  change([idea, ...ideas]);
  report('idea.created', idea);
});

draw();
whenStoredElsewhere(() => {
  ideas = load();
  draw();
});
announce();
window.addEventListener('load', announce);
`;
