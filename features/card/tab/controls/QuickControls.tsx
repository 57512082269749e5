/*
 * Draws the card usage section: a choice between home and abroad and, below it, a switch for each
 * channel of that region. The flags come from `useCardControls` under the card's network, while
 * the chosen region and the open question live in `useQuickControls`. A press on a switch changes
 * no flag by itself: it either tells why the control is blocked or opens `ControlsModal`, whose
 * confirmation runs `handleControls`. The controls are requested on focus and by Retry.
 */
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { toast } from '../../../../platform/toast';
import { slopFor, Touchable } from '../../../../ui/buttons/Touchable';
import { ControlIcon } from '../../../../ui/icons/ControlIcon';
import { Skeleton } from '../../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { type Channel, channelsOf, type DomainControls } from '../../../controls/channels';
import { getState, isLockedByParent, isOutOfReach, refusalOf } from '../../../controls/controlState';
import { domains } from '../../../controls/limits';
import { capital } from '../../../controls/questionTexts';
import { useCardControls } from '../../../controls/useCardControls';
import type { CardDetails } from '../../details/CardDetails';
import { TabSection } from '../TabSection';
import { ControlsModal } from './ControlsModal';
import { useQuickControls } from './useQuickControls';

/** Why the control can't be changed, if so. */
function obstacleOf(card: CardDetails, flags: DomainControls, channel: Channel): string | null {
  // A card that isn't active counts as locked for every channel, and its flags aren't looked at.
  const state = card.cardStatus === 'ACTIVE' ? getState(flags, channel, card) : 'CARD_LOCKED';
  // Comes before the general refusal because this text names the person who can lift the lock.
  if (isLockedByParent(state)) return `Ask your family member to unlock ${channel.title} for your Quorvel.`;
  // Null lets the press go on to the question.
  return isOutOfReach(state) ? refusalOf(state, channel.use) : null;
}

interface QuickControlsProps {
  card: CardDetails;
  /**
   * Passed to `handleControls`, which calls it if saving a change meets an expired session.
   */
  onSessionExpired: () => void;
}

/** What the card may be used for, at home and abroad: a press asks, and changes it. */
export function QuickControls({ card, onSessionExpired }: QuickControlsProps) {
  const store = useQuickControls();
  const controls = useCardControls((state) => state.cardTransactionControls[card.network]);
  const isUnread = useCardControls((state) => state.failed[card.network]);
  // `void` drops the promise, so the callback returns undefined and not something that an effect
  // could take for its cleanup.
  useFocusEffect(() => void store.getNewAllControls(card));
  // The store's `index` is a position in this list. The store turns the same index into a region
  // with a list of its own, so both must keep one order, or the region on screen would differ from
  // the one that is changed.
  const domain = domains[store.index];
  const flags = controls?.[domain];
  // True after a failed read, and also when controls have arrived but lack this region. It is used
  // only where `flags` is missing, so a failed reread doesn't hide switches that are already
  // known.
  const hasFailed = isUnread || controls !== undefined;

  const press = (channel: Channel, isOn: boolean, obstacle: string | null) => {
    // A blocked switch stays pressable so that the press can give the reason.
    if (obstacle) toast.show(obstacle, 'long');
    else store.controlPress(channel.allows, isOn);
  };

  // One of three blocks stands below the region buttons: the switches if there are flags, else the
  // failure with Retry, else the placeholder. `setIndex` gets 0 or 1 through a comparison because
  // the position from `map` is a plain number, wider than the type it accepts.
  return (
    <TabSection title="Card usage">
      <View accessibilityRole="radiogroup" style={styles.regions}>
        {domains.map((name, index) => (
          <Touchable
            key={name}
            role="radio"
            state={{ checked: store.index === index }}
            hitSlop={slopFor(REGION_HEIGHT)}
            onPress={() => store.setIndex(index === 0 ? 0 : 1)}
            style={[styles.region, store.index === index && styles.chosen]}
          >
            <VynText size="xxs" fontStyle="semiBold" color={store.index === index ? 'primary' : 'inactive'}>
              {capital(name)}
            </VynText>
          </Touchable>
        ))}
      </View>
      {!flags && hasFailed && (
        <View style={styles.failed}>
          <VynText color={THEME.text_body_main}>Unable to fetch your controls</VynText>
          <Touchable hitSlop={12} onPress={() => store.getNewAllControls(card)}>
            <VynText fontStyle="bold" color="primary">
              Retry
            </VynText>
          </Touchable>
        </View>
      )}
      {!flags && !hasFailed && <Skeleton style={styles.placeholder} />}
      {flags && (
        <View style={styles.channels}>
          {channelsOf(domain).map((channel) => {
            const { id, title } = channel;
            // A flag that is missing counts as off.
            const isOn = flags[channel.allows] === true;
            // Used for the overlay on the icon and for the press, so a switch that looks blocked
            // also refuses.
            const obstacle = obstacleOf(card, flags, channel);
            return (
              <Touchable
                key={id}
                role="switch"
                label={title}
                state={{ checked: isOn }}
                onPress={() => press(channel, isOn, obstacle)}
                style={styles.channel}
              >
                <ControlIcon id={id} controlState={isOn} showOverLay={obstacle !== null} />
                <VynText size="xxxs" fontStyle="semiBold" numberOfLines={2}>
                  {title}
                </VynText>
              </Touchable>
            );
          })}
        </View>
      )}
      <ControlsModal
        setModal={store.setModal}
        current={store.current}
        response={flags}
        setLoader={store.setLoader}
        hideModal={store.hideModal}
        handleControls={() => store.handleControls(onSessionExpired)}
        valueForControl={store.valueForControl}
        index={store.index}
      />
    </TabSection>
  );
}

/**
 * Shared by the style and `slopFor`, so the extra touch area follows when the height of the
 * buttons changes.
 */
const REGION_HEIGHT = 38;

/**
 * The failure block and the placeholder both start at a height of 76, so the section hardly jumps
 * when one replaces the other.
 */
const styles = StyleSheet.create({
  regions: {
    flexDirection: 'row',
    padding: 3,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
    backgroundColor: THEME.featured_card_bg,
  },
  region: {
    flex: 1,
    minHeight: REGION_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
  },
  chosen: { backgroundColor: THEME.bg_white, boxShadow: '0px 1px 4px rgba(15, 27, 51, 0.12)' },
  failed: { minHeight: 76, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.s },
  placeholder: { height: 76, borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5 },
  channels: { flexDirection: 'row', marginHorizontal: -DIMENSIONS.SPACING.sm },
  channel: { flex: 1, minHeight: 60, alignItems: 'center', gap: DIMENSIONS.SPACING.s },
});
