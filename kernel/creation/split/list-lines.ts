interface Section {
  head: string;
  /** The lines below it that only go into detail, with the break before them. */
  details: string;
}

/** What stands before an item of a list: how far it is moved in, and its sign, number or letter. */
const ITEM =
  /^(\s*)(?:([-*+•·‣▪◦–—])|[（(]?(?:\d{1,2}|[a-z]|[一二三四五六七八九十]{1,3})[.)）、．])(?!\d)\s*/iu;
const JOINS = /^(?:and|or|with|that|which|including)\b/i;
const OPENS = /[:：]\s*$/;

/**
 * Parts a text so that bulleted, numbered and continuing lines stay with the request above them. Items without a
 * request above them are requests of their own.
 */
export function sectionsOf(text: string, isRequest: (text: string) => boolean): Section[] {
  const sections: Section[] = [];
  for (const line of text.split('\n')) {
    const section = sections.at(-1);
    if (!section) sections.push({ head: line, details: '' });
    else if (isRequest(section.head) && isDetail(line, section)) section.details += `${line}\n`;
    else if (section.details.trim()) sections.push({ head: line, details: '' });
    else section.head += `\n${line}`;
  }
  return sections.map(({ head, details }) => {
    const gap = head.slice(head.trimEnd().length);
    return { head, details: details && `${gap}\n${details.trimEnd()}` };
  });
}

function isDetail(line: string, { head, details }: Section): boolean {
  if (line.trim() === '') return details !== '';
  const above = head.trimEnd().split('\n').at(-1) ?? '';
  const mark = markOf(line);
  // A line with the same kind of bullet as the request is the next item, not a detail.
  if (mark !== null) return mark !== markOf(above);
  if (OPENS.test(above) && !/\n\s*\n/.test(details)) return true;
  const goesOn = /^\p{Ll}/u.test(line) && /^\p{Lu}/u.test(above.replace(ITEM, ''));
  return goesOn || JOINS.test(line) || (/^\s/.test(line) && !/^\s/.test(above));
}

/** What the line says, without its place in a list. */
export function withoutMark(line: string): string {
  return line.trimStart().replace(ITEM, '');
}

function markOf(line: string): string | null {
  const found = ITEM.exec(line);
  return found && `${found[1]}${found[2] ?? '1'}`;
}
