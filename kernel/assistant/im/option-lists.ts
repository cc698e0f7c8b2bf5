import { type ImBlock, type ImOption, textBlocks } from './im-payload';

// A reply that lets the user choose among numbered answers becomes buttons. Instructions look much the same and must
// stay text, so a list has to be asked for with one of the phrases below.

const ASKS_TO_CHOOSE =
  /请选择|请挑选|请选一项|请选一个|任选其一|选一个方向|你可以选择|please (?:choose|select|pick)|(?:choose|pick|select) one\b|which (?:one|option) would/i;
const GIVES_STEPS = /步骤\s*\d|step\s*\d|首先[，,]|然后[，,]|\bnext you\b|\binstall\b|安装/;

const OPTION_LINE = /^\s*(?:\d{1,2}[.)、]|[A-Da-d][.)])\s+(\S.{0,78})\s*$/;
/** The phrase right before a list in the same line. */
const LIST_OPENING =
  /(?:请选择|请挑选|please (?:choose|select|pick)|choose one)[：:\s]+(?=\d{1,2}[.)])/gi;
const INLINE_OPTION = /^\d{1,2}[.)]\s*(\S.{0,48})$/;
const TWO_SENTENCES = /[.!?。！？].*[.!?。！？]/;

const LONGEST_WITH_LINES = 1200;
const LONGEST_INLINE = 240;
const LONGEST_LABEL = 80;
const FEWEST = 2;
const MOST = 6;

/** A question with its answers on lines of their own. */
export function readLineOptions(text: string): ImBlock[] | null {
  if (text.length > LONGEST_WITH_LINES || !offersChoice(text)) return null;
  const lines = text.split(/\r?\n/);
  const found = lines.flatMap((line, at) => {
    const label = OPTION_LINE.exec(line)?.[1];
    return label ? [{ at, label }] : [];
  });
  const first = found[0]?.at ?? 0;
  const last = found.at(-1)?.at ?? 0;
  const items = asOptions(found.map(({ label }) => label));
  if (!items || last - first > items.length + 1) return null;
  return [
    ...textBlocks(lines.slice(0, first).join('\n')),
    { type: 'options', items },
    ...textBlocks(lines.slice(last + 1).join('\n')),
  ];
}

/** A question that ends with its answers in the same line. */
export function readInlineOptions(text: string): ImBlock[] | null {
  const flat = text.replace(/\s+/g, ' ').trim();
  if (flat.length > LONGEST_INLINE || !offersChoice(flat)) return null;
  for (const opening of flat.matchAll(LIST_OPENING)) {
    const start = opening.index + opening[0].length;
    // Split the list item by item. A single pattern for the whole list could take seconds on some texts.
    const list = flat.slice(start).split(/\s+(?=\d{1,2}[.)])/);
    // Only "1.", "2.", "3." in order make a list. A "1.0" inside a label doesn't count.
    const counts = list.every(
      (item, at) => Number.parseInt(item, 10) === Number.parseInt(list[0] ?? '', 10) + at,
    );
    const items = counts && asOptions(list.map((item) => INLINE_OPTION.exec(item)?.[1] ?? ''));
    if (items) return [...textBlocks(flat.slice(0, start)), { type: 'options', items }];
  }
  return null;
}

function offersChoice(text: string): boolean {
  return ASKS_TO_CHOOSE.test(text) && !GIVES_STEPS.test(text);
}

/** The labels as options. Null if any of them can't be a label. */
function asOptions(labels: readonly string[]): ImOption[] | null {
  if (labels.length < FEWEST || labels.length > MOST) return null;
  const items = labels.map((label, at) => ({ id: `opt-${at + 1}`, label: label.trim() }));
  const isSound = items.every(
    ({ label }) => label !== '' && label.length <= LONGEST_LABEL && !TWO_SENTENCES.test(label),
  );
  return isSound ? items : null;
}
