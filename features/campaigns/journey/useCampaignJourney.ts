import { useEffect, useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { stringAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { joinCampaign } from '../../../shared/campaigns/joinCampaign';
import { type Flow, FlowAction } from './FlowAction';
import { markVisited } from './markVisited';

/**
 * Time after which the page shows an error with a retry button, in milliseconds. If the response arrives later, the
 * page still shows it.
 */
const TIMEOUT_MS = 7000;

/**
 * Returns a function that joins the campaign. Repeated calls send no second request, unless the first request has
 * failed.
 */
function createJoining(campaignUUId: string) {
  let running: ReturnType<typeof joinCampaign> | undefined;
  return async () => {
    running ??= joinCampaign(campaignUUId);
    const joining = await running;
    if (joining.is === 'made') return;
    running = undefined;
    throw joining.is === 'refused'
      ? joining.error
      : new Error('No response to the request to join the campaign');
  };
}

type State = { is: 'loading' } | { is: 'failed' } | { is: 'shown'; flow: Flow };

/**
 * Loads the steps of a campaign journey and shows them one by one. If `toOptin` is true, the customer joins the
 * campaign first.
 */
export function useCampaignJourney(campuid: string, toOptin: boolean) {
  const [state, setState] = useState<State>({ is: 'loading' });
  const [join] = useState(() => (toOptin ? createJoining(campuid) : undefined));
  const turns = useRef(0);

  const goOn = async (refusedChoice?: string) => {
    const turn = ++turns.current;
    const show = (next: State) => turn === turns.current && setState(next);
    setState({ is: 'loading' });
    try {
      await join?.();
      const flow = await FlowAction(campuid);
      // If the backend has refused the customer's choice and asks for it again, the page shows an error. If the backend
      // returns another step instead, an earlier request has already stored the choice.
      if (refusedChoice && stringAt('choiceUUId', flow.ScreenData) === refusedChoice)
        throw new Error(`The backend refused the choice ${refusedChoice}`);
      show({ is: 'shown', flow });
      markVisited(campuid);
    } catch (error) {
      show({ is: 'failed' });
      if (!isSessionExpired(error)) sendErrorToFirebase(`Error in InsuranceDashboard, ${error}`);
    }
  };
  const begin = useRef(goOn);
  useEffect(() => void begin.current(), []);

  const isLoading = state.is === 'loading';
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setState({ is: 'failed' }), TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isLoading]);

  return { state, goOn };
}
