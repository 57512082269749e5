/*
 * Draws a journey step that has no footer and no way to continue.
 */
import type { JourneyStep } from './JourneyStep';
import { StepPage } from './StepPage';

export const RewardScreen = ({ data }: Pick<JourneyStep, 'data'>) => <StepPage data={data} />;
