/**
 * What a build fixes, each setting with the value it ships with. An empty one counts as not set: whoever
 * reads it then has a rule of its own. The bundler replaces `process.env.EXPO_PUBLIC_…` as it stands here.
 */
export const PRODUCT_DOMAIN =
  read(process.env.EXPO_PUBLIC_ROOT_DOMAIN, 'orvanta.example') || 'orvanta.example';
/** A former domain of the product: addresses that still name it are led to the present one. */
export const RETIRED_DOMAIN = 'orvanta.test';
/** The platform that hosts the files of micro-apps. */
export const SIBLING_DOMAIN = 'lumekit.example';
/** The orchestration engine, which serves run pages too. */
export const ENGINE_DOMAINS = ['tovrane.example', 'tovrane.test'] as const;
/** Every bucket of the object store is public on a host right below this one, while it is developed. */
export const OBJECT_STORE_DEV_DOMAIN = 'objects.example';

const OBJECT_STORE_S3_DOMAIN = 's3.objects.example';

const RUN_HOSTS = [
  `api.${PRODUCT_DOMAIN}`,
  PRODUCT_DOMAIN,
  `api.${RETIRED_DOMAIN}`,
  RETIRED_DOMAIN,
  `studio.${PRODUCT_DOMAIN}`,
  `lumekit.${PRODUCT_DOMAIN}`,
  `run.${PRODUCT_DOMAIN}`,
  `pdc.${PRODUCT_DOMAIN}`,
  `sic.${PRODUCT_DOMAIN}`,
  `pool.${PRODUCT_DOMAIN}`,
  `llm.${PRODUCT_DOMAIN}`,
  `tovrane.${PRODUCT_DOMAIN}`,
  `cdn.${PRODUCT_DOMAIN}`,
  `apps.${SIBLING_DOMAIN}`,
  `pub-cdn.${OBJECT_STORE_DEV_DOMAIN}`,
  ENGINE_DOMAINS[0],
];

const apiBaseUrl = read(process.env.EXPO_PUBLIC_API_BASE_URL, `https://api.${PRODUCT_DOMAIN}`);
const webBaseUrl = read(process.env.EXPO_PUBLIC_WEB_BASE_URL, `https://${PRODUCT_DOMAIN}`);
const cdnHost = read(process.env.EXPO_PUBLIC_CDN_HOST, `cdn.${PRODUCT_DOMAIN}`);
const objectStoreAccount = read(
  process.env.EXPO_PUBLIC_OBJECT_STORE_ACCOUNT,
  '5f0c2a9be7d14836a1c4e09b7d52f386',
);

export const buildSettings = {
  apiBaseUrl,
  fallbackApiBaseUrl: read(
    process.env.EXPO_PUBLIC_FALLBACK_API_BASE_URL,
    `https://api.${RETIRED_DOMAIN}`,
  ),
  rootDomain: PRODUCT_DOMAIN,
  cdnHost,
  cdnBaseUrl: read(process.env.EXPO_PUBLIC_CDN_BASE_URL, `https://${cdnHost}`),
  /** An address with an empty answer, to check whether there is a connection. */
  probeUrl: read(process.env.EXPO_PUBLIC_PROBE_URL, ''),
  runBaseUrl: read(process.env.EXPO_PUBLIC_RUN_BASE_URL, `https://run.${PRODUCT_DOMAIN}`),
  officialAppOrigin: read(
    process.env.EXPO_PUBLIC_OFFICIAL_APP_ORIGIN,
    `https://apps.${SIBLING_DOMAIN}`,
  ),
  officialFormatOrigin: read(
    process.env.EXPO_PUBLIC_OFFICIAL_FORMAT_ORIGIN,
    `https://spec.${SIBLING_DOMAIN}`,
  ),
  legacyAppOrigin: read(process.env.EXPO_PUBLIC_LEGACY_APP_ORIGIN, `https://cdn.${SIBLING_DOMAIN}`),
  /** Music and video for works that are only samples. */
  sampleAudioUrl: read(
    process.env.EXPO_PUBLIC_SAMPLE_AUDIO_URL,
    `https://cdn.${PRODUCT_DOMAIN}/samples/song.mp3`,
  ),
  sampleVideoUrl: read(
    process.env.EXPO_PUBLIC_SAMPLE_VIDEO_URL,
    `https://cdn.${PRODUCT_DOMAIN}/samples/clip.mp4`,
  ),
  /** Whose works are made for demonstrations, in Latin and in Chinese letters. Nobody else gets to see them. */
  demoPersonaWords: [
    read(process.env.EXPO_PUBLIC_DEMO_PERSONA, 'orvanta-demoface').toLowerCase(),
    read(process.env.EXPO_PUBLIC_DEMO_PERSONA_ZH, '欧梵塔演示员'),
  ],
  payBaseUrl: read(process.env.EXPO_PUBLIC_PAY_BASE_URL, apiBaseUrl),
  payTenant: read(process.env.EXPO_PUBLIC_PAY_TENANT, 'orvanta'),
  webBaseUrl,
  privacyUrl: read(process.env.EXPO_PUBLIC_PRIVACY_URL, webPage('privacy.html')),
  termsUrl: read(process.env.EXPO_PUBLIC_TERMS_URL, webPage('terms.html')),
  supportUrl: read(process.env.EXPO_PUBLIC_SUPPORT_URL, webPage('support.html')),
  allowedRunHosts: read(process.env.EXPO_PUBLIC_ALLOWED_RUN_HOSTS, RUN_HOSTS.join(',')),
  timeoutMs: read(process.env.EXPO_PUBLIC_TIMEOUT_MS, '15000'),
  /** The site on which works are published. */
  publishTarget: read(process.env.EXPO_PUBLIC_PUBLISH_TARGET, `hub.${PRODUCT_DOMAIN}`),
  /** Answers whoever has a question about the community guidelines. */
  guidelinesEmail: read(process.env.EXPO_PUBLIC_GUIDELINES_EMAIL, `community@${PRODUCT_DOMAIN}`),
  /** Serves pictures that nobody here has made, in any size. */
  photoCdnHost: read(process.env.EXPO_PUBLIC_PHOTO_CDN_HOST, '') || 'images.unsplash.com',
  /** "prod", "dev" or "audit". */
  flavor: read(process.env.EXPO_PUBLIC_BUILD_FLAVOR, 'prod').toLowerCase(),
  objectStoreAccount,
  objectStoreDevHost: read(
    process.env.EXPO_PUBLIC_OBJECT_STORE_DEV_HOST,
    `pub-cdn.${OBJECT_STORE_DEV_DOMAIN}`,
  ),
  objectStoreEndpoint: read(
    process.env.EXPO_PUBLIC_OBJECT_STORE_ENDPOINT,
    `https://${objectStoreAccount}.${OBJECT_STORE_S3_DOMAIN}`,
  ),
  /** Keeps user ids out of the paths of public files. */
  userKeySalt: read(process.env.EXPO_PUBLIC_USER_KEY_SALT, 'orvanta-quiet-harbor-lantern-2471'),
};

function read(value: string | undefined, shipped: string): string {
  return value === undefined ? shipped : value.trim();
}

function webPage(file: string): string {
  return webBaseUrl && `${webBaseUrl.replace(/\/+$/, '')}/${file}`;
}
