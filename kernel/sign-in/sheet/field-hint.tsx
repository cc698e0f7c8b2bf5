import { LiveRegion } from '@/kernel/ui/a11y/live-region';
import { AppText } from '@/kernel/ui/text/app-text';

interface FieldHintProps {
  text: string;
  /** What was typed keeps to the rule. */
  met?: boolean;
}

/** The rule of a field, under its input. It is read out when it is met. */
export function FieldHint({ text, met = false }: FieldHintProps) {
  return (
    <LiveRegion>
      <AppText size="caption" tone={met ? 'accent' : 'muted'}>
        {text}
      </AppText>
    </LiveRegion>
  );
}
