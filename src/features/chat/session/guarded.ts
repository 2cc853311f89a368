import { logFailure } from '@/platform/log';

/**
 * For steps that work on what the service sent. One that throws must not leave the page locked, nor make a paid
 * reply look failed: the retry would pay again. Tells whether the step got through.
 */
export function guarded(step: () => unknown): boolean {
  try {
    step();
    return true;
  } catch (error) {
    logFailure('Chat', error);
    return false;
  }
}
