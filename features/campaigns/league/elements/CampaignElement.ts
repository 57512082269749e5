/** Props of all elements on a league's page. */
export interface CampaignElement {
  /** Data of the element as the backend sent it. */
  compDetails?: unknown;
  /** Id of the league. */
  campaignUUId: string;
}
