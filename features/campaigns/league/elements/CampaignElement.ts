/** Props of all components that render an element of a league page. */
export interface CampaignElement {
  /** Untyped data of the element, as the backend sent it. */
  compDetails?: unknown;
  campaignUUId: string;
}
