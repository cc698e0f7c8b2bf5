/**
 * What both switch views take; the colours are keyed by the switch's state.
 */
export interface SwitchViewProps {
  value: boolean;
  onValueChange: (next: boolean) => void;
  disabled: boolean;
  decorative: boolean;
  label?: string;
  track: { false: string; true: string };
  thumb: { false: string; true: string };
}
