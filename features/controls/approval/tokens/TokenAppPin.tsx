/*
 * Lets the customer consent to tokenising the card by typing the app PIN. Digits go through
 * `onPinEnteredToken` into the `useAuthHook` store and come back as `pinVerify`; the fourth digit
 * sends the request, so there is no confirm button. While it runs, a loader replaces the input.
 */
import { StyleSheet, View } from 'react-native';
import { AnnouncedText } from '../../../../ui/AnnouncedText';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { CodeInput } from '../../../../ui/forms/CodeInput';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../../ui/VynLoader';
import { VynText } from '../../../../ui/VynText';
import { useAuthHook } from '../proof/useAuthHook';
import { ConsentTexts } from './ConsentTexts';
import { useTokenAuth } from './useTokenAuth';

const GREEN = '#65C466';
const RED = '#FF5C5C';

export function TokenAppPin() {
  const { pinVerify, hidePassword, isAuthenticating, changeState } = useAuthHook();
  // `apiStatus` and `authFailed` live in this component and survive the loader, because both
  // branches belong to the same mounted component. The `codeLength` below has to match
  // `PIN_LENGTH` in `useTokenAuth`, which decides when to send.
  const { apiStatus, authFailed, onPinEnteredToken } = useTokenAuth();
  // Only a 401 blames the PIN. Other failed answers show just the failure text of `ConsentTexts`.
  const isWrong = apiStatus === 401;

  // After a failed answer the input is mounted again, empty, because `useTokenAuth` clears
  // `pinVerify`.
  if (isAuthenticating)
    return (
      <View style={styles.column}>
        <LoaderAnimation width={120} height={120} />
      </View>
    );
  return (
    <View style={styles.column}>
      <View style={styles.panel}>
        <VynText fontStyle="bold">Enter App PIN</VynText>
        <CodeInput
          label="App PIN"
          value={pinVerify}
          codeLength={4}
          onChange={onPinEnteredToken}
          isMasked={hidePassword}
          colour={isWrong ? RED : GREEN}
          autoFocus
        />
        {isWrong && (
          <AnnouncedText size="xxs" color="error">
            Please enter correct PIN
          </AnnouncedText>
        )}
        <UnderlineButton
          text={`${hidePassword ? 'Show' : 'Hide'} PIN`}
          onPress={() => changeState({ hidePassword: !hidePassword })}
        />
      </View>
      <ConsentTexts
        by="App PIN"
        subtitle="Your chosen card will be tokenised and saved on the selected merchants. Confirm to proceed. "
        hasFailed={authFailed}
      />
    </View>
  );
}

/**
 * The minimum height applies to both branches, so the column doesn't collapse when the small
 * loader replaces the panel.
 */
const styles = StyleSheet.create({
  column: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    minHeight: 300,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.m,
  },
  panel: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.m,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: '#0093F71A',
  },
});
