import {
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  getLastNotificationResponse,
  type NotificationResponse,
} from 'expo-notifications';

let handled: string | undefined;

/**
 * Hands over what each tapped notification carried, also that of the tap which started the app. The system brings
 * that one up again and again until it is cleared, and it may come both ways.
 */
export function onNotificationTap(handle: (data: unknown) => void): () => void {
  const take = (tap: NotificationResponse | null) => {
    const { identifier, content } = tap?.notification.request ?? {};
    if (!identifier || identifier === handled) return;
    handled = identifier;
    clearLastNotificationResponse();
    handle(content?.data);
  };
  take(getLastNotificationResponse());
  const listener = addNotificationResponseReceivedListener(take);
  return () => listener.remove();
}
