import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import type { createInfiniteQuery } from '../../core/requests/createInfiniteQuery';

type List<Row, Question> = ReturnType<typeof createInfiniteQuery<Row, Question>>;

/** Has a list at hand as long as the page stands: from its first page on, and anew when something has changed. */
export function useOpenList<Row, Question>(list: List<Row, Question>, question: NoInfer<Question>): void {
  const isOld = list.use((state) => state.isOld);
  const isFocused = useIsFocused();
  // What the list begins with; the customer chooses the rest.
  useEffect(() => void list.open(question), [list]);
  useEffect(() => {
    if (isOld && isFocused) list.fetchIfNeeded();
  }, [list, isOld, isFocused]);
}
