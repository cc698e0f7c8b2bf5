/*
 * Draws one row of the task list as two press targets side by side: the tick at the start, and the
 * card with the words, which opens the to-do. The row keeps no state of its own. Both presses hand
 * the item to the caller, and the tick, the tone and the line through the title follow from
 * `done`.
 */
import { StyleSheet, View } from 'react-native';
import type { TodayTask } from '@/kernel/today/notebook/tasks/task-record';
import { titleToRead } from '@/kernel/today/notebook/title-to-read';
import { CardPress } from '@/kernel/ui/buttons/card-press';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { TickMark } from '@/kernel/ui/controls/tick-mark';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { TaskFacts } from './task-facts';

interface TodayTodoRowProps {
  item: TodayTask;
  onToggle: (item: TodayTask) => void;
  onOpen: (item: TodayTask) => void;
}

export function TodayTodoRow({ item, onToggle, onOpen }: TodayTodoRowProps) {
  const { body, done } = item;
  // One title serves the eye and the labels of both targets. The text below is compared with
  // `item.title` instead, the title as it is stored, so a to-do whose text merely repeats its
  // title does not show it twice.
  const title = titleToRead(item);
  // The two theme hooks are called inside the JSX. That keeps to the rules of hooks as long as no
  // return is put before this one.
  return (
    <View style={[styles.card, cardLook(useColors(), useIsDark())]}>
      <Touchable
        role="checkbox"
        label={title}
        selected={done}
        feedback="none"
        onPress={() => onToggle(item)}
        style={styles.tick}
      >
        <TickMark on={done} />
      </Touchable>
      <CardPress label={title} onPress={() => onOpen(item)} style={styles.texts}>
        <AppText
          numberOfLines={1}
          tone={done ? 'muted' : 'primary'}
          style={[styles.title, done && styles.done]}
        >
          {title}
        </AppText>
        <TaskFacts task={item} />
        {body !== item.title && (
          <AppText size="caption" tone="muted" numberOfLines={2}>
            {body}
          </AppText>
        )}
      </CardPress>
    </View>
  );
}

/**
 * `flex: 1` gives the words the rest of the row, and `minWidth: 0` lets them become narrower than
 * their content, so that a long title is cut and does not widen the row.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', borderRadius: radius.md },
  // The whole start of the row ticks the to-do: the box is small, and a tap beside it would open the to-do instead.
  tick: { paddingStart: space.md, paddingEnd: space.sm, paddingVertical: space.md },
  texts: {
    flex: 1,
    minWidth: 0,
    gap: space.xs,
    paddingVertical: space.md,
    paddingStart: space.xs,
    paddingEnd: space.md,
  },
  title: { fontWeight: '700' },
  done: { textDecorationLine: 'line-through' },
});
