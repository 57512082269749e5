import type { ReactNode } from 'react';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { FailurePicture } from '../status/statusPictures';
import { type StepTexts, StepView } from './StepView';

interface StepFailedProps extends StepTexts {
  actionButton?: { text?: string; onPress?: () => void };
  /** Content below the button, for example a button for another action. */
  children?: ReactNode;
}

/** Shows a failed step, with a button to continue if `actionButton` has a text. */
export const StepFailed = ({ actionButton = {}, children, ...texts }: StepFailedProps) => (
  <StepView {...texts} picture={<FailurePicture size={SCREEN_WIDTH / 3} />}>
    {actionButton.text ? (
      <VynButton
        text={actionButton.text}
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.LARGE}
        onPress={actionButton.onPress}
      />
    ) : null}
    {children}
  </StepView>
);
