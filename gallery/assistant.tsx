/*
 * Lays out the assistant's views in one column with sample lines, rows and models, so that they
 * can be looked at without a real conversation. `AssistantLook` gives them the app's colours and
 * words and is exported, since other galleries need the same surroundings. Beneath it the page
 * falls into three parts: the heads, which hold the state that can be changed, the bubbles, and
 * the cards. Handlers answer with a toast, a local change or nothing.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AssistantHistoryRow } from '@/kernel/assistant/history/history-records';
import { showcaseThread } from '@/kernel/assistant/kit/data/showcase';
import { ASSISTANT_THREADS } from '@/kernel/assistant/kit/data/threads';
import { ChatModelsProvider } from '@/kernel/assistant/kit/providers/chat-models';
import { AssistantI18nProvider, useAssistantCopy } from '@/kernel/assistant/kit/providers/copy';
import { AssistantSlotsProvider } from '@/kernel/assistant/kit/providers/slots';
import { AssistantThemeProvider } from '@/kernel/assistant/kit/providers/theme';
import { enAssistantCopy } from '@/kernel/assistant/kit/texts/en';
import { AppChatBubble } from '@/kernel/assistant/kit/ui/chat-bubble';
import { KitIcon } from '@/kernel/assistant/kit/ui/icon';
import { KitText } from '@/kernel/assistant/kit/ui/text';
import { AssistantBubble } from '@/kernel/assistant/kit/views/assistant-bubble';
import { KitHeader } from '@/kernel/assistant/kit/views/assistant-header';
import { AssistantAudioCard } from '@/kernel/assistant/kit/views/audio-card';
import { AssistantChatRetry } from '@/kernel/assistant/kit/views/chat-retry';
import { AssistantContextBanner } from '@/kernel/assistant/kit/views/context-banner';
import { KitFeedbackSection } from '@/kernel/assistant/kit/views/feedback-section';
import { AssistantHistoryRowCard } from '@/kernel/assistant/kit/views/history-row-card';
import { assistantHistoryWords } from '@/kernel/assistant/kit/views/history-words';
import { AssistantPrincipleCard } from '@/kernel/assistant/kit/views/principle-card';
import { KitSectionRail } from '@/kernel/assistant/kit/views/section-rail';
import { useAssistantCopyTree } from '@/kernel/assistant/texts/copy-tree';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';

const nothing = () => {};

/**
 * Two models, as many as `Heads` can tell apart with its index of 0 or 1.
 */
const MODELS = [
  { id: 'deepseek-chat', kind: 'general' },
  { id: 'deepseek-reasoner', kind: 'reasoning' },
];
/**
 * `Cards` splits this at single spaces and uses each word as both icon name and React key. So a
 * name may stand here only once, and two spaces in a row would yield an empty name.
 */
const GLYPHS =
  'chat robot spark clock shuffle wrench bell people mic photo clip camera plane refresh check close bulb doc note play pause up chevronleft unknown';

/**
 * The address has no spaces, which tries how a bubble wraps. The same text is the title of the
 * first history row.
 */
const QUESTION: AssistantLine = {
  id: 'u-1',
  role: 'user',
  kind: 'text',
  text: 'Plan a weekend in Lisbon for two, with good food and little walking. https://example.com/a-very-long-address-that-has-no-place-to-break',
  stamp: '14:02',
};
/**
 * Right-to-left text amid an English page, seen as a bubble and again as the title of a history
 * row.
 */
const ARABIC: AssistantLine = {
  id: 'a-2',
  role: 'assistant',
  kind: 'text',
  text: 'بالتأكيد! إليك خطة لعطلة نهاية أسبوع هادئة في لشبونة، مع مطاعم قريبة من الفندق.',
  stamp: '14:03',
};
/**
 * `Cards` takes the id of the line as the key, so no two rows may share a line. The second row
 * goes without a snippet and has a word for its stamp instead of a time.
 */
const ROWS: AssistantHistoryRow[] = [
  {
    thread: 'chat',
    line: QUESTION,
    title: QUESTION.text,
    snippet: 'Stay in Chiado and take the tram: two days, six places to eat.',
    stamp: '14:02',
  },
  { thread: 'improve', line: ARABIC, title: ARABIC.text, snippet: '', stamp: 'Yesterday' },
];

export function AssistantGallery() {
  return (
    <AssistantLook>
      <ChatModelsProvider models={MODELS}>
        <View style={styles.column}>
          <Heads />
          <Bubbles />
          <Cards />
        </View>
      </ChatModelsProvider>
    </AssistantLook>
  );
}

/** The assistant's views in the app's colours and words; in English where the app has none of its own. */
export function AssistantLook({ children }: { children: ReactNode }) {
  const colors = useColors();
  // The order of the two copy providers matters: the app's words lie nearer to the views, and the
  // English ones around them fill the gaps. The hook in the JSX still runs in this component's own
  // render, so it reads what lies above `AssistantLook`, not the providers that are set up here.
  return (
    <AssistantThemeProvider tokens={{ colors }}>
      <AssistantI18nProvider copy={enAssistantCopy}>
        <AssistantI18nProvider copy={useAssistantCopyTree()}>{children}</AssistantI18nProvider>
      </AssistantI18nProvider>
    </AssistantThemeProvider>
  );
}

/**
 * Needs `AssistantLook` above it for its words. The index of the model, the section and the open
 * history are kept here and handed down, so the header and the rail show only what this state
 * says.
 */
function Heads() {
  const { assistant } = useAssistantCopy();
  const [model, setModel] = useState(0);
  const [section, setSection] = useState('chat');
  const [showsHistory, setShowsHistory] = useState(false);
  // `as const` keeps ids, icons and kinds as literal types instead of widening them to `string`.
  // The last item has no icon and is of kind `tool`, so both shapes of an item can be seen.
  const rail = [
    { id: 'chat', label: assistant.chipChat, icon: 'chat', kind: 'thread' },
    { id: 'history', label: assistant.historyTitle, icon: 'clock', kind: 'thread' },
    { id: 'swarm', label: assistant.chipSwarm, icon: 'people', kind: 'thread' },
    { id: 'feedback', label: assistant.feedbackTitle, kind: 'tool' },
  ] as const;
  // `1 - model` swaps the two models: 0 gives 1, and 1 gives 0. Choosing one directly sets the
  // index as it comes, and the name follows from whether it is 0.
  return (
    <>
      <KitHeader
        connected
        modelName={model === 0 ? assistant.modelName : assistant.modelAlt}
        modelIndex={model}
        onCycleModel={() => setModel(1 - model)}
        onSelectModel={setModel}
        historyOpen={showsHistory}
        onOpenHistory={() => setShowsHistory(!showsHistory)}
        onClose={nothing}
      />
      <KitSectionRail items={rail} value={section} onChange={setSection} />
      <AssistantContextBanner
        context={{
          title: 'Whisker Cards, the second edition',
          prompts: ['Explain the rules', 'How do I win?'],
        }}
        onSend={(prompt) => {
          showToast(prompt);
          return prompt !== 'Explain the rules';
        }}
      />
    </>
  );
}

function Bubbles() {
  const copy = useAssistantCopy();
  const preview = () => showToast('Preview');
  // `flatMap` joins the lines of all threads into one list, so their ids must differ across
  // threads as well, being the keys. Only these lines lie within `WithBriefing`; the samples after
  // them have no embeds from it. The question comes without a preview handler and the Arabic reply
  // with one. The retry is shown at rest, then busy with an error.
  return (
    <>
      <WithBriefing>
        {ASSISTANT_THREADS.flatMap((thread) => showcaseThread(copy, thread)).map((line) => (
          <AssistantBubble key={line.id} line={line} onPreview={preview} />
        ))}
      </WithBriefing>
      <AssistantBubble line={QUESTION} focused />
      <AssistantBubble line={ARABIC} focused onPreview={preview} />
      <AppChatBubble align="center" stamp="14:04" modelBadge={copy.assistant.modelAlt}>
        <KitText size="caption">A new day</KitText>
      </AppChatBubble>
      <AppChatBubble size="compact" footer={<KitText size="caption">A footer</KitText>}>
        <KitText>Compact</KitText>
      </AppChatBubble>
      <AssistantChatRetry onRetry={nothing} />
      <AssistantChatRetry
        onRetry={nothing}
        busy
        error="The assistant is busy right now. What came of its reply stays."
      />
    </>
  );
}

function WithBriefing({ children }: { children: ReactNode }) {
  // A line of another kind yields `false`, which React draws as nothing, so only the `welcome`
  // line carries the audio card.
  const renderEmbeds = ({ kind }: AssistantLine) =>
    kind === 'welcome' && <AssistantAudioCard onPlay={nothing} />;
  return <AssistantSlotsProvider slots={{ renderEmbeds }}>{children}</AssistantSlotsProvider>;
}

function Cards() {
  const copy = useAssistantCopy();
  const { assistant } = copy;
  // Worked out once from the copy and shared by the rows, which therefore speak the same language
  // as the rest.
  const words = assistantHistoryWords(copy);
  const principles = [
    { id: 'speak', num: '01', title: assistant.principleOne, body: assistant.principleOneBody },
  ];
  // The audio card has no `onPlay` here, unlike the one in `WithBriefing`, so both cases are on
  // show. The feedback handler compares exactly: “fail” gives `false` and lets the other outcome
  // be seen, while “Fail” or any other text gives `true`.
  return (
    <>
      <AssistantAudioCard title="Without a sound" duration="" />
      <AssistantPrincipleCard
        title={assistant.principlesTitle}
        items={principles}
        onSaveNote={(note) => showToast(note)}
        onExportReport={nothing}
      />
      {ROWS.map((row) => (
        <AssistantHistoryRowCard key={row.line.id} row={row} words={words} onOpen={nothing} />
      ))}
      <View style={styles.icons}>
        {GLYPHS.split(' ').map((name) => (
          <KitIcon key={name} name={name} size={28} />
        ))}
      </View>
      <View style={styles.form}>
        <KitFeedbackSection onSubmitFeedback={async ({ text }) => text !== 'fail'} />
      </View>
    </>
  );
}

/**
 * `form` has a fixed height, which gives the feedback section a bounded box in a column that
 * otherwise grows with its content.
 */
const styles = StyleSheet.create({
  column: { gap: space.md },
  icons: { flexDirection: 'row', flexWrap: 'wrap', gap: space.lg },
  form: { height: 360 },
});
