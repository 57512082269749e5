/*
 * Shows a waiting page with a picture of the new card while the account is being set up. The bank
 * and the network are taken from the migration offer first, with the session as a fallback, and
 * the network is checked against the known ones before it reaches the card. The back action is
 * swallowed, and the page offers a chat as its one button. Nothing here polls for progress or
 * moves on when the card is ready.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { type CardNetwork, PRODUCT_CONSTANTS } from '../../../../core/records/PRODUCT_CONSTANTS';
import { useSession } from '../../../../core/session/GLOBAL_DATA';
import { callBot } from '../../../../shared/support/callBot';
import { BrandAndBankFooterImpl } from '../../../../ui/branding/BrandAndBankFooter';
import { VynButton } from '../../../../ui/buttons/VynButton';
import { PageTitle } from '../../../../ui/headers/PageTitle';
import { Icon } from '../../../../ui/icons/Icon';
import { Screen } from '../../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { migrationOfferData } from '../migrationOfferData';
import { FloatingCard } from './FloatingCard';

const pageName = 'MigrationInProcess';
const { networks } = PRODUCT_CONSTANTS;
/**
 * The string test must come first, because `Object.hasOwn` would turn other values into a key, and
 * a null or undefined code would be looked up as "null" or "undefined". Using `hasOwn` instead of
 * `in` also rejects inherited names such as "toString".
 */
const isNetwork = (code: unknown): code is CardNetwork =>
  typeof code === 'string' && Object.hasOwn(networks, code);

/**
 * Says that the bank is creating the new card. The customer can't open other pages, because the old card is already
 * blocked.
 */
export default function MigrationInProcess() {
  const navigation = useNavigation();
  // These describe the card in the session, which can still be the old one, so they serve just as
  // fallbacks for the offer.
  const ownBank = useSession((data) => data.bankCode);
  const ownNetwork = useSession((data) => data.network);
  // `calledFrom` decides below whether the session's network may be used. With no network in the
  // offer, a null `calledFrom` gives `ownNetwork`, and any other value gives null, so the card is
  // drawn without a network.
  const { data: offer, calledFrom } = migrationOfferData;
  // `??` falls back to the session for null or undefined only. The network below uses `||`, so an
  // empty string there counts as missing too.
  const bankCode = offer.bank ?? ownBank;
  // Network of the new card. If the customer has just accepted the new card, `ownNetwork` can't be used, because it is
  // still the network of the old card.
  const network = offer.network || (calledFrom === null ? ownNetwork : null);
  useFocusEffect(() => EventLogger.pageEvent({ pageName }));

  // Logs the press before opening the chat, so the event is recorded under this page.
  const chat = () => {
    EventLogger.actionEvent({ action: 'Chat with us', pageName });
    callBot(navigation, { calledFrom: 'default' });
  };
  // The back handler returns true without navigating, which keeps the customer on this page.
  // `isNetwork` turns an unknown network code into null, so `FloatingCard` hides the network
  // instead of receiving a code it has no entry for.
  return (
    <Screen
      navigation={navigation}
      onBackPress={() => true}
      barStyle="light-content"
      statusBgColor="black"
      screenBgColor="black"
      hasSafeArea
    >
      <LinearGradient colors={['#393939', 'black']} style={StyleSheet.absoluteFill} />
      <ScrollView contentContainerStyle={styles.page}>
        <PageTitle size="xl" fontStyle="bold" color="white" style={styles.title}>
          Your Quorvel is getting ready!
        </PageTitle>
        <FloatingCard bankCode={bankCode} network={isNetwork(network) ? network : null} />
        <VynText color="white" style={styles.text}>
          We are setting up your account. It will take 24 hours to complete. We will notify you once it’s
          done!
        </VynText>
        <VynText size="xs" color="white" style={styles.text}>
          Note: Your old card is blocked
        </VynText>
        <View style={styles.help}>
          <VynText size="xs" color="white">
            Got any queries?
          </VynText>
          <VynButton
            text="Chat with us"
            color="transparent"
            textColor={THEME.text_white}
            borderWidth={1}
            borderColor={THEME.text_white}
            prepend={<Icon name="chat" size={18} color={THEME.text_white} />}
            onPress={chat}
          />
        </View>
        {bankCode && <BrandAndBankFooterImpl bankCode={bankCode} color="white" />}
      </ScrollView>
    </Screen>
  );
}

/**
 * `flexGrow` lets the content fill the screen, so short content is centred, while content taller
 * than the screen can still scroll.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  title: { width: SCREEN_WIDTH * 0.85, lineHeight: 32 },
  text: { width: SCREEN_WIDTH * 0.85, lineHeight: 24 },
  help: { alignItems: 'center', gap: DIMENSIONS.SPACING.s },
});
