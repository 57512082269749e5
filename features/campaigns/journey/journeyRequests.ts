/*
 * Builds and sends the requests of a journey campaign: one reads the progress, one reads a list of
 * choices and one posts the customer's selection. Both reads pass a validator for the response,
 * but the post passes none.
 */
import { listValidator, recordValidator } from '../../../core/errors/basicValidators';
import { services } from '../../../core/errors/QuorvelError';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

const service = services.VynEngage;

/** Fetches the customer's progress in a journey campaign, and the step to show next. */
export const getVynnegageCampaign = (campaignUUId: string) =>
  new APIService(`${API_URLS.getVisibleCampaign}/${encodeURIComponent(campaignUUId)}`, {
    validator: recordValidator,
    service,
  }).sendRequest();

export const getChoices = (location: string) =>
  new APIService(`${API_URLS.getCampaignResult}/choices`, {
    queryParams: { feature: 'CAMPAIGN_ACTION', location },
    validator: listValidator,
    service,
  }).sendRequest();

/**
 * `selectionUUIds` is a list, so one choice can carry several selected ids.
 */
export const postchoices = (selection: { choiceUuid: string; selectionUUIds: readonly string[] }) =>
  new APIService(`${API_URLS.getCampaignResult}/choices/select`, {
    method: 'POST',
    body: selection,
    service,
  }).sendRequest();
