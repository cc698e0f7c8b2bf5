/*
 * Draws feed cards in many combinations of kind, tag, status, cover and actions, including German
 * and Arabic texts and a card with a title alone as its words. Two numbers held in state drive
 * what moves: the progress of the running card and the count of extra cards at the end. The two
 * ghost buttons change them, and each press draws the section again. Pressing a card or one of its
 * icons does nothing.
 */
import { useState } from 'react';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppIconButton } from '@/kernel/ui/buttons/app-icon-button';
import { AppFeedCard } from '@/kernel/ui/feed/app-feed-card';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { cover } from './covers';

const nothing = () => {};
/**
 * Months count from zero here, so this is 5 January 2026, 09:30 UTC. One fixed instant gives the
 * dated cards the same input on each render.
 */
const MADE_AT = Date.UTC(2026, 0, 5, 9, 30);
/**
 * Only plain data is made up front, once when the module loads; the card elements are created
 * later for the part that is shown. The index counts from zero and the title from one, so the
 * first entry is "Card 1" with the cover many-0.png.
 */
const MANY = Array.from({ length: 2000 }, (_, index) => ({
  index,
  title: `Card ${index + 1}`,
  cover: cover(`many-${index}.png`),
}));

export function FeedGallery() {
  // The "Further" button adds 0.1 and keeps the remainder of 1, so the value stays below 1 and
  // wraps round: 0.42 climbs to 0.92, and the next press gives about 0.02.
  const [progress, setProgress] = useState(0.42);
  // None of the extra cards are drawn at first. Each press adds 200, and slice stops at the end of
  // the array, so ten presses show all 2000 and further ones add nothing. Cards are only ever
  // appended, which keeps the index a stable key.
  const [length, setLength] = useState(0);
  return (
    <AppSection flush title="Feed cards">
      <AppFeedCard
        title="A song for the rain"
        body="Being written and sung"
        tag="Music"
        status="running"
        progress={progress}
        createdAt={MADE_AT}
        onPress={nothing}
      />
      <AppFeedCard title="Next in line" body="Starts soon" status="queued" onPress={nothing} />
      <AppFeedCard
        title="Tiny chess"
        body="A game for two on one phone"
        kind="coding"
        tag="App"
        cover={cover('chess.png')}
        createdAt={MADE_AT}
        onPress={nothing}
      />
      <AppFeedCard
        title="No cover yet"
        body="An app without a picture"
        kind="app"
        onPress={nothing}
      />
      <AppFeedCard
        title="Lofi harbour"
        body="2:48, soft drums and gulls"
        tag="Music"
        tagColor="#B099FF"
        play
        cover={cover('lofi.png')}
        createdAt={MADE_AT}
        actions={<AppIconButton name="share" accessibilityLabel="Share" onPress={nothing} />}
        onPress={nothing}
      />
      <AppFeedCard title="A disc" body="Audio alone" kind="music" play onPress={nothing} />
      <AppFeedCard
        title="Waves"
        body="A short video of the sea"
        kind="video"
        tag="Video"
        tagColor="#FF75C3"
        cover={cover('waves.svg')}
        index={2}
        onPress={nothing}
      />
      <AppFeedCard title="Unfilmed" body="Without a cover" kind="video" onPress={nothing} />
      <AppFeedCard
        title="Was Städte im Sommer kühl hält: Verschattungsmaßnahmen und Dachbegrünungsförderung"
        body="Ein Überblick über Maßnahmen, die Gemeinden schon heute umsetzen, mit Zahlen und Beispielen aus zwölf Ländern"
        kind="analysis"
        tag="Hintergrundberichte"
        tagColor="#FBBF24"
        createdAt={MADE_AT}
        actions={
          <>
            <AppIconButton name="share" accessibilityLabel="Share" onPress={nothing} />
            <AppIconButton name="trash" accessibilityLabel="Delete" onPress={nothing} />
          </>
        }
        onPress={nothing}
      />
      <AppFeedCard
        title="رسالة إلى البحر"
        body="نص قصير عن ليلة هادئة على الشاطئ"
        tag="كتابة"
        kind="text"
        createdAt={MADE_AT}
        onPress={nothing}
      />
      <AppFeedCard title="Lost picture" cover={cover('missing.png')} tag="Idea" onPress={nothing} />
      <AppFeedCard title="Only words" body="A plain thought needs no picture" onPress={nothing} />
      <AppButton
        variant="ghost"
        label="Further"
        onPress={() => setProgress((progress + 0.1) % 1)}
      />
      <AppButton variant="ghost" label="200 more cards" onPress={() => setLength(length + 200)} />
      {MANY.slice(0, length).map((card) => (
        <AppFeedCard
          key={card.index}
          {...card}
          body="One of many"
          tag="Image"
          createdAt={MADE_AT}
          onPress={nothing}
        />
      ))}
    </AppSection>
  );
}
