/*
 * Turns an icon name of the app into one SVG path. The imports bring in the bare shape data of
 * single icons, and a table maps the app's names to functions that return it. `lineGlyph` looks a
 * name up, calls the function it finds and hands the shapes to `glyphOutline`, which joins them
 * into one string. A name without an entry gets the compass, so a caller may pass any string.
 * Nothing is kept between calls: the path is built anew each time.
 */
import { __iconData as Ban } from 'lucide-react-native/icons/ban';
import { __iconData as Bell } from 'lucide-react-native/icons/bell';
import { __iconData as BookOpen } from 'lucide-react-native/icons/book-open';
import { __iconData as Bookmark } from 'lucide-react-native/icons/bookmark';
import { __iconData as Calendar } from 'lucide-react-native/icons/calendar';
import { __iconData as Camera } from 'lucide-react-native/icons/camera';
import { __iconData as Check } from 'lucide-react-native/icons/check';
import { __iconData as ChevronDown } from 'lucide-react-native/icons/chevron-down';
import { __iconData as ChevronLeft } from 'lucide-react-native/icons/chevron-left';
import { __iconData as ChevronRight } from 'lucide-react-native/icons/chevron-right';
import { __iconData as ChevronUp } from 'lucide-react-native/icons/chevron-up';
import { __iconData as Clock } from 'lucide-react-native/icons/clock';
import { __iconData as Code } from 'lucide-react-native/icons/code';
import { __iconData as Coins } from 'lucide-react-native/icons/coins';
import { __iconData as Compass } from 'lucide-react-native/icons/compass';
import { __iconData as Copy } from 'lucide-react-native/icons/copy';
import { __iconData as Download } from 'lucide-react-native/icons/download';
import { __iconData as Music } from 'lucide-react-native/icons/eighth-notes';
import { __iconData as Ellipsis } from 'lucide-react-native/icons/ellipsis';
import { __iconData as ExternalLink } from 'lucide-react-native/icons/external-link';
import { __iconData as Eye } from 'lucide-react-native/icons/eye';
import { __iconData as EyeOff } from 'lucide-react-native/icons/eye-off';
import { __iconData as FileText } from 'lucide-react-native/icons/file-text';
import { __iconData as Heart } from 'lucide-react-native/icons/heart';
import { __iconData as HeartPulse } from 'lucide-react-native/icons/heart-pulse';
import { __iconData as House } from 'lucide-react-native/icons/house';
import { __iconData as Picture } from 'lucide-react-native/icons/image';
import { __iconData as Layers } from 'lucide-react-native/icons/layers';
import { __iconData as LayoutGrid } from 'lucide-react-native/icons/layout-grid';
import { __iconData as Lightbulb } from 'lucide-react-native/icons/lightbulb';
import { __iconData as Lock } from 'lucide-react-native/icons/lock';
import { __iconData as MessageSquare } from 'lucide-react-native/icons/message-square';
import { __iconData as Mic } from 'lucide-react-native/icons/mic';
import { __iconData as Network } from 'lucide-react-native/icons/network';
import { __iconData as Newspaper } from 'lucide-react-native/icons/newspaper';
import { __iconData as Palette } from 'lucide-react-native/icons/palette';
import { __iconData as Paperclip } from 'lucide-react-native/icons/paperclip';
import { __iconData as Pause } from 'lucide-react-native/icons/pause';
import { __iconData as Play } from 'lucide-react-native/icons/play';
import { __iconData as Plus } from 'lucide-react-native/icons/plus';
import { __iconData as RefreshCw } from 'lucide-react-native/icons/refresh-cw';
import { __iconData as Rocket } from 'lucide-react-native/icons/rocket';
import { __iconData as RotateCcw } from 'lucide-react-native/icons/rotate-ccw';
import { __iconData as Search } from 'lucide-react-native/icons/search';
import { __iconData as Send } from 'lucide-react-native/icons/send';
import { __iconData as Share2 } from 'lucide-react-native/icons/share-2';
import { __iconData as Shield } from 'lucide-react-native/icons/shield';
import { __iconData as Shuffle } from 'lucide-react-native/icons/shuffle';
import { __iconData as SlidersHorizontal } from 'lucide-react-native/icons/sliders-horizontal';
import { __iconData as Sparkles } from 'lucide-react-native/icons/sparkles';
import { __iconData as Star } from 'lucide-react-native/icons/star';
import { __iconData as Store } from 'lucide-react-native/icons/store';
import { __iconData as ThumbsUp } from 'lucide-react-native/icons/thumbs-up';
import { __iconData as Trash2 } from 'lucide-react-native/icons/trash';
import { __iconData as TrendingUp } from 'lucide-react-native/icons/trending-up';
import { __iconData as UserRound } from 'lucide-react-native/icons/user-round';
import { __iconData as UsersRound } from 'lucide-react-native/icons/users-round';
import { __iconData as WandSparkles } from 'lucide-react-native/icons/wand-sparkles';
import { __iconData as Wrench } from 'lucide-react-native/icons/wrench';
import { __iconData as Cross } from 'lucide-react-native/icons/x';
import { __iconData as Zap } from 'lucide-react-native/icons/zap';
import { type Glyph, glyphOutline } from './glyph-outline';
import type { AppIconName } from './icon-names';

/**
 * Taken one by one: the whole set would weigh megabytes. Each is read when it is first drawn, since few of them stand on
 * the first screen. The robot is a drawing of our own. `__iconData` is the package's private name, which any release may
 * drop: that is why package.json names one version of it.
 */
const LINE_GLYPHS: Partial<Record<AppIconName, () => Glyph>> = {
  // A value is a function and not the data itself, so building the table reads none of the
  // imported bindings; one is read when `lineGlyph` calls its entry. The keys are the app's own
  // words and need not match the library's. Since the record is partial, a name left out still
  // compiles and draws the compass.
  home: () => House,
  // The same glyph that `lineGlyph` falls back to. The fallback names `Compass` directly and not
  // this entry, and icons.test.tsx expects both to draw alike, so the two have to change together.
  explore: () => Compass,
  search: () => Search,
  spark: () => Sparkles,
  plus: () => Plus,
  bell: () => Bell,
  // `grid` and `layout` share this glyph, as do `stack` and `layers`, `copy` and `clipboard`,
  // `spark` and `diamond`, `note` and `book`. To change one name of a pair, give it an import of
  // its own: a change to the shared import alters both.
  grid: () => LayoutGrid,
  bolt: () => Zap,
  play: () => Play,
  person: () => UserRound,
  star: () => Star,
  stack: () => Layers,
  layout: () => LayoutGrid,
  sliders: () => SlidersHorizontal,
  ellipsis: () => Ellipsis,
  mic: () => Mic,
  pause: () => Pause,
  camera: () => Camera,
  clip: () => Paperclip,
  copy: () => Copy,
  clipboard: () => Copy,
  plane: () => Send,
  shuffle: () => Shuffle,
  bulb: () => Lightbulb,
  bookmark: () => Bookmark,
  calendar: () => Calendar,
  wand: () => WandSparkles,
  // The local name is not the module's here: `Picture` comes from `image`, just as `Music` comes
  // from `eighth-notes` and `Cross` from `x`.
  photo: () => Picture,
  chat: () => MessageSquare,
  people: () => UsersRound,
  wrench: () => Wrench,
  note: () => BookOpen,
  doc: () => FileText,
  news: () => Newspaper,
  code: () => Code,
  palette: () => Palette,
  store: () => Store,
  chart: () => TrendingUp,
  clock: () => Clock,
  check: () => Check,
  refresh: () => RefreshCw,
  undo: () => RotateCcw,
  layers: () => Layers,
  coins: () => Coins,
  chevronUp: () => ChevronUp,
  chevronDown: () => ChevronDown,
  chevronLeft: () => ChevronLeft,
  chevronRight: () => ChevronRight,
  rocket: () => Rocket,
  close: () => Cross,
  eye: () => Eye,
  eyeSlash: () => EyeOff,
  download: () => Download,
  external: () => ExternalLink,
  share: () => Share2,
  trash: () => Trash2,
  thumbsUp: () => ThumbsUp,
  ban: () => Ban,
  shield: () => Shield,
  music: () => Music,
  heart: () => Heart,
  heartPulse: () => HeartPulse,
  network: () => Network,
  lock: () => Lock,
  book: () => BookOpen,
  diamond: () => Sparkles,
  send: () => Send,
};

/** The path that draws it, on a field of 24 by 24. */
export function lineGlyph(name: string): string {
  // Only the table's own keys count. A plain lookup of "constructor" would find the function that
  // every object inherits; calling it gives an object without `node`, and `glyphOutline` would
  // throw on it. The cast is sound only after this check, since `name` can be any string.
  const read = Object.hasOwn(LINE_GLYPHS, name) ? LINE_GLYPHS[name as AppIconName] : undefined;
  // For an unknown name `read` is undefined, the optional call gives undefined as well, and `??`
  // then picks the compass. The result is therefore a drawable path even for an empty name.
  return glyphOutline(read?.() ?? Compass);
}
