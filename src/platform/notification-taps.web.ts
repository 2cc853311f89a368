const KEPT = 'tapped_notification';

/**
 * A browser gets no notifications. A "notificationtap" event stands in for a tap, a stored one for the tap that
 * started the app.
 */
export function onNotificationTap(handle: (data: unknown) => void): () => void {
  const first = localStorage.getItem(KEPT);
  localStorage.removeItem(KEPT);
  if (first) handle(JSON.parse(first));
  const take = (event: Event) => handle((event as CustomEvent<unknown>).detail);
  window.addEventListener('notificationtap', take);
  return () => window.removeEventListener('notificationtap', take);
}
