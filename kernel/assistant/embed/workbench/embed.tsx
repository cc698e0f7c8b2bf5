/** For hosts of their own. @public */

import { useAssistantFeatures } from '@/kernel/assistant/kit/providers/features';
import { KitFab } from './embed-button';
import { AssistantPanel, type AssistantPanelProps } from './embed-panel';
import { AssistantProvider, type AssistantProviderProps } from './embed-provider';

/**
 * The panel props named here are picked out one by one in the component, and whatever is left goes
 * to the provider. A further panel prop therefore has to be added both to this list and to the
 * component, or it won't reach the panel.
 */
export interface AssistantEmbedProps
  extends Omit<AssistantProviderProps, 'children'>,
    Pick<
      AssistantPanelProps,
      | 'autoSend'
      | 'defaultDestination'
      | 'destination'
      | 'insets'
      | 'onDestinationChange'
      | 'onOpenVoice'
      | 'onSubmitFeedback'
      | 'position'
      | 'principleItems'
      | 'railItems'
      | 'renderTool'
      | 'seed'
    > {
  /** False leaves the button out. */
  fab?: boolean;
}

/** The assistant with its button, to be dropped into a host's screen. */
export function AssistantEmbed({
  autoSend,
  defaultDestination,
  destination,
  fab = true,
  insets,
  onDestinationChange,
  onOpenVoice,
  onSubmitFeedback,
  position,
  principleItems,
  railItems,
  renderTool,
  seed,
  ...provider
}: AssistantEmbedProps) {
  // Button and panel stand side by side under one provider and so share its open state. Both get
  // the same position and insets, which puts the card on the button's side.
  return (
    <AssistantProvider {...provider}>
      {fab && <EmbedFab insets={insets} position={position} />}
      <AssistantPanel
        autoSend={autoSend}
        defaultDestination={defaultDestination}
        destination={destination}
        insets={insets}
        onDestinationChange={onDestinationChange}
        onOpenVoice={onOpenVoice}
        onSubmitFeedback={onSubmitFeedback}
        position={position}
        principleItems={principleItems}
        railItems={railItems}
        renderTool={renderTool}
        seed={seed}
      />
    </AssistantProvider>
  );
}

/**
 * A component of its own because the features have to be read below the provider, which
 * AssistantEmbed itself renders. The button needs both the fab prop and the feature to be on.
 */
function EmbedFab(look: Pick<AssistantPanelProps, 'insets' | 'position'>) {
  const { fab } = useAssistantFeatures();
  return fab && <KitFab {...look} />;
}
