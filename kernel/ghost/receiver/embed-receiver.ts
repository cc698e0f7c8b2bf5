import type { GhostWireMode } from '@/kernel/ghost/run/run-types';
import { RECEIVER_SOURCE } from './receiver-source';

export interface ReceiverConfig {
  mode?: GhostWireMode;
}

/** A word that occurs in the receiver's code. It shows whether a page already has the receiver. */
const MARK = '__ghostReceiver';
const HEAD = /<head(?:[\s/][^>]*)?>/i;
const HTML = /<html(?:[\s/][^>]*)?>/i;

/**
 * For a hosted page, whose HTML can't be changed before it loads. This script has to run before the page's own ones.
 */
export function buildInjectedReceiver(config?: ReceiverConfig): string {
  return `${configLine(config)}${RECEIVER_SOURCE}\ntrue;`;
}

/** Goes in when a page is shown, and never into a page that is kept: that one would keep an old receiver. @public */
export function embedReceiverInHtml(html: string, config?: ReceiverConfig): string {
  if (html.includes(MARK)) return html;
  const source = RECEIVER_SOURCE.replace(/<(?=\/script)/gi, '<\\');
  const element = `<script data-ghost-receiver>${configLine(config)}${source}</script>`;
  const head = HEAD.exec(html);
  if (head) return insert(html, head, element);
  const root = HTML.exec(html);
  return root ? insert(html, root, `<head>${element}</head>`) : element + html;
}

/** Delivers one message. Before the receiver is there, messages wait in the page. */
export function toInjectedMessage(message: object): string {
  return `(function (message) {
  if (typeof window.__ghostRecv === 'function') window.__ghostRecv(message);
  else (window.__ghostPendingMessages = window.__ghostPendingMessages || []).push(message);
})(${literal(message)});
true;`;
}

/** Joins the parts by hand, because `replace` would treat a "$&" in the text as a command. */
function insert(html: string, after: RegExpExecArray, text: string): string {
  const at = after.index + after[0].length;
  return html.slice(0, at) + text + html.slice(at);
}

function configLine(config?: ReceiverConfig): string {
  return config ? `window.__GHOST_CONFIG__ = ${literal(config)};\n` : '';
}

function literal(value: object): string {
  return JSON.stringify(value)
    .replaceAll('<', '\\u003c')
    .replaceAll('\u2028', '\\u2028')
    .replaceAll('\u2029', '\\u2029');
}
