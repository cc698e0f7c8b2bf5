import { interpolate } from '@/kernel/i18n/translate';
import { AppButton } from '@/kernel/ui/buttons/app-button';

interface AppShowMoreProps {
  /** Its "{count}" becomes the number of rows left. */
  label: string;
  left: number;
  onPress: () => void;
  expanded?: boolean;
  foldLabel?: string;
  onFold?: () => void;
}

/** Under a list shown step by step: more while rows are left, then the way back to the first step. */
export function AppShowMore({
  label,
  left,
  onPress,
  expanded,
  foldLabel,
  onFold,
}: AppShowMoreProps) {
  if (left > 0) {
    const text = interpolate(label, { count: left });
    return <AppButton variant="ghost" feedback="light" label={text} onPress={onPress} />;
  }
  if (!expanded || !foldLabel || !onFold) return null;
  return <AppButton variant="ghost" feedback="light" label={foldLabel} onPress={onFold} />;
}
