/** Names of analytics events that more than one file uses. */
export const AnalyticsKeys = {
  ageRequestOpenEvent: 'app_pu_openAgeRequest',
  ageRequestCloseEvent: 'app_pu_closeAgeRequest',
  allowTrackingEvent: 'app_pu_allowTracking',
} as const;
