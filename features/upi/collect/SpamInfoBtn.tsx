/*
 * Shows an info icon in the corner of a request card and, after a tap, a small menu in its place.
 * Choosing an entry sends nothing yet: it puts a question into the useBlockOrSpam store, and
 * BlockConfirmationModal on the page asks for confirmation. Whether the menu is open is local to
 * each card.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { stringAt } from '../../../core/helpers/lookups';
import type { PendingRequest } from '../../../shared/upi/bridge/upiRunners';
import { hitSlopFor, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { useBlockOrSpam } from './useBlockOrSpam';

const entries = [
  { type: 'BLOCK', text: 'Block this person' },
  { type: 'SPAM', text: 'Report this user' },
] as const;

/** Opens a menu to block or report the sender of a collect request. */
export function SpamInfoBtn({ request }: { request: PendingRequest }) {
  const [isOpen, setIsOpen] = useState(false);
  // Closes the menu before the confirmation opens, so the menu isn't still there when the sheet
  // has gone. Ids that are absent from the request are passed on as empty strings.
  const choose = (type: 'BLOCK' | 'SPAM') => {
    setIsOpen(false);
    useBlockOrSpam.getState().toggleModal({
      type,
      name: stringAt('payeeName', request),
      payeeVpa: stringAt('payeeVpa', request) ?? '',
      upiRequestId: stringAt('gatewayTransactionId', request) ?? '',
    });
  };
  if (!isOpen)
    return (
      <Touchable
        label="Block or report this person"
        onPress={() => setIsOpen(true)}
        hitSlop={hitSlopFor(16)}
        style={styles.icon}
      >
        <Icon name="info" size={16} color={THEME.text_inactive} />
      </Touchable>
    );
  // The layer fills the whole card, so while the menu is open, a tap elsewhere on the card closes
  // it and doesn't reach Approve or Decline. The closing area is rendered before the menu and so
  // lies beneath it; in the other order it would catch the taps on the entries.
  return (
    <View style={styles.layer}>
      <Touchable label="Close" onPress={() => setIsOpen(false)} style={StyleSheet.absoluteFill} />
      <View style={styles.menu}>
        {entries.map(({ type, text }, index) => (
          <Touchable
            key={type}
            onPress={() => choose(type)}
            style={[styles.entry, index > 0 && styles.afterEntry]}
          >
            <VynText size="xxs" fontStyle="medium">
              {text}
            </VynText>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * The icon and the layer come first among the card's children, so without zIndex the later ones
 * would be drawn over them.
 */
const styles = StyleSheet.create({
  icon: { position: 'absolute', top: 8, right: 8, zIndex: 1 },
  layer: { ...StyleSheet.absoluteFill, zIndex: 1 },
  menu: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 200,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_2,
  },
  entry: { minHeight: 44, alignItems: 'center', justifyContent: 'center', marginHorizontal: 15 },
  afterEntry: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: THEME.text_inactive },
});
