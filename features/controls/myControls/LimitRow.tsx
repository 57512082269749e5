/*
 * Shows the amount of a limit with an edit button, or a sentence about what makes the limit
 * pointless at the moment. The obstacle decides over the icon, the text and the button together,
 * so a limit that has no effect can't be edited from this row.
 */
import { limits } from '../../../shared/controls/cardQueries';
import type { Channel } from '../../../shared/controls/channels';
import { type CardInDomain, obstacleOf } from '../../../shared/controls/controlState';
import { type Domain, lowerLimitNote } from '../../../shared/controls/limits';
import { ControlStateIcon, ToggleControlBar } from '../../../shared/controls/myControls/ToggleControlBar';
import { capital } from '../../../shared/controls/questionTexts';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { EditIcon } from './rowEnds';

interface LimitRowProps {
  channel: Channel;
  domain: Domain;
  amount?: number | null;
  /** Cards that the limit applies to. */
  cards: readonly CardInDomain[];
  onEdit: () => void;
}

/** Shows the limit of one payment channel, or says why no card can use the channel. */
export function LimitRow({ channel, domain, amount, cards, onEdit }: LimitRowProps) {
  // One usable card is enough. With one card active and one locked by the customer, the active one
  // is found first and there is no obstacle. If one is locked by the customer and the other by the
  // parent, the customer's own lock is named. An empty list gives no obstacle either.
  const obstacle = obstacleOf(cards, channel);
  // The hook within the arguments runs on each render, as React demands, even if an obstacle hides
  // the note. A missing amount counts as 0 for the note, while the amount shown is passed on
  // unchanged.
  const note = lowerLimitNote(
    amount ?? 0,
    limits.useData(({ data }) => data),
  );
  // The icon is shown as switched on throughout, because the row stands for a limit and not for a
  // switch; only its lock mark varies.
  return (
    <ToggleControlBar
      header={capital(channel.use)}
      icon={<ControlStateIcon id={channel.id} isOn isLocked={obstacle !== undefined} />}
      centerComp={
        obstacle ?? (
          <>
            <MoneyComp amount={amount} size="xs" fontStyle="medium" textColor={THEME.text_inactive} />
            {note !== '' && (
              <VynText size="xxs" color={THEME.text_gray} textAlign="left">
                {note}
              </VynText>
            )}
          </>
        )
      }
      leftComp={
        obstacle === undefined && (
          <EditIcon label={`Change the ${domain} limit of ${channel.use}`} onPress={onEdit} />
        )
      }
    />
  );
}
