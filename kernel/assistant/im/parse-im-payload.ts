import { isPublicAppId } from '@/kernel/env/app-id';
import { type AppTag, splitAtAppTags } from './app-tags';
import { type ImBlock, type ImPayload, textBlock, textBlocks } from './im-payload';
import { readJsonBlocks } from './json-blocks';
import { readInlineOptions, readLineOptions } from './option-lists';

/** The task of an app whose tag names only its parameters, by a word in its id. */
const TASKS: [RegExp, string][] = [
  [/memo|checklist|task/, 'list.add'],
  [/timer|focus/, 'timer.run'],
  [/water/, 'form.submit'],
];

/** What a message shows. Any text is one, and gives at least one block. */
export function parseImPayload(text: unknown): ImPayload {
  if (typeof text !== 'string') return [textBlock('')];
  return (
    readJsonBlocks(text) ??
    readTaggedApps(text) ??
    readLineOptions(text) ??
    readInlineOptions(text) ?? [textBlock(text)]
  );
}

function readTaggedApps(text: string): ImBlock[] | null {
  const parts = splitAtAppTags(text);
  if (parts.length === 1) return null;
  const blocks = parts.flatMap((part) =>
    typeof part === 'string' ? textBlocks(part) : readAppTag(part),
  );
  return blocks.length > 0 ? blocks : null;
}

/** A tag whose id can't belong to an app is left out of the reply. */
function readAppTag({ appId, title = appId, task }: AppTag): ImBlock[] {
  if (!isPublicAppId(appId)) return [];
  return [{ type: 'miniapp', appId, title, ...(task && { ghostScript: asTask(appId, task) }) }];
}

function asTask(appId: string, task: object): object {
  if ('template' in task) return task;
  const named = TASKS.find(([word]) => word.test(appId))?.[1];
  // Filling in a form needs a text. If the task only names an option, pressing that option is enough.
  const template = named === 'form.submit' && 'option' in task ? 'option.tap' : named;
  return { ...(template && { template }), params: task };
}
