import { scriptLiteral } from '@/kernel/apps/page/script-literal';
import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import { activeLocale } from '@/kernel/i18n/active-locale';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import { BUILTIN_PAGES_TEXTS } from '@/kernel/i18n/english/builtin-pages';
import { textsIn } from '@/kernel/i18n/texts';

/** One feature, ready to be put into any page, whatever that page does itself. */
export interface FeatureBlock {
  htmlSnippet: string;
  scriptSnippet: string;
}

interface FeatureCard {
  /** For a card that a page has once. */
  id?: string;
  /** In English, for whoever reads the page's source. */
  name: string;
  /** Six digits: the card is tinted in it, so that it fits into a dark page and a light one. */
  hue: string;
  /** Markup. Each text in it has passed `escapeXml`. */
  body: string;
}

export function evolutionTexts(
  locale?: string | null,
): TextsOf<typeof BUILTIN_PAGES_TEXTS>['evolution'] {
  return textsIn(locale ?? activeLocale(), BUILTIN_PAGES_TEXTS).evolution;
}

export function featureCard({ id, name, hue, body }: FeatureCard): string {
  return `<!-- ⚡ [AI Evolution] ${name} -->
<section${id ? ` id="${id}"` : ''} class="evolved" style="--tint:${hue}1F;--edge:${hue}73"><style>${STYLE}</style>
${body}
</section>`;
}

/** Takes plain texts. */
export function cardHead(title: string, badge = '', badgeId = ''): string {
  const id = badgeId && ` id="${badgeId}"`;
  const mark = badge && `<span class="evolved-badge"${id}>${escapeXml(badge)}</span>`;
  return `<div class="evolved-head"><strong>${escapeXml(title)}</strong>${mark}</div>`;
}

export function cardButton(id: string, label: string): string {
  return `<button type="button" id="${id}">${escapeXml(label)}</button>`;
}

/** A block's script. What it needs stands in it as `BLOCK`, and below that what all blocks can do. */
export function featureScript(data: object, script: string): string {
  return `const BLOCK = ${scriptLiteral(data)};${KIT}${script}`.trim();
}

const STYLE = `
.evolved { box-sizing: border-box; width: min(100%, 100vw - 32px); max-width: 528px; margin: 0 auto 16px; padding: 16px; border: 1px solid var(--edge); border-radius: 20px; background: var(--tint); color: inherit; font-size: 15px; line-height: 1.45; overflow-wrap: anywhere; }
.evolved-head { display: flex; align-items: center; justify-content: space-between; gap: 12px; margin-bottom: 10px; font-size: 16px; }
.evolved-badge { flex: none; padding: 2px 10px; border-radius: 999px; background: var(--tint); font-size: 12px; font-weight: 700; }
.evolved-row { display: flex; flex-wrap: wrap; gap: 8px; }
.evolved-row > * { flex: 1; min-width: 120px; }
.evolved-row > select { flex-basis: 100%; }
.evolved p { margin: 0 0 10px; }
.evolved button, .evolved select { box-sizing: border-box; min-height: 44px; padding: 8px 14px; border: 1px solid var(--edge); border-radius: 14px; background: var(--tint); color: inherit; font: inherit; font-weight: 600; cursor: pointer; }
.evolved select option { background: Canvas; color: CanvasText; }
`;

const KIT = `
const byId = (id) => document.getElementById(id);
const vokt = () => window.vokt || {};
function onTap(id, act) {
  if (byId(id)) byId(id).addEventListener('click', act);
}
function toast(text) {
  if (typeof vokt().toast === 'function') vokt().toast(text);
}
function ask(prompt) {
  const ai = vokt().ai || {};
  if (typeof ai.ask === 'function') ai.ask(prompt);
  else if (typeof ai.open === 'function') ai.open(prompt);
}
async function copyText(text) {
  try {
    const answer = typeof vokt().call === 'function' && (await vokt().call('system.clipboard.set', { text }));
    if (!answer || !answer.ok) await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return false;
  }
}
function textFields() {
  const fields = Array.from(document.querySelectorAll('input, textarea'));
  return fields.filter(({ type }) => ['text', 'number', 'textarea'].includes(type));
}
`;
