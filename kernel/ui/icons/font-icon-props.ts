/**
 * What the `FontIcon` variants take; `name` may be any string.
 */
export interface FontIconProps {
  name: string;
  color: string;
  size: number;
}
