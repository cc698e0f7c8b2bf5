/*
 * Shows a rail of posters and a grid of tiles, both fed from fixed samples that mix missing
 * covers, long words and Arabic titles. The samples are completed once, when the module loads, by
 * giving each the same empty press handler. The tiles never change; the posters can be switched
 * between the short list and a list of sixty made from it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { AppPosterRail, type PosterItem } from '@/kernel/ui/shelves/app-poster-rail';
import { AppTileGrid, type TileItem } from '@/kernel/ui/shelves/app-tile-grid';
import { space } from '@/kernel/ui/theme/tokens';
import { cover } from './covers';

const nothing = () => {};

/**
 * Posters 1 and 5 have no cover at all, while poster 4 names one called missing.png, so the two
 * cases stand side by side. The handler is added by the map at the end, which is why no entry
 * carries one.
 */
const POSTERS: PosterItem[] = [
  { id: '1', title: 'Night drive', meta: '@mira · 12K', tag: 'Music', hot: 'HOT' },
  { id: '2', title: 'Paper moon', meta: '@leo · 8K', tag: 'Poster', cover: cover('moon.png') },
  { id: '3', title: 'Tiny chess', meta: 'A game for two', tag: 'mine', cover: cover('chess.svg') },
  { id: '4', title: 'Weekly report', meta: '@ana · 3K', cover: cover('missing.png'), hot: 'NEW' },
  {
    id: '5',
    title: 'Geschwindigkeitsrausch',
    meta: '@benutzerkonto · 21K',
    tag: 'Kurzvideo video',
  },
  { id: '6', title: 'رحلة إلى القمر', meta: '@ليلى · 9K', tag: 'video', cover: cover('trip.png') },
  { id: '7', title: 'Lofi harbour', meta: '@kai · 5K', tag: 'Single EP', cover: cover('lofi.png') },
].map((poster) => ({ ...poster, onPress: nothing }));

/**
 * The entries are typed before the map runs, so an icon such as 'music' is taken for any string.
 * The cast turns the result back into TileItem, which also means the compiler checks these entries
 * less strictly.
 */
const TILES: TileItem[] = [
  { id: 'a', title: 'Quick Notes', body: 'Write it down before it is gone', hint: 'App' },
  { id: 'b', title: 'Focus timer', body: '25 minutes of quiet', hint: 'Focus' },
  { id: 'c', title: 'Sound lab', body: 'Turn a mood into music', hint: '12 new', icon: 'music' },
  {
    id: 'd',
    title: 'Covers',
    body: 'With its own icon',
    hint: 'Design',
    iconUrl: cover('icon.png'),
  },
  { id: 'e', title: 'Lost icon', body: 'Falls back', hint: 'Tool', iconUrl: cover('missing.png') },
  {
    id: 'f',
    title: 'Rechnungsstellungsassistent',
    body: 'Rechnungen, Angebote und Zahlungserinnerungen an einem Ort verwalten',
    hint: 'Unternehmensverwaltung',
  },
  { id: 'g', title: 'دفتر العائلة', body: 'كل ما يخص العائلة في مكان واحد', hint: 'العائلة' },
].map((tile) => ({ ...tile, onPress: nothing }) as TileItem);

export function ShelvesGallery() {
  const [many, setMany] = useState(false);
  // Repeats the seven posters until there are sixty: place 7 shows poster 1 again, and place 59
  // shows the fourth, as 59 % 7 is 3. The id is written after the spread so that it replaces the
  // copied one; otherwise every seventh poster would share an id. The remainder keeps the index
  // inside the list, which the cast tells the compiler.
  const posters = many
    ? Array.from({ length: 60 }, (_, at) => ({
        ...(POSTERS[at % POSTERS.length] as PosterItem),
        id: String(at),
      }))
    : POSTERS;
  return (
    <View style={styles.column}>
      <AppSection flush title="Posters" subtitle="One swipe, one poster">
        <AppPosterRail items={posters} />
        <AppButton
          variant="ghost"
          label={many ? 'A few' : 'Sixty posters'}
          onPress={() => setMany(!many)}
        />
      </AppSection>
      <AppSection flush title="Tiles">
        <AppTileGrid items={TILES} />
      </AppSection>
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: space.xl } });
