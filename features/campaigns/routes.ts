import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    Medals: OpenParams;
    CampaignInformation: OpenParams;
    TermsAndConditions: OpenParams;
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
    CampaignDetails: OpenParams;
    StampCampaign: OpenParams;
    ChestDetails: OpenParams;
    StampHistory: OpenParams;
    Jackpot: OpenParams;
    FestRewardIndex: OpenParams;
    HighestSpender: OpenParams;
    RewardParticipation: OpenParams;
    StampsEarned: OpenParams;
  }
}

export const campaignsRoutes = {
  Medals: notBuiltYet,
  CampaignInformation: noLink(notBuiltYet),
  TermsAndConditions: notBuiltYet,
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
  CampaignDetails: notBuiltYet,
  StampCampaign: notBuiltYet,
  ChestDetails: notBuiltYet,
  StampHistory: notBuiltYet,
  Jackpot: noLink(notBuiltYet),
  FestRewardIndex: notBuiltYet,
  HighestSpender: notBuiltYet,
  RewardParticipation: notBuiltYet,
  StampsEarned: notBuiltYet,
} satisfies AreaRoutes;
