import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import type { CardStatus } from '../../../shared/card/details/cardEnums';
import { RupayActivation } from '../../../shared/card/rupay/RupayActivation';
import { ControlSheets } from '../../../shared/controls/myControls/ControlSheets';
import { useCardControls } from '../../../shared/controls/useCardControls';
import { MODAL_STATE } from '../../../shared/upi/rupay/rupayStates';
import { useRupayActivation } from '../../../shared/upi/rupay/useRupayActivation';
import { BrandAndBankFooter } from '../../../ui/branding/BrandAndBankFooter';
import { VynButton } from '../../../ui/buttons/VynButton';
import { TopHeader } from '../../../ui/headers/TopHeader';
import { Icon } from '../../../ui/icons/Icon';
import { Redirect } from '../../../ui/Redirect';
import { Screen } from '../../../ui/Screen';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { OnlineUse } from './OnlineUse';
import { RupayBenefits } from './RupayBenefits';
import { RupayCardStage } from './RupayCardStage';
import { RupayInfoContainer } from './RupayInfoContainer';
import { TermAndCondModal } from './TermAndCondModal';

const steps = ['Activate your RuPay card', 'Pay by UPI with your RuPay card'];

/** Page that explains the RuPay card, which customers get in addition to their first card, and activates it. */
export default function RupayInfo() {
  // Skips the page if the card was activated before, because a second activation would unlock a locked card.
  const [wasOwned] = useState(() => {
    const cards = new CardDetailsList().getAllCardsList();
    return isOwned(cards.find(({ network }) => network === 'RUPAY')?.cardStatus);
  });
  return wasOwned ? <Redirect backTo="PrimaryControls" /> : <Activation />;
}

const isOwned = (status?: CardStatus) =>
  status !== undefined && status !== 'INACTIVE' && status !== 'NOT_CREATED';

function Activation() {
  const navigation = useNavigation();
  const page = useRef<ScrollView>(null);
  const { isActivating, isAwaited, toggleModalState, forgetActivation } = useRupayActivation();
  /** True if the RuPay card is active. Also becomes true if the backend confirms the activation late. */
  const isActive = useCardControls(({ locks }) => isOwned(locks.RUPAY?.status));

  useEffect(() => forgetActivation, [forgetActivation]);

  const finish = () => {
    // This event starts the UPI setup. It must be emitted before the page closes, because `forgetActivation` removes
    // the event's listener on unmount.
    if (isAwaited) RupayActivation.eventSubscriber.emitEvent('RUPAY_ACTIVATION_SUCCESS');
    navigation.pop();
  };

  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={palette.ink}
      footer={
        isActive ? (
          <VynButton text={isAwaited ? 'Set up UPI' : 'Done'} onPress={finish} />
        ) : (
          <VynButton
            text="Activate RuPay card"
            loading={isActivating}
            disabled={isActivating}
            onPress={() => toggleModalState(MODAL_STATE.TERMS)}
          />
        )
      }
    >
      <TopHeader
        text="RuPay credit card"
        showBack={false}
        backgroundColor={palette.ink}
        right={<Icon name="close" color={THEME.text_white} />}
        rightLabel="Close"
        onRightPress={() => navigation.pop()}
      />
      <ScrollView ref={page} contentContainerStyle={styles.page}>
        <RupayCardStage steps={isActive ? [] : steps} />
        <View style={styles.content}>
          <VynText size="l" fontStyle="bold" accessibilityRole="header">
            {isActive ? 'Your RuPay card is active' : 'Pay by UPI with your credit card'}
          </VynText>
          <VynText color={THEME.text_body_main} style={styles.text}>
            {isActive
              ? 'Your RuPay card uses the same credit limit and bill as your Quorvel card. You’ll find both cards in the card tab.'
              : 'Scan QR codes in stores and pay with your credit card.'}
          </VynText>
          {isActive && <OnlineUse />}
          <RupayBenefits />
          {/*
           * Scrolls to the end of the page when the customer expands this list, because most phones wouldn't show the
           * expanded part otherwise.
           */}
          <RupayInfoContainer onUnfold={() => page.current?.scrollToEnd()} />
          <BrandAndBankFooter />
        </View>
      </ScrollView>
      {!isActive && <TermAndCondModal />}
      {/* Renders the sheet in which the customer allows online payments with the new RuPay card. */}
      <ControlSheets />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingBottom: DIMENSIONS.SPACING.l },
  content: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingTop: DIMENSIONS.SPACING.l,
  },
  text: { marginTop: -DIMENSIONS.SPACING.sm, lineHeight: 21 },
});
