/*
 * Draws the page of one store offer, both while it runs and after it is over. `isOver` and the
 * seconds left together decide what appears. There are two ways out of the running state from
 * here: the clock calls `endActiveOffer` when it reaches zero, and the button runs
 * `deactivateOffer` as a task that then closes the page. After an expiry the page stays open, with
 * the store's details still visible.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { toast } from '../../../platform/toast';
import { endActiveOffer } from '../../../shared/nearby/activeOffer';
import { ClockTimer } from '../../../shared/nearby/ClockTimer';
import { HowDoesThisWork } from '../../../shared/nearby/HowDoesThisWork';
import type { Shop } from '../../../shared/nearby/Shop';
import { StoreLogo } from '../../../shared/nearby/StoreLogo';
import { getExpiryTime } from '../../../shared/rewards/deals/dealTimes';
import { HeaderBottomDividerDeals } from '../../../shared/rewards/deals/HeaderBottomDividerDeals';
import { shareShop } from '../../../shared/sharing/shareShop';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { InfoContainer } from '../../../ui/boxes/InfoContainer';
import { VynButton } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Icon } from '../../../ui/icons/Icon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { deactivateOffer } from '../offer/deactivateOffer';
import { EarnedReward } from '../offer/EarnedReward';

const pageName = 'OfferTimer';

interface RunningOfferProps {
  /**
   * The parent keeps the last active offer here after it has ended, so the name, logo and expiry
   * remain available when `isOver` is true.
   */
  shop: Shop;
  /** True if the offer has expired, was used or was deactivated. */
  isOver: boolean;
}

/**
 * The parent uses the expiry as the `key`, so an offer with another expiry mounts a new instance,
 * with a new clock and task state.
 */
export function RunningOffer({ shop, isOver }: RunningOfferProps) {
  const navigation = useNavigation();
  // The page can be opened without params. `isNew` is then undefined and counts as false.
  const isNew = useParams('OfferTimer')?.isNew;
  const { isBusy, run } = useTask();
  const { merchantName, merchantLogoUrl, categoryCode, distance, exclusiveOfferExpiry } = shop;
  // Worked out again on each render. While the offer runs, it gives the clock its time; once the
  // offer is over, 0 means that it expired, and a higher value means that it ended early.
  const secondsLeft = getExpiryTime(exclusiveOfferExpiry);

  const giveUp = () => {
    // Logged before the request, so the event counts attempts, including those that don't succeed.
    EventLogger.actionEvent({ action: 'DeactivateOffer', pageName });
    // The task returns the navigation step as a function and leaves it to `useTask` to perform it.
    // `isBusy` disables the button meanwhile, so a second press can't start another deactivation.
    run(async () => {
      // If the offer wasn't deactivated, the task ends without the toast, and the page stays open.
      if (!(await deactivateOffer())) return;
      toast.show('Offer has been deactivated!', 'long');
      // Also closes the previous page if the customer has just activated the offer there.
      return () => navigation.pop(isNew ? 2 : 1);
    });
  };

  // With 90 seconds left and `isOver` false, the page shows the clock, the instructions and the
  // button. At 0 with `isOver` true, the clock stays but the instructions and the button go. With
  // 90 seconds left and `isOver` true, the clock is hidden too, because it would count down an
  // offer that can't be used.
  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.tabs_top_primary}
      footer={
        !isOver && (
          <VynButton
            text="Deactivate Offer for Now"
            color={THEME.bg_white}
            textColor={THEME.bg_button}
            loading={isBusy}
            disabled={isBusy}
            onPress={giveUp}
          />
        )
      }
    >
      <CommonHeader
        text=""
        backgroundColor={THEME.tabs_top_primary}
        color={THEME.text_white}
        onBackPress={navigation.goBack}
        left={<Icon name="share" size={18} color={THEME.text_white} />}
        rightLabel="Share this store"
        onRightPress={() => shareShop(merchantName)}
      />
      <HeaderBottomDividerDeals
        logo={<StoreLogo url={merchantLogoUrl} categoryCode={categoryCode} size={60} />}
        merchantName={merchantName}
        distance={distance}
        isOfferActivated={!isOver}
      />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <AnnouncedText fontStyle="semiBold" color="white">
          {isOver ? endOf(secondsLeft) : 'Time left to avail this offer'}
        </AnnouncedText>
        {(!isOver || secondsLeft === 0) && <ClockTimer totalTime={secondsLeft} onTimerEnd={endActiveOffer} />}
        {!isOver && <HowItIsUsed />}
      </ScrollView>
      <EarnedReward pageName={pageName} />
    </Screen>
  );
}

/**
 * The texts and icons are parallel lists: the store icon belongs to the visit and the card icon to
 * the payment, so they must keep the same order and length. The icons need a `key` because they
 * are elements in an array.
 */
const HowItIsUsed = () => (
  <>
    <InfoContainer mainStyle={styles.note} iconStyles={{ size: 23 }}>
      <VynText size="xxxs" fontStyle="medium" textAlign="left">
        You can reactivate the offer if you don't transact within the activation period
      </VynText>
    </InfoContainer>
    <HowDoesThisWork
      titleText="How does this offer work?"
      bulletPointsList={[
        'Visit the store cash counter within the activation period ',
        'Pay using your Quorvel Credit Card',
      ]}
      animationList={[
        <Icon key="visit" name="store" size={23} color={THEME.state_success} />,
        <Icon key="pay" name="credit-card" size={23} color={THEME.state_success} />,
      ]}
    />
  </>
);

/**
 * Used only when the offer is over. 0 gives "This offer has ended"; 45, after a deactivation for
 * example, gives "This offer is no longer active".
 */
const endOf = (secondsLeft: number) =>
  secondsLeft === 0 ? 'This offer has ended' : 'This offer is no longer active';

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  note: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    borderWidth: 2,
    borderColor: THEME.around_you_green_border,
    borderRadius: 8,
    backgroundColor: THEME.bg_white,
  },
});
