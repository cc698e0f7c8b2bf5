/** Every address of the storage, for whoever serves or fills it. @public */

import { buildSettings, SIBLING_DOMAIN } from './build-settings';
import { hashPrefix2 } from './md5-prefix';
import { hostOf } from './url-host';

/**
 * These calls run while the module loads, although bucket and urlIn are declared further down.
 * That works because function declarations are hoisted; as const arrow functions they would throw
 * here.
 */
export const LUMEKIT_CDN_BUCKETS = {
  miniapp: bucket('miniapp', 'apps', '海量用户通过工坊自建与持续演化的应用资产'),
  lumekit: bucket('lumekit', 'spec', '平台自研精选应用、Starter 体验模板与公共应用'),
  baseapp: bucket('baseapp', 'base', '平台底层容器运行内核、A2UI 协议代理与系统级公共组件'),
  maspir_sdk: bucket('maspir-sdk', 'sdk', 'Maspir 跨端运行时 SDK、多语言客户端与命令行分发包'),
  media_cdn: bucket('cdn', 'cdn', '品牌静态图片、字体音效、应用素材、用户附件与 AIGC 生成内容'),
} as const;

const { miniapp, lumekit, baseapp, media_cdn: media } = LUMEKIT_CDN_BUCKETS;
const INDEX = 'index.html';

/** Stands for a user in the paths of public files. */
export function anonymizeUserKey(userId: string | null | undefined): string {
  // Tested before trimming and lower-casing, so only the exact word guest, null, undefined or an
  // empty string gets the shared name. An id such as "Guest" is hashed like any other.
  if (!userId || userId === 'guest') return 'guest';
  let hash = 0;
  // Split into UTF-16 units on purpose: iterating the string itself goes by code point, and
  // charCodeAt(0) would then drop the second half of a surrogate pair. Salt and spelling both feed
  // the hash, so a change to either gives users other folders.
  for (const unit of `${buildSettings.userKeySalt}:${userId.trim().toLowerCase()}`.split('')) {
    // Math.imul and | 0 keep the sum within signed 32 bits. For the text "ab" alone it goes 97,
    // then 97 * 31 + 98 = 3105, which ends as u_00000c21.
    hash = (Math.imul(hash, 31) + unit.charCodeAt(0)) | 0;
  }
  return `u_${Math.abs(hash).toString(16).padStart(8, '0')}`;
}

export function buildUserAppPath(
  userId: string | null | undefined,
  appId: string,
  version: string | number = 1,
  file = INDEX,
): string {
  const owner = anonymizeUserKey(userId);
  const app = appId.trim();
  // The two-digit folder comes from the app id; with a blank id it comes from the owner.
  return `users/${hashPrefix2(app || owner)}/${owner}/${app}/v${version}/${file}`;
}

export function buildAppSafePath(
  appId: string,
  version: string | number = 'latest',
  file = INDEX,
): string {
  // Only a number opens a version folder: 3 gives v3, while any string, even "3", gives latest.
  return `${appFolder(appId)}/${typeof version === 'number' ? `v${version}` : 'latest'}/${file}`;
}

export function buildOfficialAppPath(
  category: string,
  appId: string,
  version: string | number = 1,
  file = INDEX,
): string {
  return `official/${lower(category || 'general')}/${appId.trim()}/v${version}/${file}`;
}

export function buildTemplateAppPath(
  group: string,
  name: string,
  version: string | number = 1,
  file = INDEX,
): string {
  return `templates/${lower(group || 'starter')}/${lower(name)}/v${version}/${file}`;
}

export function buildBaseAppPath(name: string, version: string | number = 1, file = INDEX): string {
  return `system/${lower(name)}/v${version}/${file}`;
}

export function buildSharedAssetPath(kind: string, group: string, file: string): string {
  return `assets/${lower(kind)}/${lower(group)}/${file.trim()}`;
}

export const buildUserAppUrl = urlIn(miniapp.baseUrl, buildUserAppPath);
export const buildAppSafeUrl = urlIn(miniapp.baseUrl, buildAppSafePath);
export const buildOfficialAppUrl = urlIn(lumekit.baseUrl, buildOfficialAppPath);
export const buildTemplateAppUrl = urlIn(lumekit.baseUrl, buildTemplateAppPath);
export const buildBaseAppUrl = urlIn(baseapp.baseUrl, buildBaseAppPath);
export const buildSharedAssetUrl = urlIn(baseapp.baseUrl, buildSharedAssetPath);

export function buildAppManifestUrl(appId: string): string {
  return `${media.baseUrl}/${appFolder(appId)}/media/manifest.json`;
}

export function buildAppIconUrl(appId: string): string {
  return `${media.baseUrl}/${appFolder(appId)}/media/icon.svg`;
}

export function isLumekitCdnUrl(url: string | null | undefined): boolean {
  // The leading dot keeps out a foreign domain that merely ends in the same letters. The bare
  // domain fails as well, and null or an unreadable address gives false.
  return hostOf(url ?? '')?.endsWith(`.${SIBLING_DOMAIN}`) ?? false;
}

function bucket(bucketName: string, host: string, description: string) {
  const domain = `${host}.${SIBLING_DOMAIN}`;
  return { bucketName, domain, baseUrl: `https://${domain}`, description };
}

/**
 * Carries the parameter list of the path builder over to the URL builder. Omitted arguments stay
 * omitted, so the defaults of the path builder still apply.
 */
function urlIn<Arguments extends unknown[]>(baseUrl: string, path: (...of: Arguments) => string) {
  return (...of: Arguments) => `${baseUrl}/${path(...of)}`;
}

function appFolder(appId: string): string {
  // hashPrefix2 trims and lower-cases for itself, so "Ab" and "ab" share a prefix, but the id
  // after it keeps its case and they remain two folders.
  return `apps/${hashPrefix2(appId)}/${appId.trim()}`;
}

function lower(text: string): string {
  return text.trim().toLowerCase();
}
