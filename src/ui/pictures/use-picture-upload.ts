import { useEffect, useRef, useState } from 'react';

import { pickImageAsync } from '@/core/pick-image';
import { sayFailed } from '@/core/toast';
import { uploadApi, type UploadFolder, type UploadResult } from '@/core/upload';
import type { PickedImage, PickOptions } from '@/platform/image-picker';

import { useBusy } from '../use-busy';

export type StoredPicture = UploadResult['data'];

/** Forms wait for their uploads, so one that hangs would block them for good. */
const TIMEOUT_MS = 60_000;

/**
 * Uploads that end with their screen, any number at a time. One that fails or times out shows the error toast and
 * gives undefined; one that is cancelled by leaving gives undefined without a toast.
 */
export function useUpload(folder: UploadFolder) {
  const screen = useRef<AbortController>(undefined);
  useEffect(() => {
    const mounted = new AbortController();
    screen.current = mounted;
    return () => mounted.abort();
  }, []);

  return async (image: PickedImage): Promise<StoredPicture | undefined> => {
    const left = screen.current?.signal;
    if (!left || left.aborted) return undefined;
    const request = new AbortController();
    const cancel = () => request.abort();
    const timer = setTimeout(cancel, TIMEOUT_MS);
    left.addEventListener('abort', cancel);
    const reply = await uploadApi(folder, image, { signal: request.signal }).catch(() => undefined);
    clearTimeout(timer);
    left.removeEventListener('abort', cancel);
    if (!reply && !left.aborted) sayFailed();
    return reply?.data;
  };
}

/** The one picture of a form: picked, shown at once, uploaded. After a failure the picture before it is back. */
export function usePictureUpload(folder: UploadFolder, options?: PickOptions) {
  const upload = useUpload(folder);
  const [picture, setPicture] = useState<StoredPicture>();
  const [uploading, setUploading] = useState('');
  const running = useRef<Promise<StoredPicture | undefined>>(undefined);
  const [, run] = useBusy();

  const pickAndUpload = async () => {
    const image = await pickImageAsync({ options });
    if (!image) return;
    setUploading(image.uri);
    running.current = upload(image);
    const stored = await running.current;
    running.current = undefined;
    if (stored) setPicture(stored);
    setUploading('');
  };

  return {
    /** The last picture that reached the server. */
    picture,
    /** The device's address of the picture that is on its way, else empty. */
    uploading,
    choose: () => run(pickAndUpload),
    remove: () => setPicture(undefined),
    /** For a save: waits for an upload under way, and tells whether that one failed. */
    settled: async () => {
      if (!running.current) return { picture, failed: false };
      const stored = await running.current;
      return { picture: stored, failed: !stored };
    },
  };
}
