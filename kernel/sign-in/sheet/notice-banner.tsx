/*
 * Shows one message of the sign-in form in a tinted box that is announced as an alert. The palette
 * comes from the caller, while dark or light is read from the theme bridge.
 */
import { StyleSheet, View } from 'react-native';
import type { AuthNotice } from '@/kernel/sign-in/form/auth-notice';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import type { ColorSet } from '@/kernel/ui/theme/color-sets';
import { accentInk, dangerInk } from '@/kernel/ui/theme/ink';
import { useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface NoticeBannerProps {
  notice: AuthNotice;
  palette: ColorSet;
}

export function NoticeBanner({ notice: { text, tone }, palette }: NoticeBannerProps) {
  const isDark = useIsDark();
  const isGuide = tone === 'guide';
  // Any tone but 'guide' takes the danger colour. Border and fill are the same tint at 32% and 8%,
  // too faint for text, so the letters get an ink of their own that also depends on dark mode.
  const tint = isGuide ? palette.accent : palette.danger;
  const ink = isGuide ? accentInk(palette, isDark) : dangerInk(palette, isDark);
  return (
    <View
      accessibilityRole="alert"
      accessibilityLiveRegion="assertive"
      style={[
        styles.box,
        { borderColor: colorAlpha(tint, 0.32), backgroundColor: colorAlpha(tint, 0.08) },
      ]}
    >
      <AppText size="caption" style={{ color: ink }}>
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    paddingHorizontal: space.md,
    paddingVertical: 5,
    borderWidth: 1,
    borderRadius: radius.sm,
  },
});
