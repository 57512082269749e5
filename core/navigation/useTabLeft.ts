import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useFocusEffect } from './useFocusEffect';

/** Calls `onLeft` when the customer selects another main tab. Pages that open above the tabs don't trigger the call. */
export function useTabLeft(onLeft: () => void): void {
  const tabs = useNavigation<NavigationProp<ParamListBase>>().getParent();
  const own = useRef<string>(undefined);
  const newest = useRef(onLeft);
  useEffect(() => {
    newest.current = onLeft;
  });

  useFocusEffect(() => {
    const { routes, index } = tabs?.getState() ?? {};
    own.current = routes?.[index ?? 0].key;
  });
  useEffect(
    () =>
      tabs?.addListener('state', ({ data }) => {
        const { routes, index } = data.state;
        if (own.current && routes[index].key !== own.current) newest.current();
      }),
    [tabs],
  );
}
