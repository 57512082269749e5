/*
 * Presents the offer of a single bank and locks it when the applicant accepts. The offer arrives
 * as a route parameter and supplies the bank code on the card, the credit limit and the fields
 * sent with the lock. `useOfferLock` does the locking and reports its progress, which disables the
 * button. A flag in `GLOBAL_DATA` tells the page, when it gets an offer, that an earlier choice
 * wasn't saved.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { stringAt } from '../../../core/helpers/lookups';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { attribution } from '../../../platform/attribution';
import { QuorvelFront } from '../../../shared/card/face/QuorvelFront';
import { limitOf } from '../../../shared/decision/limitOf';
import { VynButton } from '../../../ui/buttons/VynButton';
import { PageTitle } from '../../../ui/headers/PageTitle';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ConsentLine } from './ConsentLine';
import { ModalAction, TncModal } from './TncModal';
import { showChoiceNotSaved, useOfferLock } from './useOfferLock';

interface ReadyCardNuggetProps {
  iconName: IconName;
  title: string;
  description: string;
}

/**
 * The title serves as the React key, so it must be unique within this list.
 */
const nuggets: readonly ReadyCardNuggetProps[] = [
  { iconName: 'credit-card', title: 'Metal card', description: 'Strong and long-lasting' },
  { iconName: 'insert-chart', title: 'Easy EMIs', description: 'Convert purchases to EMIs' },
  { iconName: 'redeem', title: '5X rewards', description: 'Points never expire' },
  { iconName: 'lock', title: 'Card lock', description: 'Lock your card in the app' },
];

const ReadyCardNugget = ({ iconName, title, description }: ReadyCardNuggetProps) => (
  <View style={styles.nugget}>
    <Icon name={iconName} color={THEME.rewards_yellow} />
    <VynText size="s" fontStyle="bold" color="white">
      {title}
    </VynText>
    <VynText size="xxs" color="white">
      {description}
    </VynText>
  </View>
);

/** Page with the offer of a single bank. */
export default function QuorvelActivateScreen() {
  const navigation = useNavigation();
  // The page can open without parameters. `offer` is then undefined, the button is disabled and
  // nothing can be locked.
  const offer = useParams('QuorvelActivateScreen')?.offers;
  const limit = limitOf(offer);
  const { isLocking, lockOffer } = useOfferLock();
  const [showTncModal, setShowTncModal] = useState(false);

  useEffect(() => {
    // Without an offer the flag stays set, so the message isn't lost and can still appear once an
    // offer is there.
    if (!offer || !GLOBAL_DATA.hasLockedOffer) return;
    // Clears the flag, so that the same failed choice isn't reported again when the effect runs
    // for another offer.
    GLOBAL_DATA.hasLockedOffer = false;
    showChoiceNotSaved();
  }, [offer]);

  const confirmOffer = () => {
    // Repeats the condition of the disabled button, and lets the code below read the bank and
    // product codes without further checks.
    if (!offer) return;
    attribution.event('Conv_Multiofferselect_BoB');
    const { bankCode, productCode } = offer;
    const fields = { bankCode, productCode };
    // The index is 0 because this page has just one offer. `fields` holds the two codes, while the
    // complete offer is passed separately.
    lockOffer({ offer, offerIndex: 0, pageName: 'New_Offer_Page', fields, navigation });
  };

  // The limit panel is left out when the limit is undefined, but a limit of 0 would still be
  // shown. In the consent dialog, any action other than `ModalAction.OPEN` closes it.
  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.bg_black}
      screenBgColor={THEME.bg_black}
      footer={
        <>
          <ConsentLine color={THEME.text_white} onReadMore={() => setShowTncModal(true)} />
          <VynButton
            text="Get Quorvel"
            loading={isLocking}
            disabled={isLocking || !offer}
            onPress={confirmOffer}
          />
        </>
      }
    >
      <ScrollView contentContainerStyle={styles.page}>
        <PageTitle size="xl" fontStyle="bold" color="white">
          Your card offer is ready
        </PageTitle>
        <View style={styles.card}>
          <QuorvelFront
            firstName={GLOBAL_DATA.firstName}
            lastName={GLOBAL_DATA.lastName}
            bankCode={stringAt('bankCode', offer)}
          />
        </View>
        {limit !== undefined && (
          <LinearGradient colors={[THEME.tabs_top_primary, THEME.waitlist_blue]} style={styles.limit}>
            <VynText color="white">Your credit limit</VynText>
            <MoneyComp amount={limit} hideSuperScript size="t36" textColor={THEME.text_white} />
          </LinearGradient>
        )}
        <View style={styles.nuggets}>
          {nuggets.map((nugget) => (
            <ReadyCardNugget key={nugget.title} {...nugget} />
          ))}
        </View>
      </ScrollView>
      <TncModal
        showModal={showTncModal}
        handleModalAction={(action) => setShowTncModal(action === ModalAction.OPEN)}
      />
    </Screen>
  );
}

/**
 * A nugget takes 42.5% of the screen width. Two need 85% and three would need 127.5%, so the four
 * nuggets wrap into rows of no more than two, as long as the container isn't wider than the
 * screen.
 */
const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  card: { height: SCREEN_HEIGHT * 0.3, alignItems: 'center', justifyContent: 'center' },
  limit: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
  },
  nuggets: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: DIMENSIONS.SPACING.l,
  },
  nugget: { width: SCREEN_WIDTH * 0.425, alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
});
