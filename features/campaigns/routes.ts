import { text } from '../../core/navigation/linkParams';
import { type AreaRoutes, byLink, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

import type { StampWin } from './prizes/campaignWinnings';

declare module '../../core/navigation/Routes' {
  interface Routes {
    Medals: OpenParams;
    CampaignInformation: OpenParams;
    TermsAndConditions: { terms?: readonly string[] } | undefined;
    LeaderBoard: OpenParams;
    InsuranceEngage: OpenParams;
    BenefitDetails: OpenParams;
    CampaignBenefits: OpenParams;
    CampaignDashboard: OpenParams;
    FifaLanding: OpenParams;
    LeaderBoardScreen: OpenParams;
    MedalScreen: OpenParams;
    Revoked: OpenParams;
    FiveXUnlock: OpenParams;
    FiveXCategoryScreen: OpenParams;
    /** The campaign as its list holds it. */
    CampaignDetails: { entry?: Record<string, unknown> } | undefined;
    StampCampaign: { stamp?: StampWin } | undefined;
    ChestDetails: { campaign?: Record<string, unknown> } | undefined;
    /** The tab that it opens with: "COUPONS" or "STAMPS". */
    StampHistory: { show?: string } | undefined;
    Jackpot: { jackpot?: Record<string, unknown> } | undefined;
    FestRewardIndex: undefined;
    HighestSpender: undefined;
    RewardParticipation: undefined;
    StampsEarned: undefined;
  }
}

export const campaignsRoutes = {
  Medals: notBuiltYet,
  CampaignInformation: noLink(notBuiltYet),
  TermsAndConditions: noLink(() => import('./TermsAndConditions')),
  LeaderBoard: notBuiltYet,
  InsuranceEngage: notBuiltYet,
  BenefitDetails: notBuiltYet,
  CampaignBenefits: notBuiltYet,
  CampaignDashboard: notBuiltYet,
  FifaLanding: notBuiltYet,
  LeaderBoardScreen: notBuiltYet,
  MedalScreen: notBuiltYet,
  Revoked: notBuiltYet,
  FiveXUnlock: notBuiltYet,
  FiveXCategoryScreen: noLink(notBuiltYet),
  CampaignDetails: () => import('./stamps/CampaignDetails'),
  StampCampaign: () => import('./stamps/SelectedStampCampaign'),
  ChestDetails: () => import('./chests/ChestDetails'),
  StampHistory: byLink(() => import('./history/StampHistory'), { show: text }),
  Jackpot: () => import('./jackpot/Jackpot'),
  FestRewardIndex: () => import('./festival/FestRewardIndex'),
  HighestSpender: () => import('./festival/HighestSpender'),
  RewardParticipation: () => import('./festival/Participation'),
  StampsEarned: () => import('./festival/StampsEarned'),
} satisfies AreaRoutes;
