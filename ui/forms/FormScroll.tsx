import { createContext, type Ref, useCallback, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { displayInfo } from '../../platform/displayInfo';

/** Takes what is said of a refused field, for as long as it is said. */
export const FaultsContext = createContext<((line: View) => () => void) | undefined>(undefined);

export interface FormScrollHandle {
  /** For a press that is refused once more: what is wrong has been said, and may be out of sight again. */
  showFault: () => void;
}

interface FormScrollProps extends Omit<ScrollViewProps, 'ref'> {
  ref?: Ref<FormScrollHandle>;
}

/** A field and its name stand so high above what is said of it. */
const FIELD = 120;

const topOf = (view: View): Promise<{ top: number; height: number }> =>
  new Promise((resolve) => {
    view.measureInWindow((_x, top, _width, height) => resolve({ top, height }));
  });

/** The fields of a form. The first one that is refused comes into sight. */
export function FormScroll({ ref, ...props }: FormScrollProps) {
  const window = useRef<View>(null);
  const list = useRef<ScrollView>(null);
  const offset = useRef(0);
  const [faults] = useState(() => new Set<View>());

  const showFault = useCallback(() => {
    // What the press finds wrong is drawn by then.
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
