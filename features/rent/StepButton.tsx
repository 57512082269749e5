import { VynButton, VynButtonTypes } from '../../ui/buttons/VynButton';

interface StepButtonProps {
  text: string;
  isBusy?: boolean;
  /** False while required input is missing, which disables the button. */
  isReady?: boolean;
  onPress: () => void;
}

export const StepButton = ({ isBusy = false, isReady = true, ...button }: StepButtonProps) => (
  <VynButton
    {...button}
    type={isBusy ? VynButtonTypes.LOADING : isReady ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
  />
);
