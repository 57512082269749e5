import { VynButton, VynButtonTypes } from '../../ui/buttons/VynButton';

interface MainButtonProps {
  text: string;
  onPress: () => void;
  /** True while the button's request is in progress. */
  isBusy?: boolean;
  /** False while the applicant still has to enter or choose something. */
  isReady?: boolean;
}

export function MainButton({ text, onPress, isBusy = false, isReady = true }: MainButtonProps) {
  const type = isReady ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE;
  return <VynButton text={text} type={isBusy ? VynButtonTypes.LOADING : type} onPress={onPress} />;
}
