/*
 * Draws the facts of a to-do as small coloured pieces in a row that wraps, from urgency and tag to
 * plan progress and helper. A piece is left out where the task has nothing for it. The pieces
 * share two small components, one that puts an icon before the text and one that draws the text,
 * so their size, weight and way of shrinking are the same throughout.
 */
import { StyleSheet, View } from 'react-native';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { resolveTodoStamp } from '@/kernel/today/draft-stamp';
import type { TodayTask } from '@/kernel/today/notebook/tasks/task-record';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppText } from '@/kernel/ui/text/app-text';
import { accentInk, dangerInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { useDayStamps } from '@/kernel/ui/time/use-day-stamps';

/** What there is to know of a to-do besides its words, in one line that wraps. */
export function TaskFacts({ task }: { task: TodayTask }) {
  const { row } = useTexts(TODAY_TEXTS).tasks;
  const colors = useColors();
  const isDark = useIsDark();
  const stampOf = useDayStamps(useLocale());
  const accent = accentInk(colors, isDark);
  const danger = dangerInk(colors, isDark);
  const { priority, tag, dueDate, createdAt, planSteps = [], agentAssigned, tovraneStatus } = task;
  // Counted from the steps themselves: three steps of which two are done read `2/3`.
  const stepsDone = planSteps.filter(({ done }) => done).length;
  // Keeps what stands before the first `·`, without the spaces around it: `Mo · errands` becomes
  // `Mo`. Without a helper it is undefined, and the piece is left out.
  const agent = agentAssigned?.split('·', 1)[0]?.trim();
  // High priority alone is marked; medium and low show nothing. The helper is said to be working
  // while the status is `dispatched`, and is merely named in other states.
  return (
    <View style={styles.facts}>
      {priority === 'high' && (
        <View style={styles.fact}>
          <View style={[styles.dot, { backgroundColor: danger }]} />
          <Words text={row.urgent} ink={danger} />
        </View>
      )}
      {tag !== '' && <Words text={tag} ink={colors.textMuted} />}
      {dueDate && <Fact icon="calendar" text={dueDate} ink={accent} />}
      <Fact icon="clock" text={stampOf(createdAt, resolveTodoStamp(task))} ink={colors.textMuted} />
      {planSteps.length > 0 && (
        <Fact icon="robot" text={`Tovrane (${stepsDone}/${planSteps.length})`} ink={accent} />
      )}
      {agent && (
        <Fact
          icon="person"
          text={tovraneStatus === 'dispatched' ? `${agent} · ${row.working}` : agent}
          ink={accent}
        />
      )}
    </View>
  );
}

function Fact({ icon, text, ink }: { icon: AppIconName; text: string; ink: string }) {
  // Takes the icon away together with the text, for instance when the stamp comes out empty; the
  // icon would otherwise stand alone.
  if (text === '') return null;
  return (
    <View style={styles.fact}>
      <AppIcon name={icon} size={11} color={ink} />
      <Words text={text} ink={ink} />
    </View>
  );
}

function Words({ text, ink }: { text: string; ink: string }) {
  return (
    <AppText size="caption" numberOfLines={1} style={[styles.words, { color: ink }]}>
      {text}
    </AppText>
  );
}

/**
 * A fact may be as wide as the row and no wider, and its words may shrink. Together with the limit
 * of one line this cuts a long tag or name instead of pushing it out of the card.
 */
const styles = StyleSheet.create({
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.md, rowGap: space.xs },
  fact: { flexDirection: 'row', alignItems: 'center', gap: space.xs, maxWidth: '100%' },
  dot: { width: 7, height: 7, borderRadius: radius.pill },
  words: { flexShrink: 1, fontWeight: '600' },
});
