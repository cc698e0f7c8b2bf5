import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCopy } from '@/kernel/i18n/locale-hooks';
import { SearchTrigger } from '@/kernel/search/search-trigger';
import { useTabPath } from '@/kernel/shell/tabs/use-tab-path';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { BackButton } from './back-button';
import { KernelHeaderActions } from './header-actions';
import { KernelHeaderIdentity } from './header-identity';

interface AppHeaderProps {
  title?: string;
  /** Makes it the header of a screen that leads back; without it, it is the one above the tabs. */
  onBack?: () => void;
  right?: ReactNode;
}

/** Draws under the status bar: a screen below it needs no room of its own at the top. */
export function AppHeader({ title, onBack, right }: AppHeaderProps) {
  const { shell } = useCopy();
  const colors = useColors();
  const { top } = useSafeAreaInsets();
  const isBare = useTabPath() === '/wonder';
  const ground = !isBare && {
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.8),
    borderBottomColor: colors.border,
    borderBottomWidth: StyleSheet.hairlineWidth,
  };
  return (
    <View style={[{ paddingTop: top }, ground]}>
      <View style={styles.row}>
        {onBack ? (
          <>
            <SideCell>
              <BackButton onPress={onBack} />
            </SideCell>
            <AppText
              accessibilityRole="header"
              size="heading"
              numberOfLines={1}
              style={styles.title}
            >
              {title ?? shell.headerTitle}
            </AppText>
            <SideCell end>{right ?? <SearchTrigger />}</SideCell>
          </>
        ) : (
          <>
            <KernelHeaderIdentity />
            {right ?? <KernelHeaderActions />}
          </>
        )}
      </View>
    </View>
  );
}

/**
 * Both sides grow alike, which keeps a short title in the middle of the screen; a long one pushes them down to
 * what they hold.
 */
function SideCell({ end = false, children }: { end?: boolean; children: ReactNode }) {
  const [content, setContent] = useState(0);
  return (
    <View style={[styles.side, end && styles.end, { minWidth: Math.max(44, content) }]}>
      <View
        style={styles.content}
        onLayout={({ nativeEvent }) => setContent(Math.ceil(nativeEvent.layout.width))}
      >
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    minHeight: 44,
    paddingHorizontal: space.lg,
    paddingVertical: space.sm,
  },
  title: { flexShrink: 1, fontWeight: '600', textAlign: 'center', pointerEvents: 'none' },
  side: { flexGrow: 1, flexBasis: 0, alignItems: 'flex-start' },
  end: { alignItems: 'flex-end' },
  content: { flexShrink: 0 },
});
