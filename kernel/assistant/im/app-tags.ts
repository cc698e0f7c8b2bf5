import { parseJson } from '@/kernel/net/parse-json';

// How a reply offers an app: "[miniapp:app_a1b2c3|Tip Splitter]", with a task for it as JSON behind a second "|".

export interface AppTag {
  appId: string;
  title?: string;
  /** What is done in the app once it is open. */
  task?: object;
}

const START = '[miniapp:';
const TAG = /\[miniapp:([a-zA-Z0-9._-]+)(?:\|([^|\]]+))?(?:\|([^\]]+))?\]/g;

/** The tag for a reply. The title may come from anywhere. */
export function appTag({ appId, title = '', task }: AppTag): string {
  const name = title.replace(/[[\]|\s]+/g, ' ').trim() || appId;
  // Escape "]", because the tag ends at the first one.
  const json = task && JSON.stringify(task).replaceAll(']', '\\u005d');
  return `[miniapp:${[appId, name, ...(json ? [json] : [])].join('|')}]`;
}

/** Removes app tags from a text that comes from elsewhere, before it becomes part of a reply. */
export function withoutAppTags(text: string): string {
  return text.replaceAll(START, '(miniapp:');
}

/** While a reply is being written, the tag at its end may not be whole yet, and nobody can read half of one. */
export function withoutOpenTag(text: string): string {
  const tag = text.lastIndexOf(START);
  if (tag >= 0 && !text.includes(']', tag)) return text.slice(0, tag);
  const bracket = text.lastIndexOf('[');
  return bracket >= 0 && START.startsWith(text.slice(bracket)) ? text.slice(0, bracket) : text;
}

/** The tags of a reply, and the words between them, in their order. */
export function splitAtAppTags(text: string): (AppTag | string)[] {
  const parts: (AppTag | string)[] = [];
  let end = 0;
  // Each tag that is not closed would be read to the end of the text, over and over while a reply grows.
  const closed = text.slice(0, text.lastIndexOf(']') + 1);
  for (const match of closed.matchAll(TAG)) {
    const [tag, appId = '', title, json] = match;
    const task = parseJson(json);
    parts.push(text.slice(end, match.index));
    parts.push({
      appId,
      title: title?.trim() || appId,
      ...(typeof task === 'object' && task !== null && { task }),
    });
    end = match.index + tag.length;
  }
  return [...parts, text.slice(end)];
}
