/*
 * Resolves the route's thread parameter to one of the known threads and shows the workbench pinned
 * to it, or an empty state with a way out when nothing matches. Everything is derived from the
 * params on each render, so a new link needs no state to be reset here. The header's back button
 * and the empty state's action both leave by the same function.
 */
import { useLocalSearchParams } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { THREAD_IDS } from '@/kernel/bff/threads/assistant-line';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useScreenBackFallback } from '@/kernel/nav/back-claims';
import { backScreen } from '@/kernel/nav/go-screen';
import { firstParam } from '@/kernel/nav/route-param';
import { AppHeader } from '@/kernel/surfaces/header/app-header';
import {
  ASSISTANT_TAB_HREF,
  keepConversationAnchor,
  keepConversationThreadId,
} from '@/kernel/surfaces/links/conversation-links';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';
import { AppScreen } from '@/kernel/ui/layout/app-screen';
import { space } from '@/kernel/ui/theme/tokens';
import { AssistantWorkbench } from './workbench/workbench';

/** One thread of the assistant by itself, as links open it. */
export function KernelConversationScreen() {
  const params = useLocalSearchParams();
  const { assistant } = useTexts(ASSISTANT_TEXTS);
  const { conversation } = useTexts(ASSISTANT_TEXTS);
  useScreenBackFallback(ASSISTANT_TAB_HREF);
  // The lookup in `THREAD_IDS` narrows a free string to a known id, so `titles[thread]` can be
  // indexed with it. An unknown id gives undefined, which selects the empty state below.
  const id = keepConversationThreadId(firstParam(params.threadId));
  const thread = THREAD_IDS.find((known) => known === id);
  const titles = {
    chat: assistant.chipChat,
    improve: assistant.chipImprove,
    notifs: assistant.chipNotifs,
    swarm: assistant.chipSwarm,
  };

  // The key mounts a fresh workbench for each thread, so nothing held for one carries over when
  // the params change to another. An `at` that isn't kept arrives as undefined, meaning no entry
  // line.
  return (
    <AppScreen>
      <AppHeader title={thread ? titles[thread] : conversation.title} onBack={leaveConversation} />
      {thread ? (
        <View style={styles.body}>
          <AssistantWorkbench
            key={thread}
            pinnedThread={thread}
            entryLineId={keepConversationAnchor(firstParam(params.at)) ?? undefined}
            showChips={false}
          />
        </View>
      ) : (
        <View style={styles.pick}>
          <SignedEmpty
            icon="chat"
            title={conversation.pickTitle}
            body={conversation.pickBody}
            actionLabel={conversation.pickAction}
            actionReading={conversation.pickActionReading}
            onAction={leaveConversation}
          />
        </View>
      )}
    </AppScreen>
  );
}

function leaveConversation(): void {
  backScreen(ASSISTANT_TAB_HREF);
}

const styles = StyleSheet.create({
  body: { flex: 1, paddingHorizontal: space.lg, paddingVertical: space.sm },
  pick: { flex: 1, justifyContent: 'center', padding: space.lg },
});
