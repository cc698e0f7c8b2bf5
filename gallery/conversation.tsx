/*
 * Puts the thread list under load and lets a reply grow in it. `ask` adds a question and sets the
 * phase to waiting; the effect then starts a timer whose ticks switch to streaming and send the
 * lines through `grown`. It ends when the last line is long enough or Stop sets the phase to idle.
 * Changes make a new array but keep the untouched lines as the same objects.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImSurfaceHost } from '@/kernel/assistant/im/im-surface-host';
import { AssistantSlotsProvider } from '@/kernel/assistant/kit/providers/slots';
import { AssistantThreadList } from '@/kernel/assistant/thread/thread-list';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { space } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { AssistantLook } from './assistant';

const COUNT = 3000;
const WORDS = 'The quick brown fox jumps over the lazy dog, and then has a rest. ';

const OLD: readonly AssistantLine[] = Array.from({ length: COUNT }, (_, at) => ({
  id: `line-${at}`,
  role: at % 2 === 0 ? 'user' : 'assistant',
  kind: 'text',
  text: `Line ${at}. ${WORDS.repeat(1 + ((at * 7) % 9))}`,
  stamp: '14:02',
  ...(at % 10 === 1 && { points: 1 }),
  ...(at === COUNT - 3 && { ending: 'cut' }),
}));

/**
 * Made once, outside the component; made inside, it would be a new object with each tick of the
 * reply.
 */
const slots = { renderContent: ({ text }: AssistantLine) => <ImSurfaceHost payload={text} /> };

/** A conversation of some thousand lines, and a reply of 32,000 characters that grows at its end. */
export function ConversationGallery({ head }: { head: ReactNode }) {
  const [lines, setLines] = useState(OLD);
  const [phase, setPhase] = useState<'idle' | 'waiting' | 'streaming'>('idle');
  const [focus, setFocus] = useState({ id: '', nonce: 0 });

  const isDone = (lines.at(-1)?.text.length ?? 0) > LONGEST_REPLY;
  // React allows a component to set its own state while rendering and renders again at once. The
  // check on the phase keeps this from looping.
  if (isDone && phase !== 'idle') setPhase('idle');

  useEffect(() => {
    // The first tick turns waiting into streaming, which clears this timer and starts another;
    // later ticks set the same phase and leave it running. `grown` is passed as a function, so
    // each tick works on the newest lines.
    if (phase === 'idle') return;
    const timer = setInterval(() => {
      setPhase('streaming');
      setLines(grown);
    }, 30);
    return () => clearInterval(timer);
  }, [phase]);

  function ask() {
    setFocus({ id: '', nonce: 0 });
    const question = { role: 'user', kind: 'text', text: 'And then?', stamp: 'Now' } as const;
    // Lines are only ever added, so the length makes a fresh id: the first question is `u-3000`
    // and its reply `a-3001`.
    setLines((now) => [...now, { ...question, id: `u-${now.length}` }]);
    setPhase('waiting');
  }

  return (
    <AssistantLook>
      <AssistantSlotsProvider slots={slots}>
        {head}
        <View style={styles.fill}>
          <AssistantThreadList
            lines={lines}
            phase={phase}
            pending={phase === 'waiting'}
            focusLineId={focus.id}
            focusNonce={focus.nonce}
            onPreviewLine={({ id }) => showToast(id)}
            onOpenComputeLedger={() => showToast('Usage')}
          />
        </View>
        <View style={styles.buttons}>
          <AppButton label="Ask" disabled={phase !== 'idle'} onPress={ask} />
          <AppButton label="Stop" variant="ghost" onPress={() => setPhase('idle')} />
          <AppButton
            label="Line 1200"
            variant="ghost"
            onPress={() => setFocus(({ nonce }) => ({ id: 'line-1200', nonce: nonce + 1 }))}
          />
        </View>
      </AssistantSlotsProvider>
    </AssistantLook>
  );
}

const LONGEST_REPLY = 32_000;

function grown(lines: readonly AssistantLine[]): readonly AssistantLine[] {
  const last = lines.at(-1);
  // The old lines end with one of the assistant's, so `ask` must add its question before the timer
  // runs, or that old line would grow instead of a new reply.
  if (last?.role !== 'assistant') {
    const reply = { role: 'assistant', kind: 'text', text: 'Well: ', stamp: 'Now' } as const;
    return [...lines, { ...reply, id: `a-${lines.length}` }];
  }
  // A paragraph ends when the length so far divides by 5. From “Well: ” it goes 6, 72, 138, 204,
  // 270, and the fifth addition brings the first break.
  const text = `${last.text}${WORDS}${last.text.length % 5 === 0 ? '\n\n' : ''}`;
  return [...lines.slice(0, -1), { ...last, text }];
}

/**
 * `fill` takes the height that is left beside the head and the buttons, so the list scrolls within
 * it.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, paddingHorizontal: space.md },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: space.sm, padding: space.sm },
});
