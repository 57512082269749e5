/*
 * Shows a choice between two regions, a row of switches for the payment channels of one card, and
 * the sheet that confirms a change. The flags come from the `cardControls` query of the card's
 * network, while the `useQuickControls` store holds the chosen region and the state of the sheet.
 * A press doesn't change a flag directly. It opens the sheet through `controlPress`, whose confirm
 * button runs `handleControls`, or it shows a toast with the reason why the control can't be
 * changed.
 */
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { toast } from '../../../platform/toast';
import { hitSlopFor, Touchable } from '../../../ui/buttons/Touchable';
import { ControlIcon } from '../../../ui/icons/ControlIcon';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { CardDetails } from '../../card/details/CardDetails';
import { TabSection } from '../../card/TabSection';
import { cardControls } from '../cardQueries';
import { type Channel, channelsOf } from '../channels';
import { type ControlState, getState, isLockedByParent, isOutOfReach, refusalOf } from '../controlState';
import { type Domain, domains } from '../limits';
import { capital, questionTexts } from '../questionTexts';
import { ControlsModal } from './ControlsModal';
import { useQuickControls } from './useQuickControls';

/** Returns the text that explains why the customer can't switch a control on or off. */
function obstacleOf(state: ControlState, domain: Domain, { id, use }: Channel): string {
  // A lock by a parent has its own text, which names the person to ask. The other obstacles are
  // explained by `refusalOf`.
  if (!isLockedByParent(state)) return refusalOf(state, `${domain} ${use}`);
  // This state concerns all channels of the domain. Leaving out `id` makes the text speak of, for
  // example, "Domestic transactions" instead of a single channel.
  const isWholeDomain = state === 'CARD_LOCKED_PARENT';
  return questionTexts({ about: 'PARENTAL_LOCK', id: isWholeDomain ? undefined : id, domain }).subTitle;
}

/**
 * Shows the domestic and international controls of a card. When the customer presses a control, a sheet asks them to
 * confirm the change.
 */
export function QuickControls({ card }: { card: CardDetails }) {
  const store = useQuickControls();
  // Renamed to `isUnread`, because `hasFailed` below also covers controls that were read but lack
  // the chosen domain.
  const { data: controls, hasFailed: isUnread } = cardControls[card.network].useData();
  useFocusEffect(() => {
    store.getNewAllControls(card);
    // Closes the confirmation sheet when the customer opens another page, because that page may contain the same
    // controls and would show the sheet too.
    return store.hideModal;
  });
  // `store.index` is a position in `domains`. The region buttons below rely on the same order.
  const domain = domains[store.index];
  const flags = controls?.[domain];
  // While `controls` is undefined, nothing has failed yet. Controls without an entry for the
  // chosen domain do count as a failure, so that the customer gets an error and can retry instead
  // of seeing an empty area.
  const hasFailed = isUnread || (controls !== undefined && !flags);

  // The second argument of `controlPress` is the current value, so an active channel leads to the
  // question about switching it off. Controls that are out of reach never get to the sheet.
  const press = (channel: Channel, state: ControlState) => {
    if (isOutOfReach(state)) toast.show(obstacleOf(state, domain, channel), 'long');
    else store.controlPress(channel.allows, state === 'ACTIVE');
  };

  // `ControlsModal` stays outside `QueryContent`, so a placeholder or an error there doesn't
  // remove an open sheet. It gets only the flags of the chosen domain, so its icon matches the
  // region in which the change applies.
  return (
    <TabSection title="Where you can use your card">
      <View accessibilityRole="radiogroup" style={styles.regions}>
        {domains.map((name, index) => (
          <Touchable
            key={name}
            role="radio"
            state={{ checked: store.index === index }}
            hitSlop={hitSlopFor(REGION_HEIGHT)}
            onPress={() => store.setIndex(index === 0 ? 0 : 1)}
            style={[styles.region, store.index === index && styles.chosen]}
          >
            <VynText size="xxs" fontStyle="semiBold" color={store.index === index ? 'primary' : 'inactive'}>
              {capital(name)}
            </VynText>
          </Touchable>
        ))}
      </View>
      <QueryContent
        what="your card controls"
        hasFailed={hasFailed}
        onRetry={() => store.getNewAllControls(card)}
        placeholder={<Skeleton style={styles.placeholder} />}
      >
        {flags && (
          <View style={styles.channels}>
            {channelsOf(domain).map((channel) => {
              const { id, title, allows } = channel;
              // `state` also takes the card into account and can differ from the flag. On a locked
              // card, `allowEcom` may be true although the channel doesn't work. The switch
              // therefore reports `state` to screen readers, while the icon gets the flag and an
              // overlay if the control is out of reach.
              const state = getState(flags, channel, card);
              return (
                <Touchable
                  key={id}
                  role="switch"
                  label={title}
                  state={{ checked: state === 'ACTIVE' }}
                  onPress={() => press(channel, state)}
                  style={styles.channel}
                >
                  <ControlIcon id={id} controlState={flags[allows]} showOverLay={isOutOfReach(state)} />
                  {/* Puts each word on its own line, because the five columns are narrow. */}
                  <VynText size="xxxs" fontStyle="semiBold" numberOfLines={2} style={styles.name}>
                    {title.replace(' ', '\n')}
                  </VynText>
                </Touchable>
              );
            })}
          </View>
        )}
      </QueryContent>
      <ControlsModal
        setModal={store.setModal}
        current={store.current}
        network={card.network}
        response={flags}
        setLoader={store.setLoader}
        hideModal={store.hideModal}
        handleControls={store.handleControls}
        valueForControl={store.valueForControl}
        index={store.index}
      />
    </TabSection>
  );
}

/**
 * Used for both the style and the hit slop, so that the extra touch area fits the height of the
 * buttons.
 */
const REGION_HEIGHT = 38;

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
  placeholder: { height: 76, borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5 },
  channels: { flexDirection: 'row', marginHorizontal: -DIMENSIONS.SPACING.sm },
  channel: { flex: 1, minHeight: 60, alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  // On small phones, the longest name is wider than its column. This width lets the name extend into the space between
  // the columns.
  name: { width: '125%', maxWidth: '125%' },
});
