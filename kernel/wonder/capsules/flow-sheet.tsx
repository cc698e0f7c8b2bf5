/*
 * Leads through two picks in a bottom sheet to a composed plan that can be kept or launched.
 * CapsuleFlowSheet decides which capsule is on show, and CapsuleFlow holds the two picked ids. The
 * step, the mood, the shape and the spark are all worked out from those ids on each render, so
 * going back is a matter of setting an id to null.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { useRevealMotion } from '@/kernel/ui/motion/entry-motion';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { space } from '@/kernel/ui/theme/tokens';
import { SparkActions } from '@/kernel/wonder/sparks/card/spark-actions';
import { wonderRadius, wonderType } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import { sparkToneColor } from '@/kernel/wonder/sparks/spark-tone';
import type { SparkRoute, WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';
import { capsuleMoods, capsuleShapes, type WonderCapsule } from './capsules';
import { composeCapsuleSpark } from './compose-capsule';
import { SparkFlowSteps } from './flow-steps';
import { FooterLink } from './footer-link';
import { PickGroup } from './pick-group';

interface CapsuleFlowSheetProps {
  /** Null closes the sheet. */
  capsule: WonderCapsule | null;
  /**
   * What is kept belongs to the parent: the sheet asks here and reports a change through
   * onToggleKeep.
   */
  kept: (spark: WonderSpark) => boolean;
  onToggleKeep: (spark: WonderSpark) => void;
  onClose: () => void;
  onLaunch: (spark: WonderSpark, route: SparkRoute) => void;
}

/** From a situation to a plan: a mood, then a shape. */
export function CapsuleFlowSheet({
  capsule,
  onClose,
  onLaunch,
  ...satchel
}: CapsuleFlowSheetProps) {
  const { flowSub } = useTexts(WONDER_TEXTS).capsules;
  // What it showed last stays while it slides away.
  const [shown, setShown] = useState(capsule);
  // Setting state while rendering makes React render again at once with the new capsule. This
  // cannot loop, since the props stay the same in that second pass and the two are then equal. The
  // row hands over a new object whenever it renders, which costs one more pass each time.
  if (capsule && capsule !== shown) setShown(capsule);
  // Until a first capsule is chosen there is nothing to show. The hooks stand above this line so
  // that they run on every render.
  if (!shown) return null;
  // The flow is keyed by the capsule's id. Another capsule starts it afresh with no picks, while a
  // new object for the same capsule, as after a change of language, leaves the picks alone.
  return (
    <AppBottomSheet
      visible={capsule !== null}
      title={shown.label}
      subtitle={flowSub}
      onClose={onClose}
    >
      <CapsuleFlow
        {...satchel}
        key={shown.id}
        capsule={shown}
        onLaunch={(spark, route) => {
          // By the time the route runs, the parent has already been asked to close the sheet.
          onClose();
          onLaunch(spark, route);
        }}
      />
    </AppBottomSheet>
  );
}

type CapsuleFlowProps = Omit<CapsuleFlowSheetProps, 'capsule' | 'onClose'> & {
  capsule: WonderCapsule;
};

function CapsuleFlow({ capsule, kept, onToggleKeep, onLaunch }: CapsuleFlowProps) {
  const locale = useLocale();
  const texts = useTexts(WONDER_TEXTS).capsules;
  const { isDark } = useWonderSkin();
  const tone = sparkToneColor(capsule.tone, isDark);
  // Both picks are held as ids because the moods and shapes are built anew on each render. A
  // change of language then shows the same picks in the new words.
  const [moodId, setMoodId] = useState<string | null>(null);
  const [shapeId, setShapeId] = useState<string | null>(null);
  const moods = capsuleMoods(texts);
  const shapes = capsuleShapes(texts, capsule);
  const mood = moods.find(({ id }) => id === moodId);
  const shape = shapes.find(({ id }) => id === shapeId);
  // Undefined until both picks are there. The same picks give the same id again, so a plan that
  // was kept earlier is shown as kept.
  const spark = mood && shape && composeCapsuleSpark(texts, locale, capsule, mood, shape);
  // 0 while there is no mood, 1 once there is one, since Number(true) is 1, and 2 when the spark
  // is ready.
  const step = spark ? 2 : Number(mood !== undefined);
  const motion = useRevealMotion(step, 0, 10);

  // The three conditions exclude one another, so one stage shows at a time. Back undoes the latest
  // pick: with a shape it returns from step 2 to 1, without one from 1 to 0. At step 0 there is
  // nothing to undo, so the footer is left out.
  return (
    <View style={styles.flow}>
      <SparkFlowSteps
        items={[texts.stepMood, texts.stepShape, texts.stepReady]}
        activeIndex={step}
      />
      <SceneBand capsule={capsule} tone={tone} />
      <Animated.View style={motion}>
        {!mood && (
          <PickGroup title={texts.moodTitle} options={moods} tone={tone} onPick={setMoodId} />
        )}
        {mood && !spark && (
          <PickGroup title={texts.shapeTitle} options={shapes} tone={tone} onPick={setShapeId} />
        )}
        {spark && (
          <View style={styles.ready}>
            <Plan spark={spark} tone={tone} />
            <SparkActions
              spark={spark}
              kept={kept(spark)}
              primaryLabel={texts.launch}
              onRoute={(route) => onLaunch(spark, route)}
              onToggleKeep={() => onToggleKeep(spark)}
            />
          </View>
        )}
      </Animated.View>
      {mood && (
        <View style={styles.footer}>
          <FooterLink
            icon
            label={texts.back}
            onPress={() => (shape ? setShapeId(null) : setMoodId(null))}
          />
          {spark && (
            <FooterLink
              label={texts.restart}
              onPress={() => {
                // Both have to go. If the shape stayed, the next mood would lead straight to a
                // plan and the question of shape would be skipped.
                setMoodId(null);
                setShapeId(null);
              }}
            />
          )}
        </View>
      )}
    </View>
  );
}

/**
 * Stays in place through all the steps as a reminder of the situation. Its brief is the same text
 * that goes into the prompt.
 */
function SceneBand({ capsule, tone }: { capsule: WonderCapsule; tone: string }) {
  const { muted, isDark } = useWonderSkin();
  const look = { backgroundColor: colorAlpha(tone, 0.1), borderColor: colorAlpha(tone, 0.28) };
  return (
    <View style={[styles.band, look]}>
      <AppIcon name={capsule.icon} size={14} color={tagInk(tone, isDark)} />
      <AppText style={[styles.brief, { color: muted }]}>{capsule.brief}</AppText>
    </View>
  );
}

/**
 * Shows the very title and prompt that the spark carries, so the user reads what will be launched.
 * The small line on top is a fixed heading and not the spark's kicker, which holds the mood.
 */
function Plan({ spark, tone }: { spark: WonderSpark; tone: string }) {
  const { readyTitle } = useTexts(WONDER_TEXTS).capsules;
  const { inset, line, text, muted, isDark } = useWonderSkin();
  return (
    <View style={[styles.plan, { backgroundColor: inset, borderColor: line }]}>
      <AppText style={[styles.kicker, { color: tagInk(tone, isDark) }]}>{readyTitle}</AppText>
      <AppText style={[styles.title, { color: text }]}>{spark.title}</AppText>
      <AppText style={[styles.prompt, { color: muted }]}>{spark.prompt}</AppText>
    </View>
  );
}

/**
 * The brief takes the width left beside the icon, so a long one wraps there instead of running out
 * of the band.
 */
const styles = StyleSheet.create({
  flow: { gap: space.lg },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderWidth: 1,
    borderRadius: wonderRadius.chip,
  },
  brief: { flex: 1, fontSize: 12, lineHeight: 17 },
  ready: { gap: space.lg },
  plan: { gap: 6, padding: 14, borderWidth: 1, borderRadius: wonderRadius.chip },
  kicker: { fontSize: 12, fontWeight: '800' },
  title: { fontSize: wonderType.cardTitle, fontWeight: '800' },
  prompt: { fontSize: wonderType.body, lineHeight: 19 },
  footer: { flexDirection: 'row', justifyContent: 'space-between' },
});
