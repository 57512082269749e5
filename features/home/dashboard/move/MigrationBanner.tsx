import type { ScreenNavigation } from '../../../../core/navigation/useNavigation';
import { createSessionStore } from '../../../../core/stores/createSessionStore';
import { useOfferedMove } from '../../../../shared/repayment/oldCard/useOfferedMove';
import { ActionRow } from '../../../../ui/boxes/ActionRow';
import { MigrationOfferModal } from './MigrationOfferModal';

/** Once in a session the offer comes by itself. */
const useOfferSheet = createSessionStore(() => ({ wasClosed: false }));

/** Another card for the customer, or the way on to it for whoever has said yes. */
export function MigrationBanner({ navigation }: { navigation: ScreenNavigation }) {
  const move = useOfferedMove({ navigation, migrationScreen: 'HomeScreen' });
  const wasClosed = useOfferSheet((state) => state.wasClosed);
  if (!move) return null;
  if (move.isAtBank)
    return (
      <ActionRow
        icon="schedule"
        title="Your new card is on its way"
        text="The bank is working on it. Keep using this card until we tell you that the new one is ready."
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
