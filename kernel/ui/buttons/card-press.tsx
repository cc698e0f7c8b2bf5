import { Touchable, type TouchableProps } from './touchable';

type CardPressProps = Omit<TouchableProps, 'feedback' | 'hitSlop' | 'role' | 'worded'>;

/** What opens a row, a poster or a card. It plays no haptic: the owner of the card does. */
export function CardPress(card: CardPressProps) {
  return <Touchable {...card} worded feedback="none" hitSlop={0} />;
}
