import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/kernel/ui/buttons/press-area';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface KeptRowProps {
  /** What stands for it: a picture, or an icon in a frame. */
  picture: ReactNode;
  title: string;
  line: string;
  onOpen: () => void;
  /** The one thing that can be done with it here. */
  action?: ReactNode;
}

/** Something that the user keeps, whatever it is. */
export function KeptRow({ picture, title, line, onOpen, action }: KeptRowProps) {
  return (
    <PressArea
      label={title}
      onPress={onOpen}
      actions={action}
      style={[styles.card, cardLook(useColors(), useIsDark())]}
      areaStyle={styles.area}
    >
      {picture}
      <View style={styles.texts}>
        <AppText numberOfLines={2} style={styles.title}>
          {title}
        </AppText>
        {line ? (
          <AppText size="caption" tone="muted" numberOfLines={1}>
            {line}
          </AppText>
        ) : null}
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  card: { paddingEnd: space.md, borderRadius: radius.md },
  area: { gap: space.md, padding: space.md },
  // Beside the picture, in whichever direction each line runs.
  texts: { flex: 1, minWidth: 0, alignItems: 'flex-start', gap: 2 },
  title: { fontWeight: '700' },
});
