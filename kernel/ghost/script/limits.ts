// Times are in milliseconds, distances in fractions of the page.

export const HANDSHAKE_TIMEOUT_MS = 1500;
export const WIRE_TIMEOUT_MS = 1200;
export const WIRE_VERSION = 1;

export const FLIGHT_MIN_MS = 220;
export const FLIGHT_MAX_MS = 600;
export const FLIGHT_MS_PER_UNIT = 180;
/** How far a flight swings aside, as a share of its length. */
export const FLIGHT_ARC_RATIO = 0.12;
/** A target that moved further than this while the pointer flew is flown to again. */
export const REMEASURE_DRIFT = 0.02;

/** The page gets so much longer to answer for each character it types. */
export const TYPE_CHAR_MS = 45;
export const EXPECT_TIMEOUT_MS = 3000;
export const EXPECT_POLL_MS = 150;
/** How long to wait before looking a last time for a target that must be there. */
export const TARGET_RETRY_MS = 300;

export const LOOP_GAP_MS = 800;
/** So many failed passes in a row end a showcase. */
export const SHOWCASE_MAX_FAIL_LOOPS = 2;

export const SCRIPT_MAX_STEPS = 40;
/** As JSON in UTF-8. */
export const SCRIPT_MAX_BYTES = 8192;
export const OUTPUT_MAX_VALUE_BYTES = 2048;
export const OUTPUT_MAX_KEYS = 32;

// Not used in this app: for other hosts that bring their own pointers, page pools and explorers.
export const PRESS_MS = 90;
export const RIPPLE_MS = 420;
export const IDLE_RESUME_MS = 6000;
export const POOL_SIZE = 2;
export const POOL_IDLE_EMPTY_MS = 5000;
export const SNAPSHOT_MAX_NODES = 50;
export const SNAPSHOT_TEXT_MAX = 40;
export const EXPLORE_MAX_STEPS = 12;
