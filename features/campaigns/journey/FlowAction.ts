import { formatDate } from '../../../core/helpers/dates';
import { recordAt, recordsAt, textAt } from '../../../core/helpers/lookups';
import { campaignDay } from '../../../shared/campaigns/campaignDay';
import { getChoices, getVynnegageCampaign } from './journeyRequests';

/** A step of a journey. */
export interface Flow {
  /** The template that draws it; empty where the company names none. */
  Screen: string;
  ScreenData: Readonly<Record<string, unknown>>;
  /** What is recorded when it shows. */
  log: { pageName: string };
}

export const CHOICE = 'FULL_SCREEN_ICON_TITLE_DISPLAY_TEXT_SELECTIONS_1';

/** Asks the company what the journey shows next. */
export async function FlowAction(campaignUUId: string): Promise<Flow> {
  const answer = await getVynnegageCampaign(campaignUUId);
  const Screen = textAt('nextStep.template', answer) ?? '';
  const [choice] = Screen === CHOICE ? await getChoices(campaignUUId) : [];
  const written = (name: string) => {
    const day = campaignDay(`campaign.${name}`, answer);
    return day && formatDate(day, 'DD MMMM, YYYY');
  };
  return {
    Screen,
    ScreenData: {
      ...recordAt('nextStep.data', answer),
      ...choice,
      ActionData: recordsAt('campaignActions', answer),
      parseEndDate: written('endDate'),
      parseCreditDate: written('creditDate'),
    },
    log: { pageName: textAt('nextStep.pageName', answer) ?? 'DefaultInsuranceDashboard' },
  };
}
