/*
 * Registers the campaign pages with the app's navigation. The `Routes` interface gives the
 * parameters that a page accepts, and `campaignsRoutes` gives the function that imports its
 * screen. The imports are dynamic, so a screen's module is loaded only when that function is
 * called. Some entries are wrapped in `deepLink`, `appOnly` or `noDeepLink`, and `deepLink` also
 * takes an entry for each parameter of its page.
 */
import { id, text } from '../../core/navigation/linkParams';
import { appOnly, deepLink, type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { StampWin } from './prizes/campaignWinnings';

/** `campuid` is the id of a league. If it is undefined, the page shows the league that the customer opened last. */
type CampaignParams = { campuid?: string } | undefined;

/**
 * Merges these pages into the `Routes` interface of the navigation module, so that the type
 * checker knows their parameters there too. This has no effect at runtime: a page also needs its
 * import in `campaignsRoutes`.
 */
declare module '../../core/navigation/Routes' {
  interface Routes {
    Medals: CampaignParams;
    CampaignInformation: CampaignParams;
    /**
     * The page can be opened without parameters, so its screen must cope with a missing object as
     * well as with missing `terms`.
     */
    TermsAndConditions: { terms?: readonly string[] } | undefined;
    LeaderBoard: CampaignParams;
    /** If `toOptin` is true, the customer joins the campaign when the page opens. */
    InsuranceEngage: { campuid?: string; type?: string; toOptin?: boolean } | undefined;
    BenefitDetails: undefined;
    CampaignBenefits: CampaignParams;
    CampaignDashboard: CampaignParams;
    FifaLanding: CampaignParams;
    LeaderBoardScreen: CampaignParams;
    MedalScreen: CampaignParams;
    Revoked: CampaignParams;
    FiveXUnlock: undefined;
    FiveXCategoryScreen: undefined;
    /** `entry` is an untyped campaign from the backend's campaign list. */
    CampaignDetails: { entry?: Record<string, unknown> } | undefined;
    StampCampaign: { stamp?: StampWin } | undefined;
    ChestDetails: { campaign?: Record<string, unknown> } | undefined;
    /** Tab that is selected when the page opens: "COUPONS" or "STAMPS". */
    StampHistory: { show?: string } | undefined;
    Jackpot: { jackpot?: Record<string, unknown> } | undefined;
    FestRewardIndex: undefined;
    HighestSpender: undefined;
    RewardParticipation: undefined;
    StampsEarned: undefined;
  }
}

/**
 * `Medals` and `MedalScreen` import the same screen, and so do `LeaderBoard` and
 * `LeaderBoardScreen`, so a change to such a screen affects both routes. `satisfies` checks the
 * entries against `FeatureRoutes` but keeps their exact types.
 */
export const campaignsRoutes = {
  Medals: deepLink(() => import('./league/MedalScreen'), { campuid: id }),
  CampaignInformation: appOnly(() => import('./league/CampaignInformation')),
  TermsAndConditions: noDeepLink(() => import('./TermsAndConditions')),
  LeaderBoard: deepLink(() => import('./league/LeaderBoardScreen'), { campuid: id }),
  InsuranceEngage: deepLink(() => import('./journey/InsuranceDashboard'), {
    campuid: id,
    type: text,
    toOptin: 'appOnly',
  }),
  BenefitDetails: () => import('./league/BenefitDetails'),
  CampaignBenefits: deepLink(() => import('./league/CampaignBenefits'), { campuid: id }),
  CampaignDashboard: deepLink(() => import('./league/CampaignDashboard'), { campuid: id }),
  FifaLanding: () => import('./league/FifaLanding'),
  LeaderBoardScreen: deepLink(() => import('./league/LeaderBoardScreen'), { campuid: id }),
  MedalScreen: deepLink(() => import('./league/MedalScreen'), { campuid: id }),
  Revoked: deepLink(() => import('./league/Revoked'), { campuid: id }),
  FiveXUnlock: () => import('./fiveX/FiveXUnlockScreen'),
  FiveXCategoryScreen: () => import('./fiveX/FiveXCategoryScreen'),
  // The screen shows `NothingChosen` if `entry` is missing or contains no campaign id.
  CampaignDetails: () => import('./stamps/CampaignDetails'),
  StampCampaign: () => import('./stamps/SelectedStampCampaign'),
  ChestDetails: () => import('./chests/ChestDetails'),
  StampHistory: deepLink(() => import('./history/StampHistory'), { show: text }),
  Jackpot: () => import('./jackpot/Jackpot'),
  FestRewardIndex: () => import('./festival/FestRewardIndex'),
  HighestSpender: () => import('./festival/HighestSpender'),
  RewardParticipation: () => import('./festival/Participation'),
  StampsEarned: () => import('./festival/StampsEarned'),
} satisfies FeatureRoutes;
