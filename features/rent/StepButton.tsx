import { VynButton, VynButtonTypes } from '../../ui/buttons/VynButton';

interface StepButtonProps {
  text: string;
  isBusy?: boolean;
  /** False while required input is missing. The button is disabled then. */
  isReady?: boolean;
  onPress: () => void;
}

/** Renders the main button of a page, with a spinner while `isBusy` is true. */
export const StepButton = ({ isBusy = false, isReady = true, ...button }: StepButtonProps) => (
  <VynButton
    {...button}
    type={isBusy ? VynButtonTypes.LOADING : isReady ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
  />
);
