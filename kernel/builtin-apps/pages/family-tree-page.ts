/*
 * Builds the HTML page of a family tree, drawn as one card per generation with its members inside.
 * The generator passes the translated words and the sample members to the script, which holds the
 * live list in "members". That list is flat: draw() sorts it into generations anew each time, so
 * both counts and the cards follow from it. Adding, removing and undoing go through change(),
 * which stores the list and reports its length before drawing.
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
import { getInitialFamilyMembers } from '@/kernel/builtin-apps/sample-data';

export const generateFamilyTreeHtml: PageGenerator = (appId, user, options) => {
  const setting = readPageSetting(appId, user, options);
  const { common, texts: all } = setting.i18n;
  const texts = all.familyTree;
  // Escapes the value too, since the third cell shows a translated text. The script overwrites the
  // two zeros with its counts but leaves the "line" cell as built here.
  const cell = (id: string, value: string, caption: string) =>
    `<div><strong id="${id}" class="number">${escapeXml(value)}</strong><span class="muted small">${escapeXml(caption)}</span></div>`;
  // All three fields share the 60-character limit; the words serve as placeholder and as
  // accessible name.
  const field = (id: string, words: string) =>
    `<input id="${id}" class="field" maxlength="60" autocomplete="off" placeholder="${escapeXml(words)}" aria-label="${escapeXml(words)}">`;

  // The samples' "desc" is renamed to "note", the name that the form and drawMember() use. The
  // "cross" icon is markup and is put into the buttons unescaped, unlike the words, which pass
  // through escapeText in the script.
  return buildPageDocument(setting, {
    title: texts.mainTitle,
    style: STYLE,
    body: `
${pageHeader(setting, { badge: texts.badge, title: texts.mainTitle, subtitle: texts.subtitle, account: true })}
<section class="card figures">
  ${cell('members', '0', texts.sumMembers)}
  ${cell('generations', '0', texts.sumGenerations)}
  ${cell('line', texts.clanLine, texts.heritage)}
</section>
<form class="card">
  <div class="pair">${field('name', texts.inputMemberName)}${field('gen', texts.inputGeneration)}</div>
  ${field('note', texts.inputRemark)}
  <button class="button primary">${escapeXml(texts.btnAddMember)}</button>
</form>
<section id="tree"></section>
${devFooter(setting)}`,
    data: {
      samples: getInitialFamilyMembers(options?.locale).map(({ desc, ...member }) => ({
        ...member,
        note: desc,
      })),
      general: texts.generationGeneral,
      nextGen: texts.nextGen,
      removed: texts.removed,
      remove: common.deleteText,
      empty: common.empty,
      cross: pageIcon('close', 16),
    },
    script: SCRIPT,
  });
};

/**
 * The stroke joining two generations is 20px high and fills the 20px padding below each card, so
 * change both together. The last generation has none.
 */
const STYLE = `
.figures { display: grid; grid-template-columns: repeat(3, 1fr); gap: 12px; }
.figures div { display: flex; flex-direction: column; min-width: 0; }
.figures strong { font-size: 22px; line-height: 1.35; overflow-wrap: anywhere; }
#line { font-size: 16px; line-height: 30px; color: var(--accent-ink); }
form { display: flex; flex-direction: column; gap: 10px; }
.pair { display: grid; grid-template-columns: 1fr 1fr; gap: 10px; }
#tree { display: flex; flex-direction: column; }
.generation { position: relative; padding-bottom: 20px; }
.generation:not(:last-child)::after { content: ''; position: absolute; inset-inline-start: 28px; bottom: 0; width: 2px; height: 20px; background: var(--accent); opacity: 0.6; }
.generation h2 { font-size: 15px; margin-bottom: 10px; }
.generation h2 span { color: var(--text-muted); font-weight: 500; }
.member { display: flex; align-items: center; gap: 4px; max-width: 100%; padding-inline-start: 14px; border-radius: 16px; background: var(--surface-muted); }
.member .grow { padding-block: 8px; }
`;

/**
 * Generations typed as "Elder", "10" and "2" are drawn as 2, 10, Elder; members without one fall
 * under PAGE.general. The groups object has no prototype, so a generation called "constructor" is
 * an ordinary key. Stored entries without a name are dropped, and if none remain the samples are
 * used. Ids are compared as strings because dataset values are strings. Submitting returns the
 * focus to the name in either case and keeps the generation field, so siblings can be entered in a
 * row; a blank generation becomes PAGE.nextGen.
 */
const SCRIPT = `
const STORE = 'orvanta_family_tree_';
let members = load();

function load() {
  const stored = readStored(STORE);
  const kept = Array.isArray(stored) ? stored.filter((member) => member && member.name) : [];
  return kept.length > 0 ? kept : PAGE.samples;
}

function draw() {
  // An object keeps plain whole numbers first and in their order, which is how generations are counted.
  const groups = Object.create(null);
  for (const member of members) (groups[member.gen || PAGE.general] ??= []).push(member);
  const labels = Object.keys(groups);
  find('#members').textContent = members.length;
  find('#generations').textContent = labels.length;
  find('#tree').innerHTML = labels.map((label) =>
    '<div class="generation"><div class="card"><h2>🌱 ' + escapeText(label) + ' <span>(' + groups[label].length +
    ')</span></h2><div class="chips">' + groups[label].map(drawMember).join('') + '</div></div></div>').join('') ||
    '<p class="empty">' + escapeText(PAGE.empty) + '</p>';
}

function drawMember({ id, name, note }) {
  return '<div class="member" data-gt-slot="list.item" data-gt="member:' + escapeText(id) +
    '"><span class="grow"><strong>' + escapeText(name) + '</strong>' +
    (note ? ' <span class="muted small">(' + escapeText(note) + ')</span>' : '') +
    '</span><button class="icon-button" data-id="' + escapeText(id) + '" data-gt-slot="danger" aria-label="' +
    escapeText(PAGE.remove + ': ' + name) + '">' + PAGE.cross + '</button></div>';
}

function change(next) {
  members = next;
  writeStored(STORE, members);
  sendEvent('family_tree_updated', undefined, { count: members.length });
  draw();
}

find('form').addEventListener('submit', (event) => {
  event.preventDefault();
  const [name, gen, note] = ['#name', '#gen', '#note'].map((id) => find(id).value.trim());
  find('#name').focus();
  if (!name) return;
  find('#name').value = '';
  find('#note').value = '';
  change([...members, { id: Date.now().toString(36), name, gen: gen || PAGE.nextGen, note }]);
});

find('#tree').addEventListener('click', ({ target }) => {
  const button = target.closest('[data-id]');
  if (!button) return;
  const place = members.findIndex(({ id }) => String(id) === button.dataset.id);
  const gone = members[place];
  change(members.filter((member) => member !== gone));
  offerUndo(PAGE.removed.replace('{name}', () => gone.name), () => change(putBack(members, place, gone)));
});

draw();
whenStoredElsewhere(() => {
  members = load();
  draw();
});
sendReady();
window.addEventListener('load', () => sendReady());
`;
