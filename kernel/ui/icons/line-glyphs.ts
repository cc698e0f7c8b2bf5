import Ban from 'lucide-react-native/icons/ban';
import Bell from 'lucide-react-native/icons/bell';
import BookOpen from 'lucide-react-native/icons/book-open';
import Bookmark from 'lucide-react-native/icons/bookmark';
import Calendar from 'lucide-react-native/icons/calendar';
import Camera from 'lucide-react-native/icons/camera';
import Check from 'lucide-react-native/icons/check';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import Clock from 'lucide-react-native/icons/clock';
import Code from 'lucide-react-native/icons/code';
import Coins from 'lucide-react-native/icons/coins';
import Compass from 'lucide-react-native/icons/compass';
import Copy from 'lucide-react-native/icons/copy';
import Download from 'lucide-react-native/icons/download';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import ExternalLink from 'lucide-react-native/icons/external-link';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import FileText from 'lucide-react-native/icons/file-text';
import Heart from 'lucide-react-native/icons/heart';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import House from 'lucide-react-native/icons/house';
import Picture from 'lucide-react-native/icons/image';
import Layers from 'lucide-react-native/icons/layers';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import Lock from 'lucide-react-native/icons/lock';
import MessageSquare from 'lucide-react-native/icons/message-square';
import Mic from 'lucide-react-native/icons/mic';
import Music from 'lucide-react-native/icons/music';
import Network from 'lucide-react-native/icons/network';
import Newspaper from 'lucide-react-native/icons/newspaper';
import Palette from 'lucide-react-native/icons/palette';
import Paperclip from 'lucide-react-native/icons/paperclip';
import Pause from 'lucide-react-native/icons/pause';
import Play from 'lucide-react-native/icons/play';
import Plus from 'lucide-react-native/icons/plus';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import Rocket from 'lucide-react-native/icons/rocket';
import RotateCcw from 'lucide-react-native/icons/rotate-ccw';
import Search from 'lucide-react-native/icons/search';
import Send from 'lucide-react-native/icons/send';
import Share2 from 'lucide-react-native/icons/share-2';
import Shield from 'lucide-react-native/icons/shield';
import Shuffle from 'lucide-react-native/icons/shuffle';
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import Sparkles from 'lucide-react-native/icons/sparkles';
import Star from 'lucide-react-native/icons/star';
import Store from 'lucide-react-native/icons/store';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import Trash2 from 'lucide-react-native/icons/trash-2';
import TrendingUp from 'lucide-react-native/icons/trending-up';
import UserRound from 'lucide-react-native/icons/user-round';
import UsersRound from 'lucide-react-native/icons/users-round';
import WandSparkles from 'lucide-react-native/icons/wand-sparkles';
import Wrench from 'lucide-react-native/icons/wrench';
import Cross from 'lucide-react-native/icons/x';
import Zap from 'lucide-react-native/icons/zap';
import type { ComponentType } from 'react';
import type { AppIconName } from './icon-names';

export interface GlyphProps {
  color: string;
  size: number;
  strokeWidth: number;
  fill: string;
  fillOpacity?: number;
}

type Glyph = ComponentType<GlyphProps>;

/** Taken one by one: the whole set would weigh megabytes. The robot is a drawing of our own. */
const LINE_GLYPHS: Partial<Record<AppIconName, Glyph>> = {
  home: House,
  explore: Compass,
  search: Search,
  spark: Sparkles,
  plus: Plus,
  bell: Bell,
  grid: LayoutGrid,
  bolt: Zap,
  play: Play,
  person: UserRound,
  star: Star,
  stack: Layers,
  layout: LayoutGrid,
  sliders: SlidersHorizontal,
  ellipsis: Ellipsis,
  mic: Mic,
  pause: Pause,
  camera: Camera,
  clip: Paperclip,
  copy: Copy,
  clipboard: Copy,
  plane: Send,
  shuffle: Shuffle,
  bulb: Lightbulb,
  bookmark: Bookmark,
  calendar: Calendar,
  wand: WandSparkles,
  photo: Picture,
  chat: MessageSquare,
  people: UsersRound,
  wrench: Wrench,
  note: BookOpen,
  doc: FileText,
  news: Newspaper,
  code: Code,
  palette: Palette,
  store: Store,
  chart: TrendingUp,
  clock: Clock,
  check: Check,
  refresh: RefreshCw,
  undo: RotateCcw,
  layers: Layers,
  coins: Coins,
  chevronUp: ChevronUp,
  chevronDown: ChevronDown,
  chevronLeft: ChevronLeft,
  chevronRight: ChevronRight,
  rocket: Rocket,
  close: Cross,
  eye: Eye,
  eyeSlash: EyeOff,
  download: Download,
  external: ExternalLink,
  share: Share2,
  trash: Trash2,
  thumbsUp: ThumbsUp,
  ban: Ban,
  shield: Shield,
  music: Music,
  heart: Heart,
  heartPulse: HeartPulse,
  network: Network,
  lock: Lock,
  book: BookOpen,
  diamond: Sparkles,
  send: Send,
};

export function lineGlyph(name: string): Glyph {
  const glyph = Object.hasOwn(LINE_GLYPHS, name) ? LINE_GLYPHS[name as AppIconName] : undefined;
  return glyph ?? Compass;
}
