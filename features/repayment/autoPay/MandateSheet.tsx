import { StyleSheet } from 'react-native';
import { toast } from '../../../platform/toast';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { RepaymentSheet } from '../RepaymentSheet';
import { AutoPayIllustration } from './AutoPayIllustration';
import { mandateQuestions } from './mandateQuestions';

interface MandateSheetProps {
  /** Key in `mandateQuestions`. The sheet is closed while the key is null. */
  mode: string | null;
  isBusy: boolean;
  closeModal: () => void;
  onConfirm: () => void;
}

/**
 * Asks the customer to confirm a change of the mandate, such as a pause. The sheet stays open until the backend has
 * responded.
 */
export function MandateSheet({ mode, isBusy, closeModal, onConfirm }: MandateSheetProps) {
  const question = mode !== null && Object.hasOwn(mandateQuestions, mode) ? mandateQuestions[mode] : null;
  return (
    <RepaymentSheet
      title={question?.title ?? ''}
      isVisible={question !== null}
      closeModal={() => (isBusy ? toast.show('Please wait!') : closeModal())}
    >
      <AutoPayIllustration width={DIMENSIONS.WIDTHS.IMAGE_WIDTH * 0.7} status={question?.next} />
      <VynText color={THEME.text_body_main} style={styles.text}>
        {question?.description}
      </VynText>
      <VynButton
        type={isBusy ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
        text={question?.button}
        width={VynButtonWidthSize.LARGE}
        onPress={onConfirm}
      />
    </RepaymentSheet>
  );
}

const styles = StyleSheet.create({ text: { lineHeight: 21 } });
