import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { FormCard } from '../../../ui/forms/FormCard';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface PanContainerProps {
  pan: string;
  loading?: boolean;
  /** Called when the applicant presses "Not your PAN?". */
  onPressHandler: () => void;
}

/** Shows the PAN that the bank has. The applicant can't edit the PAN here. */
export const PanContainer = ({ pan, loading = false, onPressHandler }: PanContainerProps) => (
  <FormCard style={{ gap: DIMENSIONS.SPACING.s, marginVertical: '2%' }}>
    <VynText fontStyle="medium" textAlign="left" color={THEME.waitlist_blue}>
      PAN
    </VynText>
    {loading ? (
      <Skeleton style={{ height: 22, width: '60%' }} />
    ) : (
      <>
        <VynText size="m" fontStyle="bold" textAlign="left">
          {pan}
        </VynText>
        <UnderlineButton
          text="Not your PAN?"
          btnStyle={{ alignSelf: 'flex-start' }}
          onPress={onPressHandler}
        />
      </>
    )}
  </FormCard>
);
