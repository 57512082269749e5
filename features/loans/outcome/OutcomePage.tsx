import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton } from '../../../ui/buttons/VynButton';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { Message } from '../../../ui/Message';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';

interface OutcomePageProps {
  /** Null: nobody knows yet. */
  isGood: boolean | null;
  title: string;
  paragraphs: readonly string[];
  /** Before the way on. */
  onLeave?: () => void;
  children?: ReactNode;
}

/** What became of a loan. There is one way on, for the back key too: nobody confirms the same loan again. */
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
