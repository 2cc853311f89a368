/**
 * Firebase Analytics. Its native package is not part of this build, since it stops the app without a project file;
 * events reach the service's own log server alone. A build that has both gives its client here.
 */
interface AnalyticsClient {
  logEvent(name: string, params: Record<string, unknown>): Promise<void>;
  setUserId(id: string): Promise<void>;
  getAppInstanceId(): Promise<string | null>;
}

export const firebaseAnalytics: AnalyticsClient | null = null;
