/** The vocabulary shared with the analytics server. */
export const EventName = {
  PAGE_VIEW: 'PageView',
  PAGE_EXIT: 'PageExit',
  PUSH_NOTIFICATION_OPENED: 'PushNotificationOpened',
  POST_VIEW: 'PostView',
  VIDEO_VIEW: 'VideoView',
  VIDEO_SEGMENT_VIEW: 'VideoSegmentView',
  VIDEO_EXIT: 'VideoExit',
} as const;

export const AppName = {
  PRODUCTION: 'kovalo.production',
  DEVELOPMENT: 'kovalo.development',
  STAGING: 'kovalo.staging',
} as const;

export const AppType = {
  WEB: 'web',
  MOBILE_WEB: 'mobile_web',
  IOS: 'ios',
  ANDROID: 'android',
  VEXAR_ANDROID: 'vexar_android',
  VEXAR_IOS: 'vexar_ios',
} as const;

type ValueOf<T> = T[keyof T];

export type AnalyticsEvent = {
  event_name: ValueOf<typeof EventName>;
  triggered_at: string;
  /** The current community's id. */
  tenant_id: string;
  app_name: ValueOf<typeof AppName>;
  /** What every event has, then the event's own; absent values are left out. */
  properties: Record<string, unknown>;
};

export const getAppType = (isBrandedApp: boolean) =>
  isBrandedApp ? AppType.VEXAR_ANDROID : AppType.ANDROID;
