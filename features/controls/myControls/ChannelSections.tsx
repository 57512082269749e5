/*
 * Turns the controls of one card into a section per domain with a box per payment channel. The
 * flags come from the query of the card's network and the lock status from the store, and both are
 * merged into one state. That state is used for drawing the box and for handling its press, so the
 * question fits what the customer sees.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { CardDetails } from '../../../shared/card/details/CardDetails';
import { cardControls } from '../../../shared/controls/cardQueries';
import { channelsOf } from '../../../shared/controls/channels';
import { getState } from '../../../shared/controls/controlState';
import { type Domain, domains } from '../../../shared/controls/limits';
import { capital } from '../../../shared/controls/questionTexts';
import { useCardControls } from '../../../shared/controls/useCardControls';
import { useParentsName } from '../../../shared/family/familyList';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { ControlBox } from './ControlBox';
import { ControlsSection } from './ControlsSection';
import { HeaderLoader, TransactionControlsLoader } from './loaders';

/** Shows the payment channels of one card, for domestic and international payments. */
export function ChannelSections({ card }: { card: CardDetails }) {
  const { network, virtual } = card;
  const { data: controls, hasFailed } = cardControls[network].useData();
  // Selects the status of this network alone, so a change to another card's lock doesn't redraw
  // the boxes.
  const cardStatus = useCardControls((state) => state.locks[network]?.status);
  const { onControlPress } = useCardControls.getState();
  useParentsName();

  const isFocused = useIsFocused();
  // Asks again on each return to the screen and when the network changes. The effect also runs
  // when the focus is lost, but then does nothing.
  useEffect(() => {
    if (isFocused) cardControls[network].fetchIfNeeded();
  }, [isFocused, network]);

  const placeholder = (
    <>
      <HeaderLoader />
      <TransactionControlsLoader noOfLoader={5} />
      <TransactionControlsLoader noOfLoader={4} />
    </>
  );
  const sectionOf = (domain: Domain) => {
    const flags = controls?.[domain];
    // Tests whether the flag exists and not whether it is true: a channel with false still gets a
    // box, shown as switched off, while one without the flag gets none.
    const shown = flags ? channelsOf(domain).filter(({ allows }) => allows in flags) : [];
    if (!flags || shown.length === 0) return null;
    return (
      <ControlsSection key={domain} title={`${capital(domain)} Controls`} containerStyle={styles.boxes}>
        {shown.map((channel) => {
          // The lock of the card counts here besides the flag, so the state can differ from the
          // plain flag passed below: a channel that is switched on in a locked card is allowed but
          // not active.
          const state = getState(flags, channel, { cardStatus, virtual });
          return (
            <ControlBox
              key={channel.id}
              channel={channel}
              state={state}
              isAllowed={flags[channel.allows] === true}
              onPress={() => onControlPress({ id: channel.id, type: domain, state })}
            />
          );
        })}
      </ControlsSection>
    );
  };

  // Removing the nulls makes the length count real sections. If neither domain has a channel the
  // length is 0, and the outer heading isn't shown above an empty space.
  const sections = domains.map(sectionOf).filter(Boolean);

  return (
    <QueryContent
      what="your transaction controls"
      hasFailed={hasFailed}
      onRetry={cardControls[network].fetchIfNeeded}
      placeholder={placeholder}
    >
      {sections.length > 0 && (
        <ControlsSection title="Transaction Controls" containerStyle={styles.sections}>
          {sections}
        </ControlsSection>
      )}
    </QueryContent>
  );
}

/**
 * Boxes keep the gap of the section's list, which their width is computed from. With a container
 * of 340 and a gap of 10, a box is (340 - 20) / 3, about 106.7 wide, and three boxes with two gaps
 * fill the row. A wider gap here would push the third box to the next line.
 */
const styles = StyleSheet.create({
  sections: { gap: DIMENSIONS.SPACING.l },
  boxes: { flexDirection: 'row', flexWrap: 'wrap' },
});
