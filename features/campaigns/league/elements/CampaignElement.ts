/** What each element of a league's page is drawn from. */
export interface CampaignElement {
  /** As the backend sent it. */
  compDetails?: unknown;
  /** The league that the page is about. */
  campaignUUId: string;
}
