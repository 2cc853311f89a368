/*
 * Shows one fixed error toast, its text translated at each call.
 */
import { sayError } from '@/core/toast';
import { localize } from '@/i18n/translator';

export const sayTryLater = () => sayError(localize('role.idCardModal.toastSaveErrorSubtitle'));
