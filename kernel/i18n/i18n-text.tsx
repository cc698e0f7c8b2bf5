import type { ComponentProps } from 'react';
import { AppText } from '@/kernel/ui/text/app-text';
import { useLocale } from './locale-hooks';
import { type LocaleText, type TextParams, translate } from './translate';

interface I18nTextProps extends Omit<ComponentProps<typeof AppText>, 'children'> {
  dict?: LocaleText;
  /** A copy key, used when there is no `dict`. */
  path?: string;
  /** A copy key or a plain text, used when there is neither. */
  children?: string;
  params?: TextParams;
  fallback?: string;
}

export function I18nText({ dict, path, children, params, fallback, ...text }: I18nTextProps) {
  const locale = useLocale();
  return (
    <AppText {...text}>{translate(dict ?? path ?? children, params, locale, fallback)}</AppText>
  );
}
