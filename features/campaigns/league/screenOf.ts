/*
 * Looks up one screen's settings in a campaign's raw record, for example at
 * `appMetaData.screens.DASHBOARD_SCREEN`; `ScreenType` restricts callers to the listed names.
 */
import { objectAt } from '../../../core/helpers/lookups';
import type { Campaign } from '../../../shared/campaigns/visibleCampaigns';

type ScreenType =
  | 'INFORMATION_SCREEN'
  | 'DASHBOARD_SCREEN'
  | 'LEADERBOARD_SCREEN'
  | 'ACTION_LOG_SCREEN'
  | 'CUSTOMER_BLACKLISTED_SCREEN'
  | 'CAMPAIGN_STATUS_FROZEN_SCREEN'
  | 'CAMPAIGN_STATUS_SETTLED_SCREEN';

export const screenOf = ({ record }: Campaign, type: ScreenType) =>
  objectAt(`appMetaData.screens.${type}`, record);
