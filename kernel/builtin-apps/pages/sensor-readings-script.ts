/** What the sensors' readings come to; it knows nothing of the page. */
export const SENSOR_READINGS_SCRIPT = `
const degrees = (radians) => (radians * 180) / Math.PI;
const within = (value, most) => Math.min(most, Math.max(-most, value));

/** Where the phone's upper end points, from the magnetic field along its sides. */
const headingOf = ({ x, y }) => Math.round((degrees(Math.atan2(-x, y)) + 360) % 360);

/** In degrees. The readings are in g. */
const tiltOf = ({ x, y = 0, z = 0 }) => ({
  x: degrees(Math.atan2(x, Math.hypot(y, z))),
  y: degrees(Math.atan2(y, Math.hypot(x, z))),
});

const bubbleOf = ({ x, y = 0 }) => ({ x: within(x * 30, 50), y: within(-y * 18, 18) });

/** The dial's next angle: the short way round, also across north. */
const turnTo = (angle, heading) => angle + ((((-heading - angle) % 360) + 540) % 360) - 180;
`;
