/*
 * Picks the other routes that an idea offers, and opens the screen for the route that is chosen.
 */
import { SPARKS_TEXTS } from '@/kernel/i18n/english/sparks';
import { textsNow } from '@/kernel/i18n/texts';
import { openCreateStudio } from '@/kernel/surfaces/links/create-links';
import { openDiscoverChannel, openDiscoverList } from '@/kernel/surfaces/links/explore-links';
import { openAppMarket } from '@/kernel/surfaces/links/market-links';
import { recordWonderStep } from '@/kernel/wonder/sparks/trail/trail';
import {
  SPARK_ROUTES,
  type SparkRoute,
  type WonderSpark,
} from '@/kernel/wonder/sparks/wonder-spark';

/** Two other ways that one may go from here. */
export function sparkAlternateRoutes({ route }: WonderSpark): SparkRoute[] {
  // Keeps the order of SPARK_ROUTES, so the choice is the same each time for a given route.
  return SPARK_ROUTES.filter((other) => other !== route).slice(0, 2);
}

/** Takes the spark where it leads, or along another way. */
export function runSparkRoute(spark: WonderSpark, route: SparkRoute = spark.route): void {
  // Not awaited, so the screen opens without waiting for the record.
  void recordWonderStep('spark', spark.title);
  if (route === 'discover') openDiscoverList();
  else if (route === 'insights') openDiscoverChannel('insights');
  else if (route === 'market') openAppMarket();
  else openCreateStudio(spark.category, spark.prompt, noteOf(spark));
}

/**
 * Only the create route passes this on. The texts are read at the press, since a hook can't run
 * here.
 */
function noteOf({ lane }: WonderSpark): string {
  const { capsuleToastLaunched, toastSeeded } = textsNow(SPARKS_TEXTS).pools;
  return lane === 'capsule' ? capsuleToastLaunched : toastSeeded;
}
