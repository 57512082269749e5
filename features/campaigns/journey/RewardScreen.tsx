import type { JourneyStep } from './JourneyStep';
import { StepPage } from './StepPage';

/** What the journey has brought. */
export const RewardScreen = ({ data }: Pick<JourneyStep, 'data'>) => <StepPage data={data} />;
