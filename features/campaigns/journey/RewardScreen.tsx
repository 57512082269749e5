import type { JourneyStep } from './JourneyStep';
import { StepPage } from './StepPage';

/** Shows the reward of a journey. */
export const RewardScreen = ({ data }: Pick<JourneyStep, 'data'>) => <StepPage data={data} />;
