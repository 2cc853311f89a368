import { filePart } from '@/platform/files';
import type { PickedImage } from '@/platform/image-picker';
import { settings } from '@/platform/settings';
import { timeZone } from '@/platform/time-zone';

import { getCacheKivoUser } from './cached-user';
import { createDefaultHeaders } from './headers';
import { describeFailure, sendReport } from './reports';

/** The upload server keeps each kind of picture apart. */
export type UploadFolder =
  'user_avatar' | 'role_avatar' | 'persona_avatar' | 'chat_images' | 'posts' | 'attachment';

export interface UploadResult {
  /** `url` is for showing the picture, `fullPath` for the records that keep it. */
  data: { url: string; fullPath: string };
}

/** The one call that rejects instead of answering with an envelope. */
export async function uploadApi(
  dirName: UploadFolder,
  { uri, fileName, mimeType }: Pick<PickedImage, 'uri' | 'fileName' | 'mimeType'>,
  { signal }: { signal?: AbortSignal } = {},
): Promise<UploadResult> {
  try {
    if (signal?.aborted) throw new Error('The upload was cancelled');
    const form = new FormData();
    form.append('file', await filePart(uri, fileName || 'image.png', mimeType || 'image/png'));
    // `fetch` writes this header itself: only it knows the boundary between the parts.
    const { 'Content-Type': _, ...headers } = createDefaultHeaders();
    const reply = await fetch(`${settings.uploadHost}/uploadApi?dirName=${dirName}`, {
      method: 'POST',
      headers,
      body: form,
      signal,
    });
    if (!reply.ok) throw Object.assign(new Error('The upload failed'), { status: reply.status });
    const result = (await reply.json()) as Partial<UploadResult> | null;
    if (!result?.data?.url || !result.data.fullPath) throw new Error('The upload server named no picture');
    return result as UploadResult;
  } catch (error) {
    if (!signal?.aborted) uploadImageError(failureText(error));
    throw error;
  }
}

const failureText = (error: unknown) =>
  `图片上传失败: userId:${getCacheKivoUser()?.id}==timeone:${timeZone()}==>${describeFailure(error)}`;

const uploadImageError = (text: string) => sendReport('upload', '上传失败', text);
