import type { ScreenNavigation } from '../../../../core/navigation/useNavigation';
import { createSessionStore } from '../../../../core/stores/createSessionStore';
import { useOfferedMove } from '../../../../shared/repayment/oldCard/useOfferedMove';
import { ActionRow } from '../../../../ui/boxes/ActionRow';
import { MigrationOfferModal } from './MigrationOfferModal';

/**
 * Remembers that the customer has closed the offer for another credit card. The sheet with the offer then doesn't open
 * automatically until the next login.
 */
const useOfferSheet = createSessionStore(() => ({ wasClosed: false }));

/**
 * Offers the customer another credit card. A tap on the banner opens the offer, or continues the migration if the
 * customer has already accepted.
 */
export function MigrationBanner({ navigation }: { navigation: ScreenNavigation }) {
  const move = useOfferedMove({ navigation, migrationScreen: 'HomeScreen' });
  const wasClosed = useOfferSheet((state) => state.wasClosed);
  if (!move) return null;
  if (move.isAtBank)
    return (
      <ActionRow
        icon="schedule"
        title="The bank is preparing your new card"
        text="Keep using your current card until we tell you that the new card is ready."
      />
    );

  const { message, onPress } = move;
  const closeModal = () => useOfferSheet.setState({ wasClosed: true });
  return (
    <>
      <ActionRow icon="credit-card" title={message.title} text={message.subTitle} onPress={onPress} />
      <MigrationOfferModal
        isVisible={!wasClosed}
        closeModal={closeModal}
        upgradeHandler={() => {
          closeModal();
          onPress();
        }}
        messageObj={message}
      />
    </>
  );
}
