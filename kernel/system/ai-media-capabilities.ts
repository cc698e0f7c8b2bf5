/*
 * Registers the capabilities with which a page has pictures, videos, music and whole small apps
 * made. Each names the payload field it can't do without, and `answer` receives that field's text
 * first. From there the path is the same: fill in defaults, call the backend, pass a failure on
 * untouched, and shape a success into the fields the page reads. An answer that succeeds but lacks
 * the picture, the sound or the video's task id is turned into a refusal. Videos take two calls:
 * one starts the job and gives a task id, the other asks how far it is.
 */
import {
  describeImage,
  generateImage,
  generateMicroApp,
  generateMusic,
  readVideo,
  startVideo,
} from '@/kernel/bff/ai-generation';
import { resolveDefaultImageDescribePrompt } from '@/kernel/i18n/capability-texts';
import { cutText } from '@/kernel/i18n/cut-text';
import { numberOf, textOf } from '@/kernel/net/fields';
import { refuseWith, registerTextCapability } from './text-request';

const LONGEST_TITLE = 16;

export function registerAiMediaCapabilities(): void {
  registerTextCapability({
    id: 'system.ai.image.generate',
    tier: 1,
    uses: 'credits',
    label: 'AI 图像生成',
    needs: 'prompt',
    missing: 'prompt_required',
    failed: 'image_generation_failed',
    answer: async (prompt, payload) => {
      // A field of the wrong type reads as null and so takes the default, just like a missing one.
      // Width and height have no default and are passed on as undefined.
      const made = await generateImage({
        prompt,
        aspectRatio: textOf(payload, 'aspectRatio') ?? '1:1',
        style: textOf(payload, 'style') ?? 'cinematic',
        width: numberOf(payload, 'width') ?? undefined,
        height: numberOf(payload, 'height') ?? undefined,
      });
      if (!made.ok) return made;
      const { url, base64, model } = made.value;
      // Either form of the picture is enough; the page gets both fields and has to look which one
      // is filled.
      if (!url && !base64) return refuseWith('empty_image_response');
      return { ok: true, value: { url, base64, model: model || 'pool/image-gen' } };
    },
  });
  registerTextCapability({
    id: 'system.ai.image.describe',
    tier: 1,
    uses: 'credits',
    label: 'AI 图像理解与视觉分析',
    needs: 'imageUri',
    missing: 'image_uri_required',
    failed: 'vision_analysis_failed',
    // The default prompt is resolved at each call, not once at registration.
    answer: (imageUri, payload) =>
      describeImage(imageUri, textOf(payload, 'prompt') ?? resolveDefaultImageDescribePrompt()),
  });
  registerTextCapability({
    id: 'system.ai.video.generate',
    tier: 1,
    uses: 'credits',
    label: 'AI 视频生成',
    needs: 'prompt',
    missing: 'prompt_required',
    failed: 'video_generation_failed',
    answer: async (prompt, payload) => {
      const seconds = numberOf(payload, 'duration') ?? 5;
      const begun = await startVideo(prompt, seconds, textOf(payload, 'style') ?? undefined);
      if (!begun.ok) return begun;
      const taskId = begun.value;
      return taskId ? { ok: true, value: { taskId } } : refuseWith('missing_task_id');
    },
  });
  // Asking for progress has tier 0 and declares no use of credits, unlike the generating calls.
  registerTextCapability({
    id: 'system.ai.video.query',
    tier: 0,
    label: 'AI 视频进度查询',
    needs: 'taskId',
    missing: 'task_id_required',
    failed: 'video_query_failed',
    answer: async (taskId) => {
      const read = await readVideo(taskId);
      if (!read.ok) return read;
      const { status, url, progress } = read.value;
      // A progress that the server reports wins, even 0. Without one, "completed" gives 100 and
      // any other status 0, so an empty answer reads as "processing" at 0.
      const value = {
        status: status || 'processing',
        videoUrl: url,
        progress: progress ?? (status === 'completed' ? 100 : 0),
      };
      return { ok: true, value };
    },
  });
  registerTextCapability({
    id: 'system.ai.music.synthesize',
    tier: 1,
    uses: 'credits',
    label: 'AI 音乐合成',
    needs: 'prompt',
    missing: 'prompt_required',
    failed: 'music_generation_failed',
    answer: async (prompt, payload) => {
      const made = await generateMusic({
        prompt,
        lyrics: textOf(payload, 'lyrics') ?? undefined,
        genre: textOf(payload, 'genre') ?? 'lofi',
        duration: numberOf(payload, 'duration') ?? 30,
        instrumental: Boolean(payload.instrumental),
      });
      if (!made.ok) return made;
      const { url, format } = made.value;
      if (!url) return refuseWith('empty_audio_response');
      return { ok: true, value: { audioUrl: url, format: format || 'mp3' } };
    },
  });
}

export function registerMicroAppGenerationCapability(): void {
  registerTextCapability({
    id: 'system.ai.code.darazMicroapp',
    tier: 1,
    uses: 'credits',
    label: 'AI 一键生成应用',
    needs: 'requirement',
    missing: 'requirement_required',
    failed: 'daraz_failed',
    answer: async (requirement, payload, { tenantId, userId }) => {
      // `needDatabase` falls back only when it is null or absent, so an explicit false reaches the
      // server.
      const made = await generateMicroApp({
        prompt: requirement,
        themeColor: textOf(payload, 'themeColor') ?? 'emerald',
        needDatabase: payload.needDatabase ?? true,
        tenantId,
        userId,
      });
      if (!made.ok) return made;
      const { html, appId, title } = made.value;
      // An empty id or title counts as missing too, hence `||`. The id is then made from the
      // clock, and the title from the first characters of the requirement.
      const value = {
        html,
        appId: appId || `app_${Date.now()}`,
        title: title || cutText(requirement, LONGEST_TITLE),
      };
      return { ok: true, value };
    },
  });
}
