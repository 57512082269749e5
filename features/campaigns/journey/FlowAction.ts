import { formatDate } from '../../../core/helpers/dates';
import { objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { campaignDay } from '../../../shared/campaigns/campaignDay';
import { getChoices, getVynnegageCampaign } from './journeyRequests';

/**
 * Step of a journey. A journey is a campaign in which the backend decides after each step what the customer sees next.
 */
export interface Flow {
  /** Name of the backend's template for this step. "" if the response contains no template. */
  Screen: string;
  ScreenData: Readonly<Record<string, unknown>>;
  /** Analytics event that is logged when the step opens. */
  log: { pageName: string };
}

export const CHOICE = 'FULL_SCREEN_ICON_TITLE_DISPLAY_TEXT_SELECTIONS_1';

/** Fetches the step of a journey that the customer has to see next. */
export async function FlowAction(campaignUUId: string): Promise<Flow> {
  const answer = await getVynnegageCampaign(campaignUUId);
  const Screen = stringAt('nextStep.template', answer) ?? '';
  const [choice] = Screen === CHOICE ? await getChoices(campaignUUId) : [];
  const written = (name: string) => {
    const day = campaignDay(`campaign.${name}`, answer);
    return day && formatDate(day, 'DD MMMM, YYYY');
  };
  return {
    Screen,
    ScreenData: {
      ...objectAt('nextStep.data', answer),
      ...choice,
      ActionData: objectsAt('campaignActions', answer),
      parseEndDate: written('endDate'),
      parseCreditDate: written('creditDate'),
    },
    log: { pageName: stringAt('nextStep.pageName', answer) ?? 'DefaultInsuranceDashboard' },
  };
}
