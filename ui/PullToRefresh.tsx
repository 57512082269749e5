import { useState } from 'react';
import { RefreshControl, type RefreshControlProps } from 'react-native';
import { THEME } from './theme/THEME';

interface PullToRefreshProps extends Omit<RefreshControlProps, 'refreshing'> {
  /** Loads the data again. The spinner stays until a returned promise settles, and disappears at once without one. */
  onRefresh: () => void | Promise<unknown>;
}

/**
 * The `refreshControl` of a list. Passes all other props on, because the list adds some of its own, on Android even its
 * content.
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
