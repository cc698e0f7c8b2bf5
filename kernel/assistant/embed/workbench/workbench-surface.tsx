/** For hosts of their own. @public */

import { View } from 'react-native';
import {
  type AssistantHostInputs,
  AssistantHostProviders,
} from '@/kernel/assistant/embed/providers/host-providers';
import { useAssistantSpace } from '@/kernel/assistant/kit/providers/theme';
import { type AssistantWorkbenchProps, KitWorkbench } from './assistant-workbench';

/**
 * The workbench's props for the rail and the tools are not among these, so a surface cannot set
 * them.
 */
type Inputs = Pick<
  AssistantWorkbenchProps,
  'autoSend' | 'connected' | 'onClose' | 'onOpenVoice' | 'principleItems' | 'seed'
>;

/** The assistant in a place of the host's screen. */
export function AssistantSurface({
  autoSend,
  connected,
  onClose,
  onOpenVoice,
  principleItems,
  seed,
  ...host
}: Inputs & AssistantHostInputs) {
  // What is not named above belongs to the host and goes to the providers.
  return (
    <AssistantHostProviders {...host}>
      <Place
        autoSend={autoSend}
        connected={connected}
        onClose={onClose}
        onOpenVoice={onOpenVoice}
        principleItems={principleItems}
        seed={seed}
      />
    </AssistantHostProviders>
  );
}

/**
 * Stands apart from `AssistantSurface` so that the space is read below the providers. The view
 * fills its parent, which therefore has to have a height.
 */
function Place(workbench: Inputs) {
  const { lg: padding } = useAssistantSpace();
  return (
    <View style={{ flex: 1, padding }}>
      <KitWorkbench {...workbench} />
    </View>
  );
}
