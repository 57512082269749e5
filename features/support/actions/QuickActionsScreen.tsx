/*
 * Shows a list of help topics, each of which opens the chat bot or another page. The rows come
 * from a constant table, so a new topic needs only a new entry. A press logs the action of the
 * entry and then calls its `open`.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { type ScreenNavigation, useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import { callBot } from '../../../shared/support/callBot';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { RowPanel } from '../../../ui/boxes/RowPanel';
import type { IconName } from '../../../ui/icons/Icon';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS } from '../../../ui/theme/THEME';

const pageName = 'QuickActionsScreen';

interface QuickAction {
  title: string;
  icon: IconName;
  /**
   * Name used in the log. It is separate from `title`, so the visible text can change without
   * affecting the logged events.
   */
  action: string;
  /**
   * Receives the navigation as an argument, because the table is built outside the component,
   * where hooks can't be called.
   */
  open: (navigation: ScreenNavigation) => void;
}

/**
 * Returns a handler and opens nothing yet. The outer call runs once, when the table is built, and
 * the inner function runs on each press.
 */
const askBot = (calledFrom: string) => (navigation: ScreenNavigation) => {
  analytics.event('Action_OpenChatBot');
  callBot(navigation, { calledFrom });
};

const quickActions: readonly QuickAction[] = [
  {
    title: 'Raise a Transaction Dispute',
    icon: 'receipt',
    action: 'TransactionDispute',
    open: askBot('quickActionDispute'),
  },
  {
    title: 'Block Card',
    icon: 'lock',
    action: 'BlockCard',
    open: (navigation) => navigation.navigate('QuorvelControls'),
  },
  {
    title: 'Change Card PIN',
    icon: 'edit',
    action: 'ChangePin',
    open: (navigation) => {
      // Read at the time of the press, so cards that were loaded after the page opened are taken
      // into account. If no primary card is known, the PIN page opens.
      if (new CardDetailsList().getPrimaryCardDetails()?.virtual)
        toast.show('A virtual card has no PIN', 'long');
      else navigation.navigate('SetCardPin', { resetFlowCardPin: true });
    },
  },
  { title: 'Report Fraud', icon: 'warning', action: 'ReportFraud', open: askBot('quickActionFraud') },
];

/** Page with quick help for a lost card, fraud or a disputed transaction. */
export default function QuickActionsScreen() {
  const navigation = useNavigation();
  useEffect(() => EventLogger.pageEvent({ pageName }), []);
  const leave = () => {
    navigation.goBack();
    // In React Native, a back handler returns true to say that it has dealt with the press.
    return true;
  };

  return (
    <ScreenWithHeader navigation={navigation} onBackPress={leave} title="Quick Actions">
      <ScrollView contentContainerStyle={styles.list}>
        <RowPanel>
          {quickActions.map(({ title, icon, action, open }) => (
            <ActionRow
              key={title}
              icon={icon}
              title={title}
              onPress={() => {
                EventLogger.actionEvent({ action, pageName });
                open(navigation);
              }}
            />
          ))}
        </RowPanel>
      </ScrollView>
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: DIMENSIONS.SPACING.l },
});
