/** Events of the browser build reach the service's own log server alone. */
export const firebaseAnalytics = null;
