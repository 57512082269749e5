/*
 * Draws the sheet for typing an email address and keeps no state of its own: text, error line and
 * button state come in as props, and typing and "Continue" go out through callbacks.
 */
import { View } from 'react-native';
import { InputContainer } from '../../../../ui/forms/InputContainer';
import { SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { EmailSheet, SheetButton, type SheetProps } from '../EmailSheet';

interface EmailLinkAuthModalProps extends SheetProps {
  /**
   * When this is null, a fixed sentence about the email ID takes its place.
   */
  registeredEmail: string | null;
  email: string;
  /**
   * The sheet doesn't check the address itself. `changeEmail` works this flag out from the trimmed
   * text at each change.
   */
  isDisabled: boolean;
  onChange: (text: string) => void;
  onContinue: () => void;
}

/** Asks for the address that the sign-in link is mailed to. */
export function EmailLinkAuthModal(props: EmailLinkAuthModalProps) {
  const { isVisible, close, registeredEmail, email, isDisabled, onChange, onContinue } = props;
  return (
    <EmailSheet
      isVisible={isVisible}
      close={close}
      title="Enter your personal email address"
      minHeight={SCREEN_HEIGHT / 2}
    >
      <VynText fontStyle="bold" color={THEME.text_body_main}>
        {registeredEmail ?? 'Your Quorvel app will only work with this email ID.'}
      </VynText>
      <View style={{ width: SCREEN_WIDTH * 0.85 }}>
        <InputContainer
          type="email"
          label="Email ID"
          keyboardType="email-address"
          autoCapitalize="none"
          value={email}
          setValue={onChange}
          noShadow
        />
      </View>
      <SheetButton text="Continue" isDisabled={isDisabled} onPress={onContinue} />
    </EmailSheet>
  );
}
