/*
 * Draws the card face with the customer's name from the session, tilted in space and wrapped in a
 * floating movement. The bank and the network come from the caller, since they may differ from
 * those in the session.
 */
import { StyleSheet, View } from 'react-native';
import type { CardNetwork } from '../../../../core/records/PRODUCT_CONSTANTS';
import { useSession } from '../../../../core/session/GLOBAL_DATA';
import { QuorvelFront } from '../../../../shared/card/face/QuorvelFront';
import { Floating } from '../../../../shared/decision/Floating';
import { SCREEN_HEIGHT } from '../../../../ui/theme/THEME';

interface FloatingCardProps {
  bankCode: string | null;
  /** Card network, such as Visa. Null if the network isn't known yet. */
  network: CardNetwork | null;
}

/** Shows the customer's new card, which moves slowly up and down. */
export function FloatingCard({ bankCode, network }: FloatingCardProps) {
  // Each selector picks a single field instead of building a new object.
  const firstName = useSession((data) => data.firstName);
  const lastName = useSession((data) => data.lastName);
  // A null `network` is also passed on as `hideNetwork`, so the card can be shown before its
  // network is known.
  return (
    <Floating by={20}>
      <View style={styles.card}>
        <QuorvelFront
          firstName={firstName}
          lastName={lastName}
          bankCode={bankCode}
          network={network}
          hideNetwork={network === null}
          material="PLASTIC"
        />
      </View>
    </Floating>
  );
}

/**
 * The order of the transforms matters: `perspective` comes first so that the rotations after it
 * get depth, and changing the order of the rotations would change the final tilt.
 */
const styles = StyleSheet.create({
  card: {
    height: SCREEN_HEIGHT * 0.4,
    alignItems: 'center',
    justifyContent: 'center',
    transform: [{ perspective: 400 }, { rotateX: '10deg' }, { rotateY: '-20deg' }, { rotateZ: '5deg' }],
  },
});
