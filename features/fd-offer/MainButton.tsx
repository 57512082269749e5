import { VynButton, VynButtonTypes } from '../../ui/buttons/VynButton';

interface MainButtonProps {
  text: string;
  onPress: () => void;
  /** What it asked for is under way. */
  isBusy?: boolean;
  /** False: something is still missing. */
  isReady?: boolean;
}

/** The way on from a step. */
export function MainButton({ text, onPress, isBusy = false, isReady = true }: MainButtonProps) {
  const type = isReady ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE;
  return <VynButton text={text} type={isBusy ? VynButtonTypes.LOADING : type} onPress={onPress} />;
}
