import { AgeSurvey } from '#components/ageSurvey/ageSurvey';
import { AllowTracking } from '#components/allowTracking/allowTracking';
import { Cross } from '#components/cross/cross';
import { Fanfares } from '#components/fanfares/fanfares';
import { GenericPopup } from '#components/genericPopup/genericPopup';
import { HelperHand } from '#components/helperHand/helperHand';
import { LevelProgress } from '#components/levelProgress/levelProgress';
import { OnboardingSurvey } from '#components/onboardingSurvey/onboardingSurvey';
import { ParentalGate } from '#components/parentalGate/parentalGate';
import { PrivacyPolicy } from '#components/privacyPolicy/privacyPolicy';
import { RateUs } from '#components/rateUs/rateUs';
import type { AppServiceClasses } from '#engine/game/appServices';
import { AdsMediator } from '../services/adsMediator.ts';
import { Consent } from '../services/consent.ts';
import { Appsflyer, Facebook } from '../services/measurement.ts';
import { Migration } from '../services/migration/migration.ts';
import { Updater } from '../services/updater/updater.ts';

/** Services that the app adds to those of the engine. */
export const appServices: AppServiceClasses = {
  genericPopup: GenericPopup,
  levelProgress: LevelProgress,
  parental: ParentalGate,
  helperHand: HelperHand,
  fanfares: Fanfares,
  migration: Migration,
  updater: Updater,
  cross: Cross,
  rateUs: RateUs,
  consent: Consent,
  privacyPolicy: PrivacyPolicy,
  ageSurvey: AgeSurvey,
  allowTracking: AllowTracking,
  onboardingSurvey: OnboardingSurvey,
  ads: AdsMediator,
  facebook: Facebook,
  appsflyer: Appsflyer,
};
