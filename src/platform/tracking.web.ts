/** A browser has no such permission, and the system's package does not even load there. */
export const requestTrackingPermission = () => Promise.resolve();
