/*
 * Shows an offer for a new card and sends the customer's acceptance. The offer comes from the
 * route parameters or, without them, from `offeredMove`, and decides whether the page shows the
 * offer with its "Accept" button or a message. `useAcceptedMove` sends the answer together with
 * the WhatsApp choice, and opens `StatusScreen` if the acceptance was made. `balances` is loaded
 * alongside for the sentence about the customer's debt.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useParams } from '../../../../core/navigation/useParams';
import { useObserved } from '../../../../core/records/observable';
import { PRODUCT_CONSTANTS } from '../../../../core/records/PRODUCT_CONSTANTS';
import { balances } from '../../../../shared/cardBill/balances';
import type { MigrationOffer } from '../../../../shared/fd/migrationData';
import { MigrationHelpers } from '../../../../shared/repayment/oldCard/MigrationHelpers';
import { offeredMove } from '../../../../shared/repayment/oldCard/offeredMove';
import { BrandAndBankFooterImpl } from '../../../../ui/branding/BrandAndBankFooter';
import { VynButton } from '../../../../ui/buttons/VynButton';
import { CheckBoxContainer } from '../../../../ui/forms/CheckBoxContainer';
import { CommonHeader } from '../../../../ui/headers/CommonHeader';
import { getMoney } from '../../../../ui/money/getMoney';
import { MoneyComp } from '../../../../ui/money/MoneyComp';
import { ListError } from '../../../../ui/placeholders/ListError';
import { Screen } from '../../../../ui/Screen';
import { SectionTitle } from '../../../../ui/SectionTitle';
import { InfoSheet } from '../../../../ui/sheets/InfoSheet';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { PageColumn } from '../../PageColumn';
import { migrationSteps } from '../steps/migrationStepLists';
import { StepList } from '../steps/StepList';
import { useAcceptedMove } from './useAcceptedMove';

/**
 * `Partial` makes the lookup of an unknown bank code undefined for the type checker, so callers
 * have to handle a missing name.
 */
const bankNames: Partial<Record<string, string>> = PRODUCT_CONSTANTS.bankName;

/** Offers the customer a card that replaces their current card (migration), and shows the steps to get it. */
export default function MigrationScreen() {
  const navigation = useNavigation();
  // The page can be opened without parameters, so the fallback keeps the destructuring from
  // throwing.
  const { data: given, migrationScreen } = useParams('MigrationScreen') ?? {};
  // Loads the migration offer if the page was opened by a push notification, because the notification doesn't contain
  // the offer.
  const { data: read, hasFailed } = offeredMove.useData();
  // An offer from the parameters takes precedence over a loaded one.
  const offer = given ?? read?.offer;
  // Loading ends in one of three ways: an offer is known, the answer arrived without an offer, or
  // the request failed. The last two have no offer, so `hasFailed` is needed both to end the
  // loading state and to choose between the two messages below.
  const isRead = offer !== undefined || read !== undefined || hasFailed;
  useFocusEffect(() => EventLogger.pageEvent({ pageName: 'MigrationScreen' }));
  useEffect(() => {
    // Skips the request if the offer was passed in. The balances are needed either way.
    if (!given) offeredMove.fetchIfNeeded();
    balances.fetchIfNeeded();
  }, [given]);

  // Starts checked. A change is kept on the page and is sent only with the acceptance.
  const [wantsWhatsapp, setWantsWhatsapp] = useState(true);
  const [showsNote, setShowsNote] = useState(false);
  // `offer` may still be undefined here, because hooks can't be called conditionally. `accept`
  // then does nothing, and the footer with its button is left out as well.
  const { isBusy, accept } = useAcceptedMove(offer, migrationScreen);
  return (
    <Screen
      navigation={navigation}
      isLoading={isBusy || !isRead}
      barStyle="light-content"
      statusBgColor="black"
      screenBgColor={THEME.bg_primary_background}
      footer={
        offer && (
          <>
            <CheckBoxContainer
              isChecked={wantsWhatsapp}
              onChecked={setWantsWhatsapp}
              text="Send me updates on WhatsApp"
            />
            <VynButton text="Accept" onPress={() => accept(wantsWhatsapp)} />
          </>
        )
      }
    >
      <CommonHeader
        text="Upgrade Your Quorvel"
        color="white"
        backgroundColor="black"
        onBackPress={navigation.goBack}
      />
      <PageColumn>
        {offer ? (
          <>
            <Offer offer={offer} />
            <SectionTitle
              title="How to get your new card"
              more={{ text: 'About my old card', onPress: () => setShowsNote(true) }}
            />
            <StepList steps={migrationSteps} />
            <BrandAndBankFooterImpl bankCode={offer.bank} />
          </>
        ) : (
          <ListError
            hasFailed={hasFailed}
            header={
              hasFailed ? 'We couldn’t load your upgrade offer' : 'There is no upgrade for your card now'
            }
            description={hasFailed ? 'Please try again later.' : 'You don’t need to do anything.'}
          />
        )}
      </PageColumn>
      <InfoSheet
        isVisible={showsNote}
        onClose={() => setShowsNote(false)}
        icon="credit-card"
        title="Your old card"
        text="You can use your old card until the last step. We’ll ask you before we block it."
        button="Got it"
      />
    </Screen>
  );
}

/**
 * Leaves out whatever is unknown. Without a name for the bank, the title ends after "card". A
 * limit that is missing or not numeric becomes NaN, which isn't greater than 0, so the amount and
 * its label are both hidden.
 */
function Offer({ offer: { bank, limit } }: { offer: MigrationOffer }) {
  // Observed, because the balances may arrive after the offer is shown. The sentence about the
  // debt then appears without further action, and stays hidden while the amount is 0.
  const dues = useObserved(() => MigrationHelpers.isOutstanding().amount);
  return (
    <View style={styles.card}>
      <VynText color={THEME.text_body_main}>
        {`Your new Quorvel card${bankNames[bank ?? ''] ? ` from ${bankNames[bank ?? '']}` : ''}`}
      </VynText>
      {Number(limit) > 0 && (
        <>
          <MoneyComp amount={Number(limit)} hideSuperScript size="xxxl" />
          <VynText size="xs" color={THEME.text_gray}>
            Credit limit
          </VynText>
        </>
      )}
      {dues > 0 && (
        <VynText size="xs" color={THEME.text_body_main} style={styles.text}>
          {`You owe ${getMoney(dues)} on your current card. When that card is closed, we’ll take this from your fixed deposit. If the deposit isn’t enough, you pay the rest.`}
        </VynText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...PANEL_STYLE, alignItems: 'center', gap: DIMENSIONS.SPACING.xs, padding: DIMENSIONS.SPACING.l },
  text: { marginTop: DIMENSIONS.SPACING.s, lineHeight: 20 },
});
