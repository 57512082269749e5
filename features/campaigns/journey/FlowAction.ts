import { formatDate } from '../../../core/helpers/dates';
import { objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { campaignDay } from '../../../shared/campaigns/campaignDay';
import { getChoices, getVynnegageCampaign } from './journeyRequests';

/** A step of a journey. */
export interface Flow {
  /** The template that draws it; empty where the backend names none. */
  Screen: string;
  ScreenData: Readonly<Record<string, unknown>>;
  /** What is recorded when it shows. */
  log: { pageName: string };
}

export const CHOICE = 'FULL_SCREEN_ICON_TITLE_DISPLAY_TEXT_SELECTIONS_1';

/** Asks the backend what the journey shows next. */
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
