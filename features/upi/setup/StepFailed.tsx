import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { FailurePicture } from '../status/statusPictures';
import { type StepTexts, StepView } from './StepView';

interface StepFailedProps extends StepTexts {
  actionButton?: { text?: string; onPress?: () => void };
}

/** A step that failed, and the way on where there is one. */
export const StepFailed = ({ actionButton = {}, ...texts }: StepFailedProps) => (
  <StepView {...texts} picture={<FailurePicture />}>
    {actionButton.text ? (
      <VynButton
        text={actionButton.text}
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.LARGE}
        onPress={actionButton.onPress}
      />
    ) : null}
  </StepView>
);
