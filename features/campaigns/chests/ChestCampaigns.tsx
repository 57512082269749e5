/*
 * Draws one tile of the campaign list: the picture, a category on top of it and the price label at
 * its lower edge. The campaign is untyped, so each value is looked up by its path, and a missing
 * name or price has its own fallback. A press passes the whole campaign on to the `ChestDetails`
 * page. Because of `memo`, the tile renders again only if one of its props changes.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { checkInNested, numberAt, stringAt } from '../../../core/helpers/lookups';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { returnTextForCampaign } from '../../../shared/rewards/exclusives/campaignTags';
import { OfferPicture } from '../../../shared/rewards/offers/OfferPicture';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Coin } from '../../../ui/money/Coin';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, SCREEN_WIDTH, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { OfferCategory } from './OfferCategory';

interface ChestCampaignsProps {
  /** Untyped campaign from the backend's campaign list. */
  data: Record<string, unknown>;
  /**
   * Position in the list, counted from 0. It's used only to name a campaign that has no name:
   * index 0 gives "Chest 1".
   */
  index: number;
  navigation: Pick<AppNavigation, 'navigate'>;
}

/**
 * Shows a campaign in which customers open prize chests, with the price of the next chest. A press opens the campaign's
 * page.
 */
export const ChestCampaigns = memo(function ChestCampaigns({ data, index, navigation }: ChestCampaignsProps) {
  // The type is checked below because the value is untyped. A missing price shows no label at all,
  // while the number 0 shows "FREE" without a coin.
  const cost = checkInNested('additionalData.appAdditionalData.perWinCost', data, true);
  return (
    <Touchable onPress={() => navigation.navigate('ChestDetails', { campaign: data })} style={styles.tile}>
      <View style={styles.picture}>
        <OfferPicture
          url={stringAt('additionalData.appAdditionalData.bannerUrl', data)}
          label={stringAt('name', data) ?? `Chest ${index + 1}`}
          randomImageIndex={numberAt('randomImageIndex', data)}
        />
        <View style={styles.aboveCost}>
          <OfferCategory offerCategory={categoryOf(data)} />
        </View>
      </View>
      {(typeof cost === 'number' || typeof cost === 'string') && (
        <View style={[styles.cost, cost === 0 && styles.free]}>
          {cost !== 0 && <Coin />}
          <VynText size="xxs" fontStyle="bold">
            {cost === 0 ? 'FREE' : getMoney(cost, true, true)}
          </VynText>
        </View>
      )}
    </Touchable>
  );
});

/**
 * Translates the campaign's tag text into a category. The comparison needs the exact texts of
 * `returnTextForCampaign`, so a text that is reworded there must be changed here too. Other texts
 * give no category.
 */
function categoryOf(campaign: unknown): string | undefined {
  const { text } = returnTextForCampaign({ campaign });
  if (text === 'Upcoming') return 'upcoming';
  return text === 'Offer Expired' ? 'expired' : undefined;
}

/**
 * The price label moves up by 14 and so covers the lower edge of the picture. `aboveCost` ends 18
 * above that edge, which leaves a gap of 4 between the two. Its `bottom` must come after the
 * spread, which would otherwise set it back to 0.
 */
const styles = StyleSheet.create({
  tile: { width: SCREEN_WIDTH * 0.32, alignItems: 'center' },
  picture: { width: '100%', height: 150, overflow: 'hidden', borderRadius: DIMENSIONS.BORDER_RADIUS_1 },
  aboveCost: { ...StyleSheet.absoluteFill, bottom: 18 },
  cost: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    marginTop: -14,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 14,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  free: { backgroundColor: THEME.bg_good },
});
