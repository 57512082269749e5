import { useRef } from 'react';
import { useFocusEffect } from '../../core/navigation/useFocusEffect';
import { useNavigation } from '../../core/navigation/useNavigation';

/**
 * Ends a step of the application: the router knows what comes next. Where another page has come in front meanwhile, it
 * goes on once this one is seen again.
 */
export function useStepDone(): () => void {
  const navigation = useNavigation();
  const isDue = useRef(false);
  useFocusEffect(() => {
    if (!isDue.current) return;
    isDue.current = false;
    navigation.navigate('StatusScreen');
  });
  return () => {
    isDue.current = !navigation.isFocused();
    if (!isDue.current) navigation.navigate('StatusScreen');
  };
}
