import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { RepaymentPage } from '../RepaymentPage';

/** A page about the card's bill, which a link can open on an add-on card, too: that one has none. */
export function OwnBill({ title, children }: { title: string; children: ReactNode }) {
  const isPrimary = useSession((data) => data.relationshipLevel) === 0;
  if (isPrimary) return children;
  return (
    <RepaymentPage title={title}>
      <VynText color={THEME.text_body_main} style={styles.text}>
        There is no bill for an add-on card. What you spend is on the bill of the person who gave you this
        card.
      </VynText>
    </RepaymentPage>
  );
}

const styles = StyleSheet.create({ text: { lineHeight: 21 } });
