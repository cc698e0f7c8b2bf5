import { FRAME_LINK_SCRIPT } from './frame-link-script';
import { isAppToOpenTabs } from './frame-sandbox';
import { putFirst, scriptElement } from './head-script';

const OWN_BASE = /<base\s[^>]*href/i;

interface FrameParts {
  html: string;
  baseUrl: string;
  /** By which the app knows what this page says. */
  key: string;
  /** What the page has kept, as the literal of a list of names and texts. */
  kept: string;
  script: string;
}

/** The page as the frame shows it, with what a phone gives a page put first. */
export function frameDocument({ html, baseUrl, key, kept, script }: FrameParts): string {
  const base = OWN_BASE.test(html) ? '' : `<base href="${baseUrl.replaceAll('"', '%22')}">`;
  const link = scriptElement(`(${FRAME_LINK_SCRIPT})('${key}', ${kept}, ${isAppToOpenTabs()});`);
  return putFirst(html, base + link + scriptElement(script));
}
