import type { ReactNode } from 'react';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { type StepTexts, StepView } from './StepView';

/** A step that is done, and the way on where there is one. */
export const Success = (step: Required<StepTexts> & { children?: ReactNode }) => (
  <StepView {...step} picture={<StatusMark isGood size={120} />} />
);
