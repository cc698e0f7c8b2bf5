/*
 * Draws a square, pressable avatar with a camera badge on its corner. The picture fills the tile
 * when there is an address, and otherwise a letter made from the name stands there. The same
 * letter also serves as the image's fallback, while a failure is passed on to the owner, who
 * decides which address comes next.
 */
import { StyleSheet, View } from 'react-native';
import { identityLetter } from '@/kernel/profile/identity-letter';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppImage } from '@/kernel/ui/images/app-image';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';

interface AvatarTileProps {
  /** Gives the letter where there is no picture. */
  name: string;
  /**
   * Null, like an empty address, gives the letter.
   */
  uri: string | null;
  size: number;
  /** What a press does. */
  label: string;
  onPress: () => void;
  /** The picture can't be shown. */
  onError: () => void;
}

/** One's own picture as a button: a small camera says that it can be changed. */
export function AvatarTile({ name, uri, size, label, onPress, onError }: AvatarTileProps) {
  const { accentSoft, surface } = useColors();
  // Corners and letter grow with the tile: a size of 64 gives a radius of 20 (20.48 rounded) and a
  // letter of 28.8.
  const radius = Math.round(size * 0.32);
  // Hidden from screen readers because the button has its own label, and exempt from font scaling
  // because the tile's size is fixed.
  const letter = (
    <AppText
      aria-hidden
      allowFontScaling={false}
      style={[styles.letter, { fontSize: size * 0.45 }]}
    >
      {identityLetter(name)}
    </AppText>
  );
  return (
    <Touchable label={label} onPress={onPress} style={{ width: size, height: size }}>
      <View style={[styles.picture, { borderRadius: radius, backgroundColor: accentSoft }]}>
        {uri ? (
          <AppImage
            fill
            uri={uri}
            fallback={letter}
            backgroundColor="transparent"
            onError={onError}
          />
        ) : (
          letter
        )}
      </View>
      <View style={[styles.badge, { backgroundColor: accentSoft, borderColor: surface }]}>
        <AppIcon name="camera" size={9} color="#FFFFFF" />
      </View>
    </Touchable>
  );
}

/**
 * The picture clips its content to the rounded corners. The badge is its sibling and not its
 * child, so it can hang 5 over the edge without being cut off. Its radius of 10, half its width,
 * makes it round.
 */
const styles = StyleSheet.create({
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  letter: { color: '#FFFFFF', fontWeight: '900', userSelect: 'none' },
  badge: {
    position: 'absolute',
    end: -5,
    bottom: -5,
    width: 20,
    height: 20,
    borderWidth: 2,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
