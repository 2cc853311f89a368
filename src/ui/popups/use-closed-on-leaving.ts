import { useEffect } from 'react';

/** For a popup that a flag in the store opens: left by the browser's back button, it would stand on the next screen. */
export const useClosedOnLeaving = (close: () => void) => useEffect(() => close, [close]);
