import { useState } from 'react';
import { RefreshControl, type RefreshControlProps } from 'react-native';
import { THEME } from './theme/THEME';

interface PullToRefreshProps extends Omit<RefreshControlProps, 'refreshing'> {
  /** Refetches the data. If this function returns a promise, the spinner stays until the promise settles. */
  onRefresh: () => void | Promise<unknown>;
}

/**
 * Refreshes a list when the customer pulls it down. Use this component as the list's `refreshControl`. All other props
 * must be passed on to `RefreshControl`, because on Android they contain the content of the list.
 */
export function PullToRefresh({ onRefresh, ...control }: PullToRefreshProps) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = () => {
    const running = onRefresh();
    if (!(running instanceof Promise)) return;
    const end = () => setIsRefreshing(false);
    setIsRefreshing(true);
    running.then(end, end);
  };
  return (
    <RefreshControl
      tintColor={THEME.bg_button}
      colors={[THEME.bg_button]}
      {...control}
      refreshing={isRefreshing}
      onRefresh={refresh}
    />
  );
}
