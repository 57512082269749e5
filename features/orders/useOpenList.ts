import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import type { createPages } from '../../core/requests/createPages';

type List<Row, Question> = ReturnType<typeof createPages<Row, Question>>;

/** Has a list at hand as long as the page stands: from its first page on, and anew when something has changed. */
export function useOpenList<Row, Question>(list: List<Row, Question>, question: NoInfer<Question>): void {
  const isOld = list.use((state) => state.isOld);
  const isFocused = useIsFocused();
  // What the list begins with; the customer chooses the rest.
  useEffect(() => void list.open(question), [list]);
  useEffect(() => {
    if (isOld && isFocused) list.refresh();
  }, [list, isOld, isFocused]);
}
