import { createContext, type Ref, useCallback, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { displayInfo } from '../../platform/displayInfo';

/**
 * Context with a function that registers the error message of a form field, so that `FormScroll` can scroll to it. The
 * function returns a callback that removes the message again.
 */
export const FaultsContext = createContext<((line: View) => () => void) | undefined>(undefined);

export interface FormScrollHandle {
  /**
   * Scrolls to the first error message. Call this function when the customer submits a form with errors, because the
   * message may be outside the visible area.
   */
  showFault: () => void;
}

interface FormScrollProps extends Omit<ScrollViewProps, 'ref'> {
  ref?: Ref<FormScrollHandle>;
}

/**
 * Approximate height of a field with its label, in points. `FormScroll` keeps this height visible above an error
 * message, so that the customer also sees the field.
 */
const FIELD = 120;

const topOf = (view: View): Promise<{ top: number; height: number }> =>
  new Promise((resolve) => {
    view.measureInWindow((_x, top, _width, height) => resolve({ top, height }));
  });

/** Scrolls the fields of a form. If an error message appears, its field automatically scrolls into view. */
export function FormScroll({ ref, ...props }: FormScrollProps) {
  const window = useRef<View>(null);
  const list = useRef<ScrollView>(null);
  const offset = useRef(0);
  const [faults] = useState(() => new Set<View>());

  const showFault = useCallback(() => {
    // Waits for the next frame, because the error messages of the submitted form aren't rendered yet.
    requestAnimationFrame(async () => {
      if (!window.current || faults.size === 0) return;
      const [seen, ...lines] = await Promise.all([window.current, ...faults].map(topOf));
      const first = lines.reduce((best, line) => (line.top < best.top ? line : best));
      const isSeen = first.top - FIELD >= seen.top && first.top + first.height <= seen.top + seen.height;
      if (isSeen) return;
      const y = Math.max(0, offset.current + first.top - seen.top - seen.height / 2);
      list.current?.scrollTo({ y, animated: !displayInfo.reducesMotion() });
    });
  }, [faults]);
  useImperativeHandle(ref, () => ({ showFault }), [showFault]);

  const add = useCallback(
    (line: View) => {
      faults.add(line);
      showFault();
      return () => void faults.delete(line);
    },
    [faults, showFault],
  );
  return (
    <FaultsContext value={add}>
      <View ref={window} collapsable={false} style={styles.window}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          {...props}
          ref={list}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => {
            offset.current = nativeEvent.contentOffset.y;
          }}
        />
      </View>
    </FaultsContext>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
