import { useNavigation } from '../../core/navigation/useNavigation';

/**
 * Returns a function that ends a step of the card application: it opens the router page `StatusScreen`, which finds the
 * next step.
 */
export function useStepDone(): () => void {
  const navigation = useNavigation();
  return () => navigation.whenFocused(() => navigation.navigate('StatusScreen'));
}
