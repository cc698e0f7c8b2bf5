import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppText } from '@/kernel/ui/text/app-text';
import { radius } from '@/kernel/ui/theme/tokens';

/** One of the many to choose from. */
export interface Option<Id extends string = string> {
  id: Id;
  label: string;
  icon?: AppIconName;
  /** A colour to show before the label. */
  swatch?: string;
  /** How many it stands for, in brackets behind the label. Read last: those who speak to the app need not say it. */
  count?: number;
  /** What a screen reader says, where the label alone tells too little. */
  reading?: string;
}

/** What all controls share in which one of many is chosen. */
export interface OneOfMany<Id extends string> {
  options: readonly Option<Id>[];
  /** The id of the chosen option; one that is none of them leaves all off. */
  value: Id | null;
  onChange: (id: Id) => void;
  /** What is chosen here, for a screen reader. */
  label?: string;
}

export interface OptionLook {
  tile: StyleProp<ViewStyle>;
  ink: string;
  words?: StyleProp<TextStyle>;
}

interface OptionTabsProps<Id extends string> extends OneOfMany<Id> {
  look: (selected: boolean, id: Id) => OptionLook;
  disabled?: boolean;
  pressedStyle?: StyleProp<ViewStyle>;
  /** Cuts a long label instead of wrapping it. */
  oneLine?: boolean;
  /** How far the labels follow the phone's text size, where their room is fixed. */
  mostGrowth?: number;
  /** Choosing the chosen one counts too; else it rests. */
  repeats?: boolean;
  onOptionLayout?: (id: Id, event: LayoutChangeEvent) => void;
}

/** The options alone; the control around them is their `a11yTabList` and gives them their look. */
export function OptionTabs<Id extends string>({
  options,
  value,
  onChange,
  look,
  disabled,
  pressedStyle,
  oneLine = false,
  mostGrowth,
  repeats = false,
  onOptionLayout,
}: OptionTabsProps<Id>) {
  return options.map(({ id, label, icon, swatch, count, reading = withCount(label, count) }) => {
    const selected = id === value;
    const rests = selected && !repeats;
    const { tile, ink, words } = look(selected, id);
    return (
      <Touchable
        key={id}
        role="tab"
        label={reading}
        selected={selected}
        disabled={disabled}
        feedback={rests ? 'none' : 'selection'}
        onPress={() => {
          if (!rests) onChange(id);
        }}
        repeats
        onLayout={onOptionLayout && ((event) => onOptionLayout(id, event))}
        style={[styles.tile, tile]}
        pressedStyle={pressedStyle}
      >
        {icon && <AppIcon name={icon} size={14} color={ink} />}
        {swatch && (
          <View style={[styles.swatch, { backgroundColor: swatch }, selected && styles.ringed]} />
        )}
        <AppText
          size="caption"
          numberOfLines={oneLine ? 1 : undefined}
          maxFontSizeMultiplier={mostGrowth}
          selectable={false}
          android_hyphenationFrequency="normal"
          style={[styles.words, { color: ink }, words]}
        >
          {label}
        </AppText>
        {count !== undefined && (
          <AppText size="caption" selectable={false} style={[styles.count, { color: ink }]}>
            {`(${count})`}
          </AppText>
        )}
      </Touchable>
    );
  });
}

function withCount(label: string, count?: number): string {
  return count === undefined ? label : `${label} ${count}`;
}

const styles = StyleSheet.create({
  count: { fontWeight: '500' },
  tile: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  swatch: { width: 12, height: 12, borderRadius: radius.pill },
  ringed: { borderWidth: 1.5, borderColor: '#fff' },
  words: {
    flexShrink: 1,
    maxWidth: '100%',
    textAlign: 'center',
    pointerEvents: 'none',
    userSelect: 'none',
  },
});
