import { VynButton, VynButtonTypes } from '../../ui/buttons/VynButton';

interface MainButtonProps {
  text: string;
  onPress: () => void;
  /** True while the request that the button started is pending. */
  isBusy?: boolean;
  /** False while required data is missing. */
  isReady?: boolean;
}

/** Shows the main button of a step in the application. */
export function MainButton({ text, onPress, isBusy = false, isReady = true }: MainButtonProps) {
  const type = isReady ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE;
  return <VynButton text={text} type={isBusy ? VynButtonTypes.LOADING : type} onPress={onPress} />;
}
