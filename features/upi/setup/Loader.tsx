import { LoaderAnimation } from '../../../ui/VynLoader';
import { type StepTexts, StepView } from './StepView';

/** Something of UPI is under way. */
export const Loader = (texts: Required<StepTexts>) => (
  <StepView {...texts} picture={<LoaderAnimation width={72} height={72} />} />
);
