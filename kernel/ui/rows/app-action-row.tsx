import { StyleSheet, View } from 'react-native';
import { AppIconButton } from '@/kernel/ui/buttons/app-icon-button';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppHScroll } from '@/kernel/ui/layout/app-h-scroll';

export interface RowAction {
  name: AppIconName;
  /** Together with the name it tells the actions of a row apart. */
  label: string;
  onPress: () => void;
  color?: string;
  dot?: boolean;
  dotColor?: string;
}

interface AppActionRowProps {
  actions: readonly RowAction[];
  /** A long set scrolls sideways instead of taking the room of the texts. */
  compact?: boolean;
}

export function AppActionRow({ actions, compact = false }: AppActionRowProps) {
  const buttons = actions.map(({ label, ...action }) => (
    <AppIconButton key={`${action.name}:${label}`} {...action} accessibilityLabel={label} />
  ));
  if (!compact) return <View style={styles.row}>{buttons}</View>;
  return (
    <AppHScroll compact gap={GAP} style={styles.rail} contentContainerStyle={styles.track}>
      {buttons}
    </AppHScroll>
  );
}

const GAP = 6;
/** What a finger may miss by, and what a notice dot stands out by: a scroller cuts both off at its edge. */
const REACH = 5;

/** Three buttons, and so much of the fourth that one sees there are more. */
const RAIL_WIDTH = 144;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: GAP,
    marginStart: 'auto',
  },
  rail: { flexShrink: 1, maxWidth: RAIL_WIDTH, margin: -REACH },
  track: { paddingTop: REACH, paddingBottom: REACH, paddingHorizontal: REACH },
});
