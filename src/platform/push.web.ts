/** No push messages in a browser. */
export const notificationPermission = () => Promise.resolve('undetermined' as const);
export const pushToken = () => Promise.reject<string>(new Error('No push service in a browser'));
