import { VynButton, VynButtonTypes } from '../../ui/buttons/VynButton';

interface StepButtonProps {
  text: string;
  isBusy?: boolean;
  /** Something is missing yet. */
  isReady?: boolean;
  onPress: () => void;
}

/** The main action of a page: it waits for what is missing, and for what it has begun. */
export const StepButton = ({ isBusy = false, isReady = true, ...button }: StepButtonProps) => (
  <VynButton
    {...button}
    type={isBusy ? VynButtonTypes.LOADING : isReady ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
  />
);
