import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';

/** Taps stay silent. The tab bar and many buttons call this, so a later choice needs only this one place. */
export function handleHaptics() {}

/** One light tap under the finger, for a long press. */
export const handleHapticsV2 = () => void impactAsync(ImpactFeedbackStyle.Light).catch(() => {});
