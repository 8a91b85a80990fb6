/*
 * Pairs routes that have no screen of their own yet with the text that names them, in two maps
 * split by where the route is registered. Both take their keys from the app's route names, so a
 * misspelt or removed route fails the type check instead of lingering here. The texts are read
 * once, when the module is first loaded, and stay as they were then. Several routes share one
 * text, as the many scheduling results do, so a text can't be used to find its route.
 */
import type { RouteName } from '@/core/navigation/navigation';
import { texts } from '@/ui/texts/texts';

/**
 * Each key is optional, so a route can be left out once it has its screen. A lookup by an
 * arbitrary route name therefore gives `string | undefined`, and whoever reads it must expect no
 * text.
 */
type Titles = { [Name in RouteName]?: string };

/** Screens that are still to be built. Whoever builds one takes its line out and names it where its navigator has this one. */
export const screensNotBuiltYet: Titles = {
  ProductsStack: texts.getTabProductsText(),
  FixoraStack: texts.getTabSupportText(),
  MoreStack: texts.getTabMoreText(),
  ConfirmIdentityCpf: texts.getConfirmIdentityText(),
  UserProfile: texts.getMyProfileText(),
};

/** The same for the routes above the tabs, which `AppStack` registers by this list. */
export const notBuiltYet: Titles = {
  UpDownSellingStack: texts.getPlansAndOffersText(),
  ChangeAddressStack: texts.getChangeTheAddressText(),
  RequestStack: texts.getRequestHistoryText(),
  RepairStatusHistory: texts.getFollowYourRequestText(),
  FeedbackFixora: texts.getTabSupportText(),
  SchedulingFeedback: texts.getSchedulingText(),
  CancelScheduleSuccessFbScreen: texts.getSchedulingText(),
  SchedulingSlotsEmptyListFbScreen: texts.getSchedulingText(),
  SchedulingNoAdultsFbScreen: texts.getSchedulingText(),
  SchedulingRepairNoElegibleFbScreen: texts.getSchedulingText(),
  SchedulingSuccessNoMotiveFbScreen: texts.getSchedulingText(),
  SuccessRepairScheduleFbScreen: texts.getSchedulingText(),
  SchedulingFailedRepairSpecialistFbScreen: texts.getSchedulingText(),
  SchedulingFaleidRepairTryAgainFbScreen: texts.getSchedulingText(),
  SchedulingErrorMaxAttemptsFbScreen: texts.getSchedulingText(),
  SchedulingScopeFailFbScreen: texts.getSchedulingText(),
  FixoraOptions: texts.getTabSupportText(),
  FeedbackChangeNetwork: texts.getConfigureYoursNetworksText(),
  ChangeNetwork: texts.getConfigureYoursNetworksText(),
  FeedbackPartialChangeNetwork: texts.getConfigureYoursNetworksText(),
  CancelProduct: texts.getCancellationText(),
  TVConnectionHelp: texts.getHowToInstallInternetOnTVText(),
  Chat: texts.getGoToChatText(),
  UserProfileStack: texts.getMyProfileText(),
  SulAmericaStack: texts.getProductText(),
  ProductDetail: texts.getProductText(),
};
