/*
 * Maps the type of a block to the view that draws it, for `ImSurfaceHost` to look up at each
 * render.
 */
import type { BlockView } from './block-context';
import { CardBlockView } from './card-block';
import { ConfirmBlockView } from './confirm-block';
import { MiniappBlockView } from './miniapp-block';
import { OptionsBlockView } from './options-block';
import { ProgressBlockView } from './progress-block';
import { TextBlockView } from './text-block';

const views = new Map<string, BlockView>([
  ['text', TextBlockView],
  ['options', OptionsBlockView],
  ['card', CardBlockView],
  ['miniapp', MiniappBlockView],
  ['progress', ProgressBlockView],
  ['confirm', ConfirmBlockView],
]);

/** From now on this view draws the blocks of the type. @public */
export function registerBlock(type: string, view: BlockView): void {
  // A type that is already there gets the new view, even a built-in one; a blank name changes
  // nothing.
  const name = type.trim();
  if (name !== '') views.set(name, view);
}

export function getBlockRenderer(type: string): BlockView | undefined {
  return views.get(type);
}
