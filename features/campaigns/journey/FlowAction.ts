import { formatDate } from '../../../core/helpers/dates';
import { objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { campaignDay } from '../../../shared/campaigns/campaignDay';
import { getChoices, getVynnegageCampaign } from './journeyRequests';

/** Step of a journey, which is a campaign whose steps the backend decides one by one. */
export interface Flow {
  /** Name of the template that shows the step. "" if the backend names no template. */
  Screen: string;
  ScreenData: Readonly<Record<string, unknown>>;
  /** Analytics event for opening the step. */
  log: { pageName: string };
}

export const CHOICE = 'FULL_SCREEN_ICON_TITLE_DISPLAY_TEXT_SELECTIONS_1';

/** Fetches the next step of a journey. */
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
