import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getInitialVoiceTodos, type SampleTodo } from '@/kernel/builtin-apps/sample-data';
import { BUILTIN_PAGES_TEXTS } from '@/kernel/i18n/english/builtin-pages';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppScroll } from '@/kernel/ui/layout/app-scroll';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import type { OnSandboxEvent } from './sandbox-event';

/** To-dos, and a button that stands in for speaking one: nothing is recorded. */
export function VoiceMemoSandbox({ onEvent }: { onEvent: OnSandboxEvent }) {
  const texts = useTexts(BUILTIN_PAGES_TEXTS).sandboxes;
  const locale = useLocale();
  const [isRecording, setIsRecording] = useState(false);
  // The samples are made once, in the language of the first render.
  const [todos, setTodos] = useState(() => getInitialVoiceTodos(locale));

  // One handler for both presses. Setting the state doesn't change isRecording within this call,
  // so each line below still reads the value from before the press: true means that this press is
  // the one that stops.
  function record() {
    setIsRecording(!isRecording);
    onEvent(isRecording ? 'voice.stop' : 'voice.start');
    // A press that starts listening ends here; only a stop adds a to-do.
    if (!isRecording) return;
    const todo = { id: String(Date.now()), text: texts.voiceTranscribedText, done: false };
    // The newest goes first, unlike a list that grows at its end. With three samples the heading
    // then counts 4.
    setTodos([todo, ...todos]);
  }

  // Copies only the to-do with this id and leaves the others as they are. The copy matters:
  // changing done in place would alter an object that React already holds in state.
  function toggle(id: string) {
    setTodos(todos.map((todo) => (todo.id === id ? { ...todo, done: !todo.done } : todo)));
  }

  return (
    <AppScroll contentContainerStyle={styles.column}>
      <AppCard style={styles.recorder}>
        <RecordButton isRecording={isRecording} onPress={record} />
        <AppText tone="muted">{isRecording ? texts.listening : texts.tapToRecord}</AppText>
      </AppCard>
      <AppText size="heading" style={styles.bold}>
        {`${texts.todoListTitle} (${todos.length})`}
      </AppText>
      <View>
        {todos.map((todo) => (
          <TodoRow key={todo.id} {...todo} onPress={() => toggle(todo.id)} />
        ))}
      </View>
    </AppScroll>
  );
}

/**
 * The label changes with the state, so a screen reader hears the same words that stand below the
 * button.
 */
function RecordButton({ isRecording, onPress }: { isRecording: boolean; onPress: () => void }) {
  const texts = useTexts(BUILTIN_PAGES_TEXTS).sandboxes;
  const { accent } = useColors();
  // Red while listening, whatever the theme; otherwise a faint fill of the accent colour with a
  // full accent border.
  const look = isRecording
    ? styles.recording
    : { backgroundColor: colorAlpha(accent, 0.2), borderColor: accent };
  return (
    <Touchable
      label={isRecording ? texts.listening : texts.tapToRecord}
      selected={isRecording}
      feedback="success"
      onPress={onPress}
      style={[styles.record, look]}
    >
      <AppIcon name="spark" size={32} color={isRecording ? '#FFFFFF' : accent} />
    </Touchable>
  );
}

/**
 * The whole row is the switch, not just the small box, which makes the target at least 48 high.
 * The done state shows in three ways: the filled box with its tick, the line through the text and
 * the fading.
 */
function TodoRow({ text, done, onPress }: SampleTodo & { onPress: () => void }) {
  const { accent, accentSoft } = useColors();
  return (
    <Touchable role="switch" label={text} selected={done} onPress={onPress} style={styles.todo}>
      <View style={[styles.box, { borderColor: accent }, done && { backgroundColor: accentSoft }]}>
        {done && (
          <AppText size="caption" style={styles.tick}>
            ✓
          </AppText>
        )}
      </View>
      <AppText selectable={false} style={[styles.text, done && styles.done]}>
        {text}
      </AppText>
    </Touchable>
  );
}

/**
 * The pill radius on equal sides makes the record button a circle. The box for the tick is drawn
 * by hand from a border and a small radius.
 */
const styles = StyleSheet.create({
  column: { gap: space.lg, padding: space.lg },
  recorder: { alignItems: 'center', gap: space.md, paddingVertical: space.xl },
  record: {
    width: 68,
    height: 68,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  recording: { backgroundColor: '#EF4444', borderColor: '#DC2626' },
  todo: { flexDirection: 'row', alignItems: 'center', gap: space.md, minHeight: 48 },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 5,
  },
  tick: { color: '#fff', lineHeight: 16 },
  text: { flex: 1 },
  done: { textDecorationLine: 'line-through', opacity: 0.5 },
  bold: { fontWeight: '700' },
});
