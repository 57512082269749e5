import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../core/navigation/useNavigation';
import { BBPSLogo } from '../../shared/bills/BBPSLogo';
import { ScreenWithHeader } from '../../ui/ScreenWithHeader';
import { THEME } from '../../ui/theme/THEME';
import { useInsets } from '../../ui/useInsets';
import { NoBillDue } from './NoBillDue';

type BillPageProps = Omit<ComponentProps<typeof ScreenWithHeader>, 'navigation'>;

/** Layout of the pages on which the customer finds a bill to pay. Shows a sheet if the biller has no bill to pay. */
export function BillPage({ children, footer, ...page }: BillPageProps) {
  const navigation = useNavigation();
  const { bottom } = useInsets();
  return (
    // `hasSafeArea` is false, because the white bar with the BBPS logo must reach the bottom edge of the screen.
    <ScreenWithHeader {...page} navigation={navigation} footer={footer} hasSafeArea={false}>
      <View style={styles.content}>{children}</View>
      {footer === undefined && (
        <View style={[styles.bar, { paddingBottom: bottom }]}>
          <BBPSLogo />
        </View>
      )}
      <NoBillDue />
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 }, bar: { backgroundColor: THEME.bg_white } });
