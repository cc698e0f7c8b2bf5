/*
 * Draws the assistant's replies as a column of bubbles: a long Markdown text, a mixed Arabic and
 * English line, and a JSON list of blocks. Each text goes to a bubble as its line, and the slots
 * provider supplies the function that turns such a text into content. A switch at the top sets a
 * busy flag, which reaches the content through the context object. Choosing an option or asking
 * for a preview only shows a toast.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImSurfaceHost } from '@/kernel/assistant/im/im-surface-host';
import { AssistantSlotsProvider } from '@/kernel/assistant/kit/providers/slots';
import { AssistantBubble } from '@/kernel/assistant/kit/views/assistant-bubble';
import { AppSwitch } from '@/kernel/ui/controls/app-switch';
import { space } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { AssistantLook } from './assistant';

/**
 * The backticks are escaped because the text itself stands in a template literal; unescaped, the
 * first one would end it. The line breaks count as well, since headings, lists and the table
 * depend on where a line starts.
 */
const MARKDOWN = `# A weekend in Lisbon
Two days, **six places** to eat, and \`line 28\` of the tram.

## What to pack
- Shoes for steep streets
- A jacket

| Day | Where | What it costs |
|---|---|---|
| Saturday | Alfama and the castle, with a long lunch above the river | 40 € |
| Sunday | Belém | 25 € |

\`\`\`ts
const days = plan({ from: 'Saturday', nights: 2, walking: 'little' });
for (const day of days) {
  console.log(day);
}
\`\`\`
Have a good time!`;

/**
 * Each entry is a plain string, so the blocks have to be serialised before they can travel as a
 * message. They include contrasting pairs: progress with a number and without one, and mini apps
 * with and without an appId. The strings serve as React keys and must differ.
 */
const MESSAGES = [
  MARKDOWN,
  'هذا **مهم**: استخدم `npm test` قبل النشر.',
  JSON.stringify([
    {
      type: 'options',
      prompt: 'Where to?',
      items: ['Lisbon', 'Porto', 'A small place by the sea'],
    },
    { type: 'confirm', title: 'Book the table?', body: 'For two, on Saturday at eight.' },
    {
      type: 'card',
      title: 'Tip Splitter',
      summary: 'Who pays what.',
      action: { label: 'Open', appId: 'app_tips' },
    },
    { type: 'progress', title: 'Your song', status: 'Mixing', progress: 0.6 },
    { type: 'progress', title: 'Waiting', status: 'Two are before you' },
    {
      type: 'miniapp',
      title: 'Tick List',
      appId: 'app_checklist',
      ghostScript: { template: 'list.add', params: { item1: 'Buy milk' } },
    },
    {
      type: 'miniapp',
      title: 'An app with a name that is a good deal too long',
      appId: 'app_tips',
    },
    { type: 'miniapp', title: 'Nowhere to be found' },
  ]),
];

/** What the assistant answers with, block by block. */
export function MessagesGallery() {
  const [busy, setBusy] = useState(false);
  // Made anew on each render, so flipping the switch hands the blocks the current busy value.
  const ctx = { busy, onSelectOption: (text: string) => showToast(text) };
  // The function closes over ctx, so it has to be rebuilt along with it; a slots object kept
  // outside the component could not see the switch.
  const slots = {
    renderContent: ({ text }: { text: string }) => <ImSurfaceHost payload={text} ctx={ctx} />,
  };
  return (
    <AssistantLook>
      <AssistantSlotsProvider slots={slots}>
        <View style={styles.column}>
          <AppSwitch label="A reply is on its way" value={busy} onValueChange={setBusy} />
          {MESSAGES.map((text, at) => (
            <AssistantBubble
              key={text}
              line={{ id: `a-${at}`, role: 'assistant', kind: 'text', text, stamp: '14:02' }}
              onPreview={() => showToast('Preview')}
            />
          ))}
        </View>
      </AssistantSlotsProvider>
    </AssistantLook>
  );
}

const styles = StyleSheet.create({ column: { gap: space.md } });
