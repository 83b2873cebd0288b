/** Keys of the remote configuration that several files use. */
export const RemotesKeys = {
  pu_AgeRequest: 'app_pu_AgeRequest',
  pu_AllowTrackingEnabled: 'app_pu_AllowTrackingEnabled',
  cp_showAtSession: 'app_cp_showAtSession',
  cp_enableCustomBanner: 'app_cp_enableCustomBanner',
  cp_enablePgBeforeAsv: 'app_cp_enablePgBeforeAsv',
  cp_changeListAlgorithm: 'app_cp_changeListAlgorithm',
  cp_configVersion: 'app_cp_configVersion',
  cp_bundleConfigVersion: 'app_cp_bundleConfigVersion',
  cp_isPayingUser: 'app_cp_isPayingUser',
  cp_shiftingValue: 'app_cp_shiftingValue',
  ai_configVersion: 'all_ai_configVersion',
  ac_configVersion: 'all_ac_configVersion',
} as const;
