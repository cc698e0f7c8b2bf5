/*
 * Finds the plan step that does the work of one n8n node. Request nodes go to mapRequest, which
 * searches their name and parameters for patterns; other nodes go to mapKey, which looks at the
 * key and the title. Null from either passes through mapN8nNode and means that no step fits.
 */
import type { OrchStep } from '@/kernel/bff/orch/orch-model';

export interface N8nNode {
  id: string;
  name: string;
  type: string;
  /** The last part of its type, in lower case. */
  key: string;
  parameters: unknown;
  disabled: boolean;
}

const MESSENGERS =
  'slack telegram discord mattermost emailsend gmail microsoftoutlook mailgun sendgrid postmark twilio respondtowebhook'.split(
    ' ',
  );
const REQUESTS = ['httprequest', 'httprequesttool'];
const MEMORY = /memory|pdc|tovrane|笔记|记忆/;

const APP_ID = /app_[a-z][a-z0-9_]*/i;
const JOB = /create\.job|\/v1\/jobs|ai_creates|:8208/i;
/**
 * The lookahead lets /decl and /decl/x match, but not /declare.
 */
const DECLARED = /invoke\.decl|app\.invoke|vokt|:8220|\/decl(?![a-z0-9_])/i;
const MESSAGE = /notify\.im|im\.send|:8180|slack|telegram|邮件|通知/i;
const MEDIA: readonly (readonly [string, RegExp])[] = [
  ['music', /music/i],
  ['video', /video/i],
  ['visual', /visual|image|poster|logo/i],
];

/** The step that does what a node does; null when there is none. */
export function mapN8nNode(node: N8nNode): OrchStep | null {
  const { id, name: title, key } = node;
  const what = REQUESTS.includes(key) ? mapRequest(node) : mapKey(key, title);
  return what && { id, title, ...what };
}

type StepWork = Pick<OrchStep, 'kind' | 'port'>;

function mapKey(key: string, title: string): StepWork | null {
  if (MESSENGERS.includes(key)) return { kind: 'notify.im' };
  if (key === 'wait') return { kind: 'confirm.human' };
  return MEMORY.test(`${key} ${title}`) ? { kind: 'memory.write' } : null;
}

/** What a request is for shows in its address and its body. */
function mapRequest({ name, parameters }: N8nNode): StepWork | null {
  const text = `${name} ${writeOut(parameters)}`;
  const appId = APP_ID.exec(text)?.[0];
  // The order of these tests decides when several match: an address with app_tips opens the app
  // even if the body also mentions /v1/jobs.
  if (appId) return { kind: 'open.lumekit', port: appId };
  if (JOB.test(text)) {
    // The order of MEDIA counts, not that of the text: a job that mentions a poster and a video
    // gets the port video. Without a match the step has no port.
    const port = MEDIA.find(([, words]) => words.test(text))?.[0];
    return { kind: 'create.job', ...(port && { port }) };
  }
  if (DECLARED.test(text)) return { kind: 'invoke.decl' };
  return MESSAGE.test(text) ? { kind: 'notify.im' } : null;
}

function writeOut(parameters: unknown): string {
  if (typeof parameters === 'string') return parameters;
  try {
    return JSON.stringify(parameters) ?? '';
  } catch {
    // Parameters that can't be written as JSON, such as cyclic ones, leave only the node's name to
    // search.
    return '';
  }
}
