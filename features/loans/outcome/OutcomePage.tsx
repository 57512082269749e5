import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton } from '../../../ui/buttons/VynButton';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { Message } from '../../../ui/Message';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';

interface OutcomePageProps {
  /**
   * True if the loan is paid out, false if the transfer has failed, null if the transfer is pending or the money is
   * refunded.
   */
  isGood: boolean | null;
  title: string;
  paragraphs: readonly string[];
  /** Called before the list of loans opens. */
  onLeave?: () => void;
  children?: ReactNode;
}

/**
 * Layout of the pages that open after a loan application. The button and the back key both open the list of loans, so
 * that the customer can't confirm the loan a second time.
 */
export function OutcomePage({ isGood, title, paragraphs, onLeave, children }: OutcomePageProps) {
  const navigation = useNavigation();
  const leave = () => {
    onLeave?.();
    navigation.replace('MyLoanDashboard');
    return true;
  };
  return (
    <ScreenWithHeader
      navigation={navigation}
      title="VynCash"
      showBack={false}
      onBackPress={leave}
      screenBgColor={THEME.bg_white}
      footer={<VynButton text="VynCash Dashboard" onPress={leave} />}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <Message picture={<StatusMark isGood={isGood} />} title={title} paragraphs={paragraphs} />
        {children}
      </ScrollView>
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
});
