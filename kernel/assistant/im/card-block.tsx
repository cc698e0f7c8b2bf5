/*
 * Draws a titled card, with a button if the block has an action, and leads to the app or link
 * behind it.
 */
import { openHref } from '@/kernel/surfaces/links/open-href';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import type { BlockView } from './block-context';
import type { ImCardAction } from './im-payload';
import { openOfferedApp } from './open-offered-app';
import { TitledCard } from './titled-card';

export const CardBlockView: BlockView = ({ block }) => {
  if (block.type !== 'card') return null;
  const { title, summary, action } = block;
  return (
    <TitledCard title={title} detail={summary}>
      {action && (
        <AppButton label={action.label} feedback="light" onPress={() => void follow(action)} />
      )}
    </TitledCard>
  );
};

async function follow(action: ImCardAction): Promise<void> {
  // An action has either `appId` or `href`, so the key alone decides, and narrows the type for the
  // link.
  if ('appId' in action) openOfferedApp(action);
  else await openHref(action.href);
}
