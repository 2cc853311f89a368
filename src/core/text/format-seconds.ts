/** 75 gives "01:15". Minutes are not capped. */
export function formatSeconds(seconds = 0): string {
  const whole = Math.floor(seconds);
  return [Math.floor(whole / 60), whole % 60].map((part) => String(part).padStart(2, '0')).join(':');
}
