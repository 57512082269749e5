import { StatusMark } from '../../../ui/icons/StatusMark';
import { type StepTexts, StepView } from './StepView';

export const Success = (texts: Required<StepTexts>) => (
  <StepView {...texts} picture={<StatusMark isGood />} />
);
