import { id, text } from '../../core/navigation/linkParams';
import { appOnly, deepLink, type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { StampWin } from './prizes/campaignWinnings';

/** `campuid` is the campaign's id. Without an id, the page shows the league that was open last. */
type CampaignParams = { campuid?: string } | undefined;

declare module '../../core/navigation/Routes' {
  interface Routes {
    Medals: CampaignParams;
    CampaignInformation: CampaignParams;
    TermsAndConditions: { terms?: readonly string[] } | undefined;
    LeaderBoard: CampaignParams;
    /** `toOptin` is true if the customer joins the campaign when the page opens. */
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
    /** Campaign as the backend's campaign list contains it. */
    CampaignDetails: { entry?: Record<string, unknown> } | undefined;
    StampCampaign: { stamp?: StampWin } | undefined;
    ChestDetails: { campaign?: Record<string, unknown> } | undefined;
    /** Tab that is open first: "COUPONS" or "STAMPS". */
    StampHistory: { show?: string } | undefined;
    Jackpot: { jackpot?: Record<string, unknown> } | undefined;
    FestRewardIndex: undefined;
    HighestSpender: undefined;
    RewardParticipation: undefined;
    StampsEarned: undefined;
  }
}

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
