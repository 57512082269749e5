/*
 * Spaces gallery specimens 12 apart: `Row` centres them side by side and wraps when the width runs
 * out, while `Column` stacks them.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

export const Row = ({ children }: { children: ReactNode }) => (
  <View
    style={{
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 12,
      paddingHorizontal: 16,
    }}
  >
    {children}
  </View>
);

export const Column = ({ children }: { children: ReactNode }) => <View style={{ gap: 12 }}>{children}</View>;
