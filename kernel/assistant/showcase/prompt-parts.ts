/*
 * Takes from a request the app it quotes or the item it wants noted, and falls back on localized
 * texts for well-known apps and for items that are too short.
 */
import { cutText } from '@/kernel/i18n/cut-text';
import { holdsWord } from '@/kernel/i18n/holds-word';
import { todoIn } from './route-prompt';
import { resolveShowcaseAppName, resolveShowcaseEvolutionTexts } from './texts/showcase-names';

const QUOTED = /「([^」]+)」|『([^』]+)』|“([^”]+)”|"([^"]+)"/;
const LONGEST_NAME = 20;

/** "Please note down: …", once, at the very beginning. */
const MEMO_START =
  /^(?:请|帮我|麻烦|我想|我要|快|自动)?(?:把|记一下|记录一下|写进备忘录|记到备忘录|添加一条待办|备忘录?)[：:，,\s]*/;
const MEMO_END = /[。！!？?]+$/;
const LEAST_MEMO = 2;

/** The app that a request puts in quotation marks. */
export function appNameIn(prompt: string, locale: string): string | null {
  // Each style of quotation marks has its own group, and only the one that matched is filled.
  const name = QUOTED.exec(prompt)?.slice(1).find(Boolean)?.trim();
  if (!name) return null;
  if (holdsWord(name, ['国庆', 'holiday'])) return resolveShowcaseAppName('holiday', locale);
  if (holdsWord(name, ['记账', 'ledger', 'accounting'])) {
    return resolveShowcaseAppName('ledger', locale);
  }
  if (holdsWord(name, ['待办', 'task', ...todoIn(prompt, locale)])) {
    return resolveShowcaseAppName('todo', locale);
  }
  return name.length > LONGEST_NAME ? `${cutText(name, LONGEST_NAME - 2)}...` : name;
}

/** What is to be noted down. */
export function memoItemIn(prompt: string, locale: string): string {
  const item = prompt.replace(MEMO_START, '').replace(MEMO_END, '').trim();
  // "记一下：买牛奶。" loses its opening and its full stop and gives "买牛奶"; a single remaining character
  // gives the default item.
  return item.length < LEAST_MEMO ? resolveShowcaseEvolutionTexts(locale).defaultMemoItem : item;
}
