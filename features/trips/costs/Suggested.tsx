/*
 * Decides what a page shows in place of its cost estimates while these are loading, missing or
 * empty. An undefined `budgets` leaves the choice to `QueryContent`, and an empty list counts as a
 * successful answer with nothing to show.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { useSuggestions } from './suggestions';

interface SuggestedProps {
  /**
   * Taken from the hook's return type, so the two can't drift apart.
   */
  by: ReturnType<typeof useSuggestions>;
  /**
   * The caller creates these elements before the check here, so expressions in them must cope with
   * missing budgets.
   */
  children: ReactNode;
}

/**
 * Renders its children if there are cost estimates for the trip. Otherwise shows that the estimates are loading,
 * couldn't be loaded, or don't exist.
 */
export const Suggested = ({ by: { budgets, hasFailed, retry }, children }: SuggestedProps) => (
  <QueryContent
    what="the cost of this trip"
    failure="Something went wrong!"
    hasFailed={hasFailed}
    onRetry={retry}
    placeholder={<Skeleton style={styles.placeholder} />}
  >
    {budgets &&
      (budgets.length > 0 ? (
        children
      ) : (
        <VynText color="inactive" style={styles.text}>
          We can’t estimate the cost of this trip yet.
        </VynText>
      ))}
  </QueryContent>
);

const styles = StyleSheet.create({
  text: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', lineHeight: 22 },
  placeholder: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: 160,
    alignSelf: 'center',
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
  },
});
