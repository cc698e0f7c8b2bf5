/*
 * Turns a subject into everything needed to draw it without a picture: a label, an icon or
 * letters, and colours mixed from one tint. The rules are asked first, then the title is tried for
 * letters, and last comes a general look for an app or for other content. So a subject with no
 * fields at all still gets a result.
 */
import { activeLocale } from '@/kernel/i18n/active-locale';
import { UI_TEXTS } from '@/kernel/i18n/english/ui';
import { textsIn } from '@/kernel/i18n/texts';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import {
  type DataTypeKey,
  matchVisualSpec,
  subjectId,
  type VisualSpec,
  type VisualSubject,
} from './data-type-rules';
import { extractMonogram } from './monogram';

export interface DataTypeVisual {
  key: DataTypeKey;
  label: string;
  icon: AppIconName;
  /** Stands in place of the icon. */
  monogram?: string;
  tintColor: string;
  badgeBg: string;
  badgeBorder: string;
  containerBg: string;
  containerBorder: string;
  bgColor: string;
  borderColor: string;
}

/** What an app, a work or a piece of content looks like while it has no picture. */
export function resolveDataTypeVisual(subject: VisualSubject): DataTypeVisual {
  const { key, icon, monogram, tintColor } = chooseSpec(subject);
  const badgeBg = colorAlpha(tintColor, 0.16);
  const badgeBorder = colorAlpha(tintColor, 0.42);
  return {
    key,
    label: getDataTypeLabel(key, subject.locale),
    icon,
    monogram,
    tintColor,
    badgeBg,
    badgeBorder,
    containerBg: '#0B1120',
    containerBorder: colorAlpha(tintColor, 0.18),
    bgColor: badgeBg,
    borderColor: badgeBorder,
  };
}

/** A key without a label is its own. */
export function getDataTypeLabel(key: string, locale?: string | null): string {
  // `hasOwn` and not `in`, so that a key such as "constructor" comes back as it is and finds
  // nothing inherited.
  if (!Object.hasOwn(UI_TEXTS.english.dataTypes, key)) return key;
  return textsIn(locale ?? activeLocale(), UI_TEXTS).dataTypes[key as DataTypeKey];
}

function chooseSpec(subject: VisualSubject): VisualSpec {
  const { title, body, tag, domain, kind } = subject;
  // The spaces keep neighbouring fields apart: a title "de" and a tag "v" do not make "dev".
  const text = [title, subjectId(subject), body, tag, domain, kind]
    .map((part) => part?.toLowerCase() ?? '')
    .join(' ');
  const known = matchVisualSpec(subject, text);
  if (known) return known;
  const monogram = extractMonogram(title ?? '');
  // Letters go before the check for an app, so that check only decides for titles without usable
  // Latin words at their start.
  if (monogram) return { key: 'monogram_auto', icon: 'layout', tintColor: '#38bdf8', monogram };
  return looksLikeApp(subject, text)
    ? { key: 'microapp', icon: 'grid', tintColor: '#818cf8' }
    : { key: 'creative', icon: 'spark', tintColor: '#fbbf24' };
}

function looksLikeApp(subject: VisualSubject, text: string): boolean {
  // The word boundaries keep "happy" from counting as an app.
  return (
    Boolean(subject.appId) ||
    subject.channel?.toLowerCase() === 'apps' ||
    subjectId(subject).startsWith('app_') ||
    /应用|應用|microapp|\bapps?\b/.test(text)
  );
}
