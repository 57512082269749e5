import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { MessagePage } from '../../../ui/MessagePage';
import { PreciseLocationNote } from '../../../ui/PreciseLocationNote';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { DecisionIllustration } from '../../decision/DecisionIllustration';
import { callBot } from '../../support/callBot';

/**
 * Reason why the backend didn't accept the phone's location. "mismatch": the phone isn't in the city that the applicant
 * has entered. "unserviceable": cards aren't delivered to this city. `city` is the city where the phone is.
 */
export interface LocationProblem {
  reason: 'mismatch' | 'unserviceable';
  city: string;
}

interface LocationNoticeProps extends Partial<LocationProblem> {
  isLoading?: boolean;
  footer: ReactNode;
  /** Content below the explanation. */
  children?: ReactNode;
}

/** Page that tells applicants why the backend didn't accept their phone's location. */
export function LocationNotice({ reason, city, isLoading, footer, children }: LocationNoticeProps) {
  const navigation = useNavigation();
  const isMismatch = reason === 'mismatch';
  const askForHelp = () => {
    analytics.event('Action_NeedHelpLocation');
    callBot(navigation, { calledFrom: 'location', flowType: 'ON_BOARD' });
  };
  return (
    <MessagePage
      picture={<DecisionIllustration subject="place" mark="warning" />}
      title={isMismatch ? 'Sorry! Your location did not match' : 'Thanks for your interest in Quorvel'}
      subject={
        <View style={styles.place}>
          <VynText size="xxs" color={THEME.text_gray}>
            Device Location
          </VynText>
          <VynText size="m" fontStyle="bold">
            {city}
          </VynText>
        </View>
      }
      paragraphs={[
        isMismatch
          ? 'Your location doesn’t match the location you declared while applying for Quorvel.'
          : `We’re not currently serviceable in your city. We will notify you when we are live in ${city}!`,
        'If you are travelling, please retry when back home.',
      ]}
      isLoading={isLoading}
      onBackPress={() => true}
      footer={
        <>
          {footer}
          <UnderlineButton text="Need help?" onPress={askForHelp} />
        </>
      }
    >
      <PreciseLocationNote />
      {children}
    </MessagePage>
  );
}

const styles = StyleSheet.create({ place: { gap: DIMENSIONS.SPACING.xs } });
