/*
 * Shows the stamps of a campaign as tiles, with two modals for their content. Opening a stamp goes
 * through `openPrize`, and the result comes back in `prizes`. Pressing a stamp that is already
 * open only sets local state. Coupons and physical prizes appear in `JackpotModal`, and everything
 * else in `StampModal`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { API_URLS } from '../../../core/requests/API_URLS';
import { CardTitle } from '../CardTitle';
import { pageCard } from '../pageCard';
import { type CampaignWinnings, isUnopened, type StampWin } from '../prizes/campaignWinnings';
import { JackpotModal } from '../prizes/JackpotModal';
import { openPrize } from '../prizes/openPrize';
import { StampModal } from '../prizes/StampModal';
import { contentOf, creditText, isThing, type StampFace, stampFace } from '../prizes/stampFace';
import type { usePrizes } from '../prizes/usePrizes';
import { ShowAll } from './ShowAll';
import type { StampCampaign } from './StampCampaign';
import { StampTile } from './StampTile';

interface CampaignStampsProps {
  uid: string;
  campaign: StampCampaign;
  winnings: CampaignWinnings;
  prizes: ReturnType<typeof usePrizes>;
}

/**
 * Shows the stamps that the customer has won in a campaign. A press on a closed stamp opens it. A press on an open
 * stamp shows its content.
 */
export function CampaignStamps({
  uid,
  campaign,
  winnings: { status, winnings },
  prizes,
}: CampaignStampsProps) {
  // Face of the stamp that the customer has pressed, including locked stamps and the "No Wins"
  // tile. It takes precedence over `opened` in `StampModal`.
  const [pressed, setPressed] = useState<StampFace | null>(null);
  const [pressedThing, setPressedThing] = useState<StampWin | null>(null);
  const { prize, attempt, mayOpen, isOpening, close } = prizes;
  // Stamp that the last attempt tried to open. Its token decides which tile shows the spinner.
  const claimed = attempt?.win;
  // A pressed prize takes precedence over one opened just now. `opened` below excludes things, so
  // a new prize appears in only one of the two modals.
  const thing = pressedThing ?? (prize && isThing(prize) ? prize : null);
  const noWins: StampFace = {
    url: campaign.initialStampUrl ?? API_URLS.quorvelExclusiveRewardStampSpend,
    content: 'No Wins',
    isLocked: true,
    text: campaign.initialStampText,
  };
  const opened: StampFace | null =
    prize && !isThing(prize)
      ? {
          url: prize.imageUrl,
          content: contentOf(prize),
          text: campaign.isCreditedAtOnce ? undefined : (claimed?.stampDesc ?? prize.stampDesc),
        }
      : null;

  // Reversed and expired stamps are locked, so they reach the last branch even if the prize is a
  // coupon, and their fixed text is shown instead of the coupon.
  const press = (win: StampWin) => {
    const face = stampFace(win);
    if (face.isClaimable) openPrize({ uid, name: campaign.name }, { win, tokenId: win.token });
    else if (!face.isLocked && isThing(win)) setPressedThing(win);
    else {
      // The credit date is only used if the face has no text. For a win without `stampDesc` and
      // with the status `CREDITED`, the text starts with "Points were credited on" instead of
      // "Points will be credited on".
      const text = face.text ?? creditText(campaign.creditOn, 'DD MMMM YYYY', win.status === 'CREDITED');
      setPressed({ ...face, text });
    }
  };
  const closeStamp = () => {
    // `pressed` is local, but an opened prize is shared state that only `close` can clear.
    if (pressed) setPressed(null);
    else close();
    EventLogger.handleRating(false, 'CampaignDetails');
  };

  const hasNone = status === 'NO_WINS';
  // An empty list with a status other than `NO_WINS` hides the whole card. With `NO_WINS`, the "No
  // Wins" tile is shown instead.
  if (!hasNone && winnings.length === 0) return null;
  // Unopened stamps are disabled until `mayOpen` is true, so two can't be opened at once. Other
  // stamps are disabled only while a prize is being opened. The index serves as the key if a win
  // has no token.
  return (
    <View style={styles.card}>
      <CardTitle>Your Stamps</CardTitle>
      {hasNone ? (
        <StampTile face={noWins} place={1} onPress={() => setPressed(noWins)} />
      ) : (
        <ShowAll items={winnings} first={2}>
          {(shown) => (
            <View style={styles.grid}>
              {shown.map((win, index) => (
                <StampTile
                  key={win.token || index}
                  face={stampFace(win)}
                  place={index + 1}
                  onPress={() => press(win)}
                  disabled={isUnopened(win) ? !mayOpen : isOpening}
                  isBusy={isUnopened(win) && !mayOpen && claimed?.token === win.token}
                />
              ))}
            </View>
          )}
        </ShowAll>
      )}
      <StampModal face={pressed ?? opened} onClose={closeStamp} />
      <JackpotModal
        isVisible={thing !== null}
        data={thing}
        closeModal={() => (pressedThing ? setPressedThing(null) : close())}
        campaignName={campaign.name}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: pageCard,
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
});
