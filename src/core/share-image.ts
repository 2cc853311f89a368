import { localize } from '@/i18n/translator';
import { showAlert } from '@/platform/alert';
import { logFailure } from '@/platform/log';
import { sharePicture } from '@/platform/share';

/** Opens the system's share sheet for a local picture. */
export async function shareImage(uri: string) {
  try {
    if (!(await sharePicture(uri))) showAlert({ title: localize('chat.featureErrorToast') });
  } catch (error) {
    logFailure('Not shared', error);
  }
}
