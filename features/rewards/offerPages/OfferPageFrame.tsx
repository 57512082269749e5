import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { Screen } from '../../../ui/Screen';
import { THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';

interface OfferPageFrameProps {
  hasFailed: boolean;
  onRetry: () => void;
  /** Content of the page. Undefined while the offer is loading. */
  children?: ReactNode;
}

/** Layout of all pages that show a single offer. The back button is on top of the offer's image. */
export function OfferPageFrame({ hasFailed, onRetry, children }: OfferPageFrameProps) {
  const navigation = useNavigation();
  return (
    <Screen
      navigation={navigation}
      hasSafeArea
      isError={hasFailed}
      errorConfig={{
        errorTitle: 'Oh no!',
        errorDescription: 'We are unable to proceed with your request. Please Retry',
        onRetryPress: onRetry,
      }}
    >
      {children ?? <VynLoader />}
      <Touchable label="Back" onPress={navigation.goBack} hitSlop={2} style={styles.back}>
        <Icon name="arrow-back" color={THEME.text_white} />
      </Touchable>
    </Screen>
  );
}

const styles = StyleSheet.create({
  back: {
    position: 'absolute',
    top: 12,
    left: 16,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
