/** For views of a host that has dictionaries of its own. @public */

import type { ComponentProps, ReactNode } from 'react';
import { AppText } from '@/kernel/ui/text/app-text';
import { useLocale } from './locale-hooks';
import { type LocaleText, type TextParams, translate } from './translate';

type TextProps = Pick<
  ComponentProps<typeof AppText>,
  'tone' | 'size' | 'numberOfLines' | 'ellipsizeMode' | 'style' | 'selectable'
>;

interface I18nTextProps extends TextProps {
  dict?: LocaleText;
  /** A copy key, used when there is no `dict`. */
  k?: string;
  /** Shown as it is when there is neither. */
  children?: ReactNode;
  params?: TextParams;
  fallback?: string;
}

/** Like the `I18nText` of the entry points, for content that may be ready already: its children aren't translated. */
export function I18nText({ dict, k, children, params, fallback, ...text }: I18nTextProps) {
  const locale = useLocale();
  const source = dict ?? (k || null);
  return (
    <AppText {...text}>
      {source ? translate(source, params, locale, fallback) : (children ?? fallback ?? '')}
    </AppText>
  );
}
