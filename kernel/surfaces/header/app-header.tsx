import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { ModuleGate } from '@/kernel/modules/module-gate';
import { AppText } from '@/kernel/ui/text/app-text';
import { BackButton } from './back-button';
import { HeaderFrame } from './header-frame';
import { SearchTrigger } from './search-trigger';

interface AppHeaderProps {
  title?: string;
  onBack: () => void;
  right?: ReactNode;
}

/** The header of a screen that leads back. The tabs share one of the shell's. */
export function AppHeader({ title, onBack, right }: AppHeaderProps) {
  const { shell } = useTexts();
  return (
    <HeaderFrame inColumn>
      <SideCell>
        <BackButton onPress={onBack} />
      </SideCell>
      <AppText
        accessibilityRole="header"
        size="heading"
        numberOfLines={1}
        maxFontSizeMultiplier={1.2}
        style={styles.title}
      >
        {title ?? shell.headerTitle}
      </AppText>
      <SideCell end>
        {right ?? (
          <ModuleGate id="shell.search">
            <SearchTrigger />
          </ModuleGate>
        )}
      </SideCell>
    </HeaderFrame>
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
  title: { flexShrink: 1, fontWeight: '600', textAlign: 'center', pointerEvents: 'none' },
  side: { flexGrow: 1, flexBasis: 0, alignItems: 'flex-start' },
  end: { alignItems: 'flex-end' },
  content: { flexShrink: 0 },
});
