import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { ListError } from '../../../ui/placeholders/ListError';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { useSuggestions } from './suggestions';

interface SuggestedProps {
  by: ReturnType<typeof useSuggestions>;
  children: ReactNode;
}

/** What is drawn from the suggestions for a journey, or why there is nothing to draw. */
export function Suggested({ by: { budgets, hasFailed, retry }, children }: SuggestedProps) {
  if (budgets?.length) return children;
  if (budgets)
    return (
      <VynText color="inactive" style={styles.text}>
        We can't say yet what this trip will cost.
      </VynText>
    );
  if (!hasFailed) return <Skeleton style={styles.placeholder} />;
  return (
    <ListError
      hasFailed
      header="Something went wrong!"
      description="We couldn't read what this trip will cost."
    >
      <UnderlineButton text="Retry" color="primary" fontStyle="bold" onPress={retry} />
    </ListError>
  );
}

const styles = StyleSheet.create({
  text: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', lineHeight: 22 },
  placeholder: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: 160,
    alignSelf: 'center',
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
  },
});
