/*
 * Shows an address in a titled card, one line of text per entry of `lines`. An empty address
 * renders nothing at all, so no card with a lone title is left on the page.
 */
import { StyleSheet } from 'react-native';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { AddressLines } from './cardTracking';
import { DeliveryCard } from './DeliveryCard';

export const AddressBox = ({ title, lines }: { title: string; lines: AddressLines }) =>
  lines.length === 0 ? null : (
    <DeliveryCard title={title}>
      <VynText textAlign="left" color={THEME.text_body_main} style={styles.lines}>
        {lines.join('\n')}
      </VynText>
    </DeliveryCard>
  );

const styles = StyleSheet.create({ lines: { lineHeight: DIMENSIONS.SPACING.m } });
