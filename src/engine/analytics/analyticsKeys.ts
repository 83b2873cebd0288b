/** Names of analytics events that several files use. */
export const AnalyticsKeys = {
  ageRequestOpenEvent: 'app_pu_openAgeRequest',
  ageRequestCloseEvent: 'app_pu_closeAgeRequest',
  allowTrackingEvent: 'app_pu_allowTracking',
} as const;
