/*
 * Draws one campaign as a tile and decides what a press does: open the campaign, ask for
 * confirmation, or unlock at once. For a locked campaign with a price, the press only shows the
 * sheet, and its confirm button calls the same `unlock` that a free campaign reaches directly. The
 * result of `unlockCampaign` goes into local state, which removes the lock label and lets the next
 * press open the campaign. The tile is disabled while the task runs.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { returnTextForCampaign } from '../../../shared/rewards/exclusives/campaignTags';
import type { PrizeCampaign } from '../../../shared/rewards/exclusives/prizeCampaigns';
import { openPrizeCampaign } from '../../../shared/rewards/openPrizeCampaign';
import { Icon } from '../../../ui/icons/Icon';
import { Coin } from '../../../ui/money/Coin';
import { getMoney } from '../../../ui/money/getMoney';
import { ConfirmSheet } from '../../../ui/sheets/ConfirmSheet';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CampaignTile } from './CampaignTile';
import { unlockCampaign } from './unlockCampaign';

interface ExclusiveOfferProps {
  data: PrizeCampaign;
  navigation: Pick<AppNavigation, 'navigate'>;
}

/** Tile of a campaign. Some campaigns cost reward points: the customer must unlock them before opening them. */
export function ExclusiveOffer({ data, navigation }: ExclusiveOfferProps) {
  const { uid, name, entry, entryCost } = data;
  /** True if the customer has unlocked the campaign since the list of campaigns was loaded. */
  const [isUnlocked, setIsUnlocked] = useState(false);
  // Either source is enough: `data` may still hold the state from before the unlocking. The sheet
  // depends on this value too, so it closes if a refetch shows that the campaign is already paid.
  const isPaid = data.isPaid || isUnlocked;
  const [isAsking, setIsAsking] = useState(false);
  const { isBusy: isUnlocking, run } = useTask();
  const tag = returnTextForCampaign(entry);

  const unlock = () => {
    setIsAsking(false);
    // A result of false leaves the tile locked, so the customer can try again. `entryCost` is the
    // price on the label and the sheet, and `unlockCampaign` compares it with the current one.
    if (uid) run(async () => setIsUnlocked(await unlockCampaign(uid, name, entryCost)));
  };
  const press = () => {
    // A campaign without a `uid` can't be unlocked, because the request needs it, so it opens
    // directly. With an `entryCost` of 100 the first press only asks; with 0 there is nothing to
    // confirm, and the press unlocks.
    if (isPaid || !uid) openPrizeCampaign(navigation, entry);
    else if (entryCost > 0) setIsAsking(true);
    else unlock();
  };

  const points = getMoney(entryCost, true, true);
  return (
    <View>
      <CampaignTile
        name={name}
        url={data.bannerUrl}
        randomImageIndex={data.randomImageIndex}
        onPress={press}
        disabled={isUnlocking}
      >
        {tag.text && (
          <View style={[styles.pill, { backgroundColor: tag.color }]}>
            <VynText size="xxxs" fontStyle="semiBold" color={tag.color === '#ffa700' ? 'black' : 'white'}>
              {tag.text}
            </VynText>
          </View>
        )}
        {!isPaid && (
          <View style={[styles.pill, styles.unlock]}>
            <Icon name="lock" size={14} />
            <VynText size="xxs" fontStyle="bold">
              {isUnlocking ? 'Unlocking …' : `Unlock${entryCost > 0 ? ` ${points}` : ''}`}
            </VynText>
            {entryCost > 0 && !isUnlocking && <Coin />}
          </View>
        )}
      </CampaignTile>
      <ConfirmSheet
        isVisible={isAsking && !isPaid}
        closeModal={() => setIsAsking(false)}
        title={`Unlock ${name || 'this offer'}?`}
        confirm={`Use ${points} points`}
        onConfirmPress={unlock}
        cancel="Not now"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 14,
  },
  unlock: { backgroundColor: THEME.bg_white },
});
