import { Fragment } from 'react';
import { View } from 'react-native';
import { useAssistantCopy } from '@/kernel/assistant/kit/providers/copy';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { KitHScroll } from '@/kernel/assistant/kit/ui/h-scroll';
import { a11yTabList } from '@/kernel/ui/a11y/a11y-props';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { RailChip } from './rail-chip';

export interface AssistantRailItem {
  id: string;
  label: string;
  icon?: string;
  /** Items of different kinds are separated by a line. */
  kind?: 'thread' | 'tool';
}

interface AssistantSectionRailProps {
  items: readonly AssistantRailItem[];
  /** The id of the selected chip. */
  value: string;
  onChange: (id: string) => void;
  /** Spoken. */
  label?: string;
}

/** Threads and tools side by side, for what stands under the header. */
export function KitSectionRail({ items, value, onChange, label }: AssistantSectionRailProps) {
  const { assistant } = useAssistantCopy();
  const styles = stylesOf(useAssistantTheme());
  return (
    <KitHScroll compact gap={0} style={styles.rail} contentContainerStyle={styles.track}>
      <View {...a11yTabList(label ?? assistant.railLabel)} style={styles.row}>
        {items.map(({ id, icon, label: name, kind }, index) => (
          <Fragment key={id}>
            {isNewKind(items[index - 1]?.kind, kind) && <View aria-hidden style={styles.divider} />}
            <RailChip
              icon={icon}
              label={name}
              selected={id === value}
              onPress={() => {
                if (id !== value) onChange(id);
              }}
            />
          </Fragment>
        ))}
      </View>
    </KitHScroll>
  );
}

type Kind = AssistantRailItem['kind'];

function isNewKind(before: Kind, kind: Kind): boolean {
  return before !== undefined && kind !== undefined && before !== kind;
}

const stylesOf = assistantStyles(({ colors, space }) => ({
  // The row has padding below the chips, so that a finger may miss them a little. This keeps the padding from adding to
  // the distance to the views below.
  rail: { marginBottom: -space.sm },
  // A row wider than its column lets the whole screen slip.
  track: { paddingHorizontal: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  divider: {
    width: 1,
    height: 12,
    marginHorizontal: 2,
    borderRadius: 1,
    backgroundColor: colorAlpha(colors.text, 0.14),
  },
}));
