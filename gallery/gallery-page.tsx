/*
 * Chooses what to draw from the family in the query: the long list, a page that fills the screen,
 * a family inside the shared scroll view, or links to them all. The checks run in that order, and
 * an unknown name ends at the links. The head combines the title with switches for appearance,
 * accent and language, which write to the kernel contexts rather than to state held here. Those
 * pages that fill the screen get the title alone.
 */
import { Link, useLocalSearchParams } from 'expo-router';
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  KernelActionsContext,
  LocaleContext,
  ThemePrefsContext,
  useKernelSlice,
} from '@/kernel/signals/kernel-contexts';
import { ariaWebOnly } from '@/kernel/ui/a11y/aria-web-only';
import { AppSegmented } from '@/kernel/ui/controls/app-segmented';
import { AppScreen } from '@/kernel/ui/layout/app-screen';
import { AppScroll } from '@/kernel/ui/layout/app-scroll';
import { AppFilterRail } from '@/kernel/ui/search/app-filter-rail';
import { AppText } from '@/kernel/ui/text/app-text';
import { accentInk } from '@/kernel/ui/theme/ink';
import { THEME_COLOR_IDS } from '@/kernel/ui/theme/theme-accents';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { font, space } from '@/kernel/ui/theme/tokens';
import { AssistantGallery } from './assistant';
import { ButtonsGallery } from './buttons';
import { ControlsGallery } from './controls';
import { ConversationGallery } from './conversation';
import { EmptyGallery } from './empty';
import { FeedGallery } from './feed';
import { FieldsGallery } from './fields';
import { IconsGallery } from './icons';
import { ImagesGallery } from './images';
import { LayoutGallery } from './layout';
import { ListsGallery } from './lists';
import { MessagesGallery } from './messages';
import { ModalsGallery } from './modals';
import { MotionGallery } from './motion';
import { ProgressGallery } from './progress';
import { RowsGallery } from './rows';
import { SearchGallery } from './search';
import { SheetsGallery } from './sheets';
import { ShelvesGallery } from './shelves';
import { TextGallery } from './text';
import { ToastGallery } from './toast';
import { VoiceGallery } from './voice';
import { WorkbenchGallery } from './workbench';

/**
 * The key is at once the query value, the link's text and the page's title, and the order here is
 * the order of the links. Each component is drawn without props inside the page's scroll view, so
 * one that scrolls by itself or needs the head belongs in the other branches.
 */
const FAMILIES: Record<string, ComponentType> = {
  text: TextGallery,
  icons: IconsGallery,
  buttons: ButtonsGallery,
  controls: ControlsGallery,
  fields: FieldsGallery,
  search: SearchGallery,
  layout: LayoutGallery,
  images: ImagesGallery,
  rows: RowsGallery,
  shelves: ShelvesGallery,
  feed: FeedGallery,
  progress: ProgressGallery,
  empty: EmptyGallery,
  motion: MotionGallery,
  toast: ToastGallery,
  sheets: SheetsGallery,
  modals: ModalsGallery,
  assistant: AssistantGallery,
  messages: MessagesGallery,
  voice: VoiceGallery,
};

/**
 * Kept apart from the map above because its component takes the head as a prop and must not sit
 * inside the page's scroll view.
 */
const LISTS = 'lists';
/** These fill the page by themselves. */
const PAGES: Record<string, ComponentType<{ head: ReactNode }>> = {
  conversation: ConversationGallery,
  workbench: WorkbenchGallery,
};

const APPEARANCES = [
  { id: 'auto', label: 'Auto' },
  { id: 'dark', label: 'Dark' },
  { id: 'light', label: 'Light' },
] as const;
/**
 * The id serves as its own label, so a new theme colour turns up here without another entry.
 */
const ACCENTS = THEME_COLOR_IDS.map((id) => ({ id, label: id }));
const LANGUAGES = [
  { id: 'en', label: 'English' },
  { id: 'de', label: 'Deutsch' },
  { id: 'ar', label: 'العربية' },
] as const;

/** `/gallery` lists the families, `/gallery?family=buttons` shows one of them, all in the app's own providers. */
export function GalleryPage() {
  // The default covers only a missing parameter. An empty or unknown name matches no table and
  // falls through to the links.
  const { family = '' } = useLocalSearchParams<{ family?: string }>();
  // The name comes from the address, so only the table's own keys may count. A plain lookup of
  // "constructor" would find the function inherited from Object and try to draw it as a component.
  const Family = Object.hasOwn(FAMILIES, family) ? FAMILIES[family] : undefined;
  // A long list scrolls by itself, and the head with it.
  if (family === LISTS) {
    return (
      <AppScreen>
        <ListsGallery head={<Head title={family} />} />
      </AppScreen>
    );
  }
  // Looked up only after the list has been ruled out. A match returns before the shared scroll
  // view is built, since such a page lays out its own content below the head.
  const Page = Object.hasOwn(PAGES, family) ? PAGES[family] : undefined;
  if (Page) {
    return (
      <AppScreen>
        <Page head={<Title>{family}</Title>} />
      </AppScreen>
    );
  }
  return (
    <AppScreen>
      <AppScroll>
        <View style={styles.page}>
          <Head title={Family ? family : 'Components'} />
          {Family ? <Family /> : <FamilyLinks />}
        </View>
      </AppScroll>
    </AppScreen>
  );
}

/**
 * Used both above a family in the scroll view and as the head handed to the long list, so the
 * switches are the same in both places.
 */
function Head({ title }: { title: string }) {
  return (
    <View style={styles.head}>
      <Title>{title}</Title>
      <Looks />
    </View>
  );
}

function Title({ children }: { children: string }) {
  return (
    <View accessibilityRole="header" {...ariaWebOnly({ 'aria-level': 1 })}>
      <AppText size="title">{children}</AppText>
    </View>
  );
}

/**
 * Holds no state: the values are read from the contexts and each choice goes straight to a kernel
 * action, so the controls show a change only once the context has it.
 */
function Looks() {
  const { setAppearanceMode, setThemeColor, setLocale } = useKernelSlice(KernelActionsContext);
  const { appearanceMode, themeColor } = useKernelSlice(ThemePrefsContext);
  const { locale } = useKernelSlice(LocaleContext);
  // A locale outside the three offered becomes null instead of being passed on as an option that
  // doesn't exist: "de" stays "de", while "fr" gives null.
  const language = LANGUAGES.find(({ id }) => id === locale)?.id ?? null;
  return (
    <View style={styles.looks}>
      <AppSegmented
        label="Appearance"
        options={APPEARANCES}
        value={appearanceMode}
        onChange={setAppearanceMode}
      />
      <AppFilterRail label="Accent" options={ACCENTS} value={themeColor} onChange={setThemeColor} />
      <AppSegmented label="Language" options={LANGUAGES} value={language} onChange={setLocale} />
    </View>
  );
}

/**
 * Returns a bare array, so the links become direct children of the page's view and take their
 * spacing from its gap.
 */
function FamilyLinks() {
  const color = accentInk(useColors(), useIsDark());
  // Joins the three sources of pages, so a new entry in either table gets its link by itself. The
  // names must differ across all three, as they are the keys here and the earlier branch would win
  // in the page.
  return [...Object.keys(FAMILIES), LISTS, ...Object.keys(PAGES)].map((family) => (
    <Link
      key={family}
      href={{ pathname: '/gallery', params: { family } }}
      style={[styles.link, { color }]}
    >
      {family}
    </Link>
  ));
}

const styles = StyleSheet.create({
  page: { gap: space.lg, padding: space.lg },
  head: { gap: space.lg },
  looks: { gap: space.sm },
  link: { paddingVertical: space.md, fontSize: font.heading },
});
