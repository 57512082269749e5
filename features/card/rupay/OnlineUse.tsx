/*
 * Turns the control flags of the RuPay card into one `ControlSelector` per entry of
 * `RupayActivation.uiData`. Each focus selects the RuPay network and loads the controls, and each
 * tap goes to `onControlPress` in the shared store. The ticks are calculated from the queried
 * data, so a tap alone doesn't change them here.
 */
import { useRef } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { RupayActivation } from '../../../shared/card/rupay/RupayActivation';
import { cardControls } from '../../../shared/controls/cardQueries';
import { channelOf } from '../../../shared/controls/channels';
import { getState } from '../../../shared/controls/controlState';
import { useCardControls } from '../../../shared/controls/useCardControls';
import { ControlSelector } from './ControlSelector';

const online = channelOf('Ecom');

/**
 * Lets the customer switch online payments with the RuPay card on or off, in India and abroad. On the first visit, a
 * sheet opens by itself and offers to switch on online payments in India.
 */
export function OnlineUse() {
  const navigation = useNavigation();
  // Kept in a ref, so it survives a loss of focus and setting it doesn't render again. It starts
  // at false with each mount.
  const hasAsked = useRef(false);
  const controls = cardControls.RUPAY.useData((query) => query.data);
  const cardStatus = useCardControls((state) => state.locks.RUPAY?.status);
  const { setSelectedCardNetwork, getTransactionLevelControls, onControlPress } = useCardControls.getState();

  // `getTransactionLevelControls` isn't told which card is meant, so the network is selected
  // before the call.
  useFocusEffect(() => {
    setSelectedCardNetwork('RUPAY');
    getTransactionLevelControls().then(() => {
      // The customer may leave the page while the controls load. `hasAsked` then stays false, so
      // the sheet can still open on a later visit.
      if (hasAsked.current || !navigation.isFocused()) return;
      hasAsked.current = true;
      onControlPress({ id: online.id, type: 'domestic', state: 'INACTIVE' });
    });
  });

  return RupayActivation.uiData.map(({ domain, title, subTitle, warningText }) => {
    const flags = controls?.[domain];
    // Leaves the row out while the flags are unknown, because an unticked box would claim that
    // payments are off.
    if (!flags) return null;
    // Only "ACTIVE" ticks the box; every other state shows the warning. A tap passes on this
    // current state, not the one the customer wants.
    const state = getState(flags, online, { cardStatus, virtual: true });
    return (
      <ControlSelector
        key={domain}
        header={title}
        subHeader={subTitle}
        warningText={warningText}
        isChecked={state === 'ACTIVE'}
        onChecked={() => onControlPress({ id: online.id, type: domain, state })}
      />
    );
  });
}
