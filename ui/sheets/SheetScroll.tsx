import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useKeyboard } from '../../core/helpers/useKeyboard';
import { SCREEN_HEIGHT } from '../theme/THEME';
import { useInsets } from '../useInsets';

/** A sheet's marker, its edges and a line at its foot. */
const SHEET_EDGES = 120;

interface SheetScrollProps {
  /** How high is what else stands on the sheet, such as a button. */
  besides?: number;
  children: ReactNode;
}

/** The content of a sheet that may be higher than what the screen and the keyboard leave. */
export function SheetScroll({ besides = 0, children }: SheetScrollProps) {
  const { top, bottom } = useInsets();
  const room = SCREEN_HEIGHT - top - bottom - useKeyboard() - SHEET_EDGES - besides;
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={{ flexGrow: 0, maxHeight: Math.max(room, 120) }}
    >
      {children}
    </ScrollView>
  );
}
