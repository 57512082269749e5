/*
 * Congratulates the customer and lays a sheet with the remaining steps over the page. The sheet
 * counts down for 3 seconds and then leaves the page by the same `goOn` as the footer button.
 * Closing the sheet earlier stops the countdown, and the customer stays here until they press the
 * button.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { leaveMove } from '../../../../shared/repayment/oldCard/offeredMove';
import { VynButton } from '../../../../ui/buttons/VynButton';
import { StatusMark } from '../../../../ui/icons/StatusMark';
import { MessagePage } from '../../../../ui/MessagePage';
import { MigrationModal } from '../steps/MigrationModal';
import { migrationPendingSteps } from '../steps/migrationStepLists';

/**
 * Shows the steps of the migration to a new card while the old card's fixed deposit (FD) can't be closed yet. The
 * customer can use the old card until the migration is complete.
 */
export default function MigrationPending() {
  const navigation = useNavigation();
  // Hides the sheet while another page is in front, so its countdown can't navigate from the
  // background. If `isOpen` is still true when the focus returns, the sheet opens with a new
  // countdown.
  const isFocused = useIsFocused();
  const [isOpen, setIsOpen] = useState(true);
  useFocusEffect(() => EventLogger.pageEvent({ pageName: 'MigrationPending' }));

  // Closes the sheet before leaving. Otherwise, a return to this page would open it again, and its
  // countdown would send the customer away once more.
  const goOn = () => {
    setIsOpen(false);
    leaveMove(navigation);
  };
  return (
    <>
      <MessagePage
        picture={<StatusMark isGood size={120} />}
        title="Congratulations!"
        paragraphs={[
          'We will notify you once the card is ready. Meanwhile, you can continue using your existing card till the setup is complete.',
        ]}
        onBackPress={() => true}
        footer={<VynButton text="Got It" onPress={goOn} />}
      />
      <MigrationModal
        openModal={isOpen && isFocused}
        closeModal={() => setIsOpen(false)}
        onTimeEnd={goOn}
        MigrationSteps={migrationPendingSteps}
        title="Almost There"
        totalDuration={3}
      />
    </>
  );
}
