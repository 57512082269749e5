import { useNavigation } from '../../core/navigation/useNavigation';

/** Ends a step of the application: the router knows what comes next. */
export function useStepDone(): () => void {
  const navigation = useNavigation();
  return () => navigation.whenFocused(() => navigation.navigate('StatusScreen'));
}
