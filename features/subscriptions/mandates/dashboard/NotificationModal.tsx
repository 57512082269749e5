/*
 * Lets the customer tick notification channels in a drawer and saves them together. The saved
 * preference comes in as a prop, and the sheet keeps only the differences from it until Save is
 * pressed. A save goes through useSheetChange, which supplies the busy state and tells whether the
 * result is still awaited. The sheet closes after a successful save, and stays open with the
 * choices kept if the update is refused.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showToast } from '../../../../core/logging/showToast';
import type { Channels } from '../../../../shared/subscriptions/mandates/processData';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes } from '../../../../ui/buttons/VynButton';
import { Icon } from '../../../../ui/icons/Icon';
import { RoundIcon } from '../../../../ui/icons/RoundIcon';
import { Drawer } from '../../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../../ui/sheets/DrawerMarker';
import { useSheetChange } from '../../../../ui/sheets/useSheetChange';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { updateChannels } from './updateChannels';

interface NotificationModalProps {
  isVisible: boolean;
  notificationPreference: Channels;
  closeModal: () => void;
}

/**
 * The constant keys let TypeScript use them as an index into the chosen channels. The line break
 * is only for the tile, and is replaced with a space in the accessibility label.
 */
const tiles = [
  { key: 'sms', text: 'SMS' },
  { key: 'push', text: 'App\nNotification' },
] as const;

/** Lets the customer choose how they are notified about subscriptions. SMS or push notifications must stay on. */
export function NotificationModal({ isVisible, notificationPreference, closeModal }: NotificationModalProps) {
  // Holds just the tiles that were pressed, so an untouched channel still follows
  // notificationPreference if that changes while the sheet is open.
  const [changed, setChanged] = useState<Partial<Channels>>({});
  const { isBusy, run, forget } = useSheetChange();
  // The later spread wins. With sms on and push off in the preference, pressing push gives { push:
  // true } in changed, and both are on here.
  const chosen = { ...notificationPreference, ...changed };
  const isEnough = chosen.sms || chosen.push;

  // The component isn't unmounted by hiding the drawer, so unsaved choices have to be cleared
  // here, or they would be back at the next opening. It has no check for isBusy, so it can also
  // run during a save, which is why forget is called too.
  const leave = () => {
    forget();
    setChanged({});
    closeModal();
  };
  // The value of run only says whether the result is still awaited, so the refusal is carried out
  // of the callback in a variable. Both are checked before leaving, because a result that nobody
  // awaits must not close a sheet that may have been opened again.
  const save = async () => {
    if (!isEnough) return showToast('Please select at least one');
    let isRefused = false;
    const isAwaited = await run(async () => {
      isRefused = await updateChannels(chosen);
    });
    if (isAwaited && !isRefused) leave();
  };
  // With no channel chosen, the Save button gets inactive colours but keeps its ACTIVE type, so
  // that a press still reaches save and shows the toast with the reason. The tiles are disabled
  // during a save, so the choices can't drift from what was sent.
  return (
    <Drawer isVisible={isVisible} closeModal={leave} label="Choose how you get subscription updates">
      <DrawerMarker />
      <View style={styles.content}>
        <RoundIcon name="notifications" size={80} />
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          Tell us how you would like to receive updates on your subscriptions
        </VynText>
        <View style={styles.tiles}>
          {tiles.map(({ key, text }) => (
            <Touchable
              key={key}
              role="checkbox"
              label={text.replace('\n', ' ')}
              state={{ checked: chosen[key] }}
              disabled={isBusy}
              onPress={() => setChanged({ ...changed, [key]: !chosen[key] })}
              style={[styles.tile, chosen[key] && styles.selected]}
            >
              <VynText fontStyle="semiBold" color={chosen[key] ? THEME.waitlist_blue : THEME.text_gray}>
                {text}
              </VynText>
              {chosen[key] && (
                <View style={styles.badge}>
                  <Icon name="check-circle" size={18} color={THEME.waitlist_blue} />
                </View>
              )}
            </Touchable>
          ))}
        </View>
        <VynButton
          text="Save"
          type={isBusy ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
          {...(!isEnough && { color: THEME.button_inactive, textColor: THEME.text_black })}
          onPress={save}
        />
      </View>
    </Drawer>
  );
}

/**
 * The badge is positioned absolutely, so ticking a tile doesn't move its text.
 */
const styles = StyleSheet.create({
  content: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingTop: DIMENSIONS.SPACING.l,
  },
  tiles: { alignSelf: 'stretch', flexDirection: 'row', gap: DIMENSIONS.SPACING.r },
  tile: {
    flex: 1,
    minHeight: 84,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: THEME.divider_grey,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.light_gray_bg,
  },
  selected: { borderColor: THEME.waitlist_blue, backgroundColor: THEME.bg_light_blue },
  badge: { position: 'absolute', top: 6, right: 6 },
});
