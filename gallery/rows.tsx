/*
 * Shows list rows in two sections, plain ones and ones with a picture, in several shapes: with and
 * without something on the right, with action buttons, with long German words and with Arabic
 * text. Rows that can be pressed share one handler, which raises a counter. The subtitle of the
 * first section shows that counter, so a press on a row of either section can be seen there. The
 * buttons inside the rows have a handler of their own that does nothing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { AppActionRow, type RowAction } from '@/kernel/ui/rows/app-action-row';
import { AppMediaRow } from '@/kernel/ui/rows/app-media-row';
import { AppRow } from '@/kernel/ui/rows/app-row';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { cover } from './covers';

/**
 * Fills the required press handler of the sample actions, so pressing one of those buttons leaves
 * the counter alone.
 */
const nothing = () => {};

/**
 * Built once, outside the component, so the row gets the same array on each render.
 */
const DRAFT_ACTIONS: RowAction[] = [
  { name: 'note', label: 'Edit', onPress: nothing },
  { name: 'close', label: 'Remove', onPress: nothing },
];
/**
 * Starts with the two draft actions and adds four, six in all, for the row whose buttons have to
 * scroll. A change to DRAFT_ACTIONS therefore shows up in both rows.
 */
const MANY_ACTIONS: RowAction[] = [
  ...DRAFT_ACTIONS,
  { name: 'share', label: 'Share', onPress: nothing, dot: true },
  { name: 'copy', label: 'Copy', onPress: nothing },
  { name: 'download', label: 'Save', onPress: nothing },
  { name: 'trash', label: 'Delete', onPress: nothing, color: '#E11D48' },
];

export function RowsGallery() {
  const [opened, setOpened] = useState(0);
  // Made anew on each render, so it adds to the count that render has shown: 0 becomes 1, then 2.
  // Rows without it, such as Storage, get no press handler at all.
  const open = () => setOpened(opened + 1);
  return (
    <View style={styles.column}>
      <AppSection flush title="Rows" subtitle={`Opened ${opened} times`}>
        <AppRow title="Storage" subtitle="128 MB on this phone" />
        <AppRow
          title="Language"
          subtitle="What the app speaks"
          right={<AppText tone="muted">English</AppText>}
          onPress={open}
        />
        <AppRow
          title="Benutzerkontenverwaltungseinstellungen"
          subtitle="Zugriffsberechtigungen und Benachrichtigungen für alle Geräte"
          right={<AppIcon name="chevronRight" size={16} />}
          onPress={open}
        />
        <AppRow title="إعدادات الخصوصية" subtitle="من يمكنه رؤية أعمالك" onPress={open} />
        <AppRow
          title="A draft to go on with"
          subtitle="Saved 5 minutes ago"
          actions={<AppActionRow actions={DRAFT_ACTIONS} />}
          onPress={open}
        />
        <AppRow
          title="With many buttons"
          subtitle="They scroll sideways"
          right={<AppActionRow compact actions={MANY_ACTIONS} />}
        />
      </AppSection>
      <AppSection flush title="Media rows">
        <AppMediaRow
          title="Northern lights"
          subtitle="Image · 2 hours ago"
          uri={cover('northern.png')}
          onPress={open}
        />
        <AppMediaRow
          title="Drawn"
          subtitle="From a vector"
          uri={cover('drawn.svg')}
          onPress={open}
        />
        <AppMediaRow
          title="Lost picture"
          subtitle="The address answers 404"
          uri={cover('missing.png')}
          onPress={open}
        />
        <AppMediaRow title="مساعدك" subtitle="اسألني عن أي شيء" onPress={open} />
        <AppMediaRow
          title="Zusammenarbeit an Projektdokumentationen"
          subtitle="Geschwindigkeitsbegrenzungsüberwachung und weitere lange Wörter"
          onPress={open}
        />
      </AppSection>
    </View>
  );
}

/**
 * Sets the distance between the two sections; the rows inside them are laid out by the section.
 */
const styles = StyleSheet.create({ column: { gap: space.xl } });
