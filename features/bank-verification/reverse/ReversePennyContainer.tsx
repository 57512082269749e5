/*
 * Renders the card that offers verification by a UPI payment of ₹1, with a drawer for choosing the
 * UPI app and a sheet that explains the payment. Nearly all state comes from the `penny` object,
 * which the parent passes in: its flags select what is shown, and presses go back to its `verify`,
 * `openApp` and `closeChooser`. Pressing the button calls `verify`, the drawer opens when
 * `chooser` becomes a list, and choosing an app passes that entry to `openApp`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { InfoSheet } from '../../../ui/sheets/InfoSheet';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { ReversePenny } from './useReversePenny';

/** Offers to verify the account by paying ₹1 from it. Renders nothing if the bank doesn't offer this. */
export function ReversePennyContainer({ penny }: { penny: ReversePenny }) {
  // The only state of the card itself. It must stand before the early returns, so that the hook is
  // called on every render.
  const [showsReason, setShowsReason] = useState(false);
  // Tested before `isReady`, so a bank without this offer never shows the placeholder.
  if (!penny.isOffered) return null;
  if (!penny.isReady) return <Skeleton style={styles.placeholder} />;
  // Loading takes precedence over disabled in the button's look: with both flags set, it is
  // `LOADING`. The `verify` callback is passed in all three looks. The drawer is open whenever
  // `chooser` is not null, so an empty list would open it with just its heading. App names serve
  // as React keys and must differ from each other. The link to the explanation appears only when
  // `usesSdk` is set, and the note about the ₹1 depends on `reason`.
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <VynText fontStyle="bold">Verify account by UPI</VynText>
        <View style={styles.tag}>
          <VynText size="xxs" fontStyle="semiBold" color={THEME.state_success}>
            Faster
          </VynText>
        </View>
      </View>
      <VynText textAlign="left">To verify your Bank Account we will withdraw ₹1 with UPI.</VynText>
      <InfoNoteContainer
        text={
          penny.reason === 'EDD'
            ? '₹1 will be deposited to your new Credit Card account post validation'
            : '₹1 will be refunded post validation'
        }
        style={{ containerWidth: '100%', backgroundColor: THEME.bg_primary_background }}
      />
      {penny.usesSdk && <UnderlineButton text="Want to know why? " onPress={() => setShowsReason(true)} />}
      <VynButton
        text="UPI Quick Verify"
        type={
          penny.isLoading
            ? VynButtonTypes.LOADING
            : penny.isDisabled
              ? VynButtonTypes.SECONDARY_ACTIVE
              : VynButtonTypes.ACTIVE
        }
        width={SCREEN_WIDTH * 0.6}
        onPress={penny.verify}
      />
      <Drawer isVisible={penny.chooser !== null} closeModal={penny.closeChooser} label="Pay Using">
        <DrawerMarker />
        <View style={styles.apps}>
          <VynText size="m" fontStyle="bold" accessibilityRole="header">
            Pay Using
          </VynText>
          {penny.chooser?.map((app) => (
            <ActionRow
              key={app.name}
              icon="account-balance"
              title={app.name}
              isInCard
              onPress={() => penny.openApp(app)}
            />
          ))}
        </View>
      </Drawer>
      <InfoSheet
        isVisible={showsReason}
        onClose={() => setShowsReason(false)}
        icon="info"
        title="Account Verification"
        points={[
          'To verify your Bank Account we will withdraw ₹1 with UPI.',
          'This amount after successful verification will get deposited to your Credit Card account as a first transaction, mandated by RBI.',
          'In case of failure, any amount deducted will be refunded to the Source Account within 48 hours',
        ]}
        button="Got It"
      />
    </View>
  );
}

/**
 * The placeholder is as wide as the card, so the width stays the same when the card replaces it.
 * `PANEL_STYLE` is spread last, so its values win over equal keys before it.
 */
const styles = StyleSheet.create({
  placeholder: { width: DIMENSIONS.CONTAINER_WIDTH, height: 140, borderRadius: 20 },
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  header: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  tag: {
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: 3,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: THEME.state_success,
  },
  apps: { width: '100%', gap: DIMENSIONS.SPACING.s, paddingTop: DIMENSIONS.SPACING.r },
});
