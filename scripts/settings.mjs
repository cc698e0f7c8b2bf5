/** The build settings with which the app takes one local address for the whole platform. */
export function settingsFor(url) {
  return {
    EXPO_PUBLIC_API_BASE_URL: url,
    EXPO_PUBLIC_RUN_BASE_URL: url,
    EXPO_PUBLIC_CDN_BASE_URL: url,
    EXPO_PUBLIC_PAY_BASE_URL: url,
    EXPO_PUBLIC_WEB_BASE_URL: url,
    EXPO_PUBLIC_OFFICIAL_APP_ORIGIN: url,
    EXPO_PUBLIC_OFFICIAL_FORMAT_ORIGIN: url,
    EXPO_PUBLIC_LEGACY_APP_ORIGIN: url,
    EXPO_PUBLIC_SAMPLE_AUDIO_URL: `${url}/samples/song.wav`,
    EXPO_PUBLIC_SAMPLE_VIDEO_URL: `${url}/samples/clip.webm`,
  };
}
