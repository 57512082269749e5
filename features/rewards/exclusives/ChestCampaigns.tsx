/*
 * Draws one chest of a list with its picture and its cost. A press stores the chosen campaign and
 * the whole list in the shared `CAMPAIGN_DATA`, then opens `ChestDetails`. The campaign is an
 * untyped record, so each value is looked up by key and may be absent.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { checkForKey, numberAt, textAt } from '../../../core/helpers/lookups';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { CAMPAIGN_DATA } from '../../../core/records/CAMPAIGN_DATA';
import { OfferPicture } from '../../../shared/rewards/offers/OfferPicture';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Coin } from '../../../ui/money/Coin';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, SCREEN_WIDTH, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

type Campaign = Record<string, unknown>;

interface ChestCampaignsProps {
  data: Campaign;
  /** The place in its list. */
  index: number;
  navigation: Pick<AppNavigator, 'navigate'>;
  /**
   * The list that this chest belongs to; it is only handed on when the chest is opened.
   */
  completeData: Campaign[];
}

/** A chest of prizes, and what it costs to open. */
export const ChestCampaigns = memo(function ChestCampaigns({
  data,
  index,
  navigation,
  completeData,
}: ChestCampaignsProps) {
  const appData = checkForKey('additionalData', data, true);
  const cost = checkForKey('perWinCost', checkForKey('appAdditionalData', appData, true), true);
  const open = () => {
    // Has to happen before the navigation, which passes no parameters. A missing `uid` becomes
    // null, so the one from an earlier chest doesn't remain.
    Object.assign(CAMPAIGN_DATA, {
      selectedExclusiveCamp: data,
      completeData,
      uid: textAt('uid', data) ?? null,
    });
    navigation.navigate('ChestDetails');
  };
  // Without a name, the label counts from 1, so index 0 gives "Chest 1". The cost appears only if
  // it is a number or a string: the number 0 shows "FREE" without a coin, while 25 shows a coin
  // and the formatted amount.
  return (
    <Touchable label={textAt('name', data) ?? `Chest ${index + 1}`} onPress={open} style={styles.tile}>
      <View style={styles.picture}>
        <OfferPicture
          url={textAt('appAdditionalData.bannerUrl', appData)}
          randomImageIndex={numberAt('randomImageIndex', data)}
        />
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
 * The negative margin pulls the cost up by 14, so that it overlaps the lower edge of the picture.
 */
const styles = StyleSheet.create({
  tile: { width: SCREEN_WIDTH * 0.32, alignItems: 'center' },
  picture: { width: '100%', height: 150, overflow: 'hidden', borderRadius: DIMENSIONS.BORDER_RADIUS_1 },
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
