import { StyleSheet, View } from 'react-native';
import { identityLetter } from '@/kernel/profile/identity-letter';
import { AppImage } from '@/kernel/ui/images/app-image';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';

interface HeaderAvatarProps {
  name: string;
  uri: string | null;
  dark: boolean;
}

export function HeaderAvatar({ name, uri, dark }: HeaderAvatarProps) {
  const { accent, accentSoft } = useColors();
  const letter = (
    <AppText aria-hidden allowFontScaling={false} style={styles.letter}>
      {identityLetter(name)}
    </AppText>
  );
  return (
    <View
      style={[
        styles.tile,
        {
          backgroundColor: dark ? colorAlpha(accentSoft, 0.28) : accentSoft,
          borderColor: colorAlpha(accent, dark ? 0.42 : 0.6),
        },
      ]}
    >
      {uri ? (
        <View style={styles.picture}>
          <AppImage fill uri={uri} fallback={letter} backgroundColor="transparent" />
        </View>
      ) : (
        letter
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: 44,
    height: 44,
    borderWidth: 1.5,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0px 2px 4px rgba(0, 0, 0, 0.12)',
  },
  picture: { ...StyleSheet.absoluteFill, borderRadius: 12, overflow: 'hidden' },
  letter: { color: '#FFFFFF', fontSize: 20, fontWeight: '900', userSelect: 'none' },
});
