/*
 * Passes a step's texts and children to `StepView`, with a large success mark as picture.
 */
import type { ReactNode } from 'react';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { type StepTexts, StepView } from './StepView';

export const Success = (step: Required<StepTexts> & { children?: ReactNode }) => (
  <StepView {...step} picture={<StatusMark isGood size={120} />} />
);
