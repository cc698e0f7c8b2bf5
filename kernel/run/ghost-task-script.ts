import { expandTemplate } from '@/kernel/ghost/core';
import { BUILTIN_TEMPLATES, findTemplate } from '@/kernel/ghost/index';
import type { GhostScript } from '@/kernel/ghost/script/script-types';
import { OPTION_TAP } from '@/kernel/ghost/templates/builtin-templates';
import { isRecord, type JsonRecord } from '@/kernel/net/values';

interface TaskPlace {
  appId: string;
  locale: string;
}

const TEMPLATES = [...BUILTIN_TEMPLATES, OPTION_TAP];

const LISTS = /list|todo|note|memo|checklist/i;
const TIMERS = /timer|clock|focus/i;
const FORMS = /form|submit/i;

/**
 * What is to be done in the app, step by step. A task is a whole script, which the runner checks, or names a template.
 * Null when it says too little.
 */
export function readGhostTask(task: JsonRecord, { appId, locale }: TaskPlace): GhostScript | null {
  if (Array.isArray(task.steps)) return task as unknown as GhostScript;
  const params = isRecord(task.params) ? task.params : {};
  const name = typeof task.template === 'string' ? task.template : '';
  const template = findTemplate(name, TEMPLATES) ?? findTemplate(guessTemplate(params, appId));
  if (!template) return null;
  try {
    return expandTemplate(template, { appId, mode: 'task', values: valuesOf(params), locale });
  } catch {
    // The template needs a text that the task doesn't have.
    return null;
  }
}

function guessTemplate({ item1, item, option }: JsonRecord, appId: string): string {
  if (item1 || item || LISTS.test(appId)) return 'list.add';
  if (option !== undefined || TIMERS.test(appId)) return 'timer.run';
  return FORMS.test(appId) ? 'form.submit' : '';
}

function valuesOf(params: JsonRecord): Record<string, string | number> {
  const values = Object.fromEntries(
    Object.entries(params).filter(
      (entry): entry is [string, string | number] =>
        typeof entry[1] === 'string' || typeof entry[1] === 'number',
    ),
  );
  const words = [params.text, params.prompt].find((value) => typeof value === 'string');
  return values.item1 === undefined && typeof words === 'string'
    ? { ...values, item1: words }
    : values;
}
