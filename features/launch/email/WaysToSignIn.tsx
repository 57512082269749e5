/*
 * Offers the ways to verify an email ID: a large Google button, Apple's own button on iOS, and a
 * list of further choices below a divider. Nothing is signed in here. A press on a provider goes
 * to one shared callback together with the provider's name, while the email link has a callback of
 * its own. The list is built anew on each render, so it follows the props without any state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { appleSignIn } from '../../../platform/appleSignIn';
import { os } from '../../../platform/os';
import { Touchable } from '../../../ui/buttons/Touchable';
import { useMeantPress } from '../../../ui/buttons/taps';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ProviderMark } from './providers/ProviderMark';
import type { Provider } from './providers/pressProvider';

interface Way {
  text: string;
  mark: ReactNode;
  onPress: () => void;
}

interface WaysToSignInProps {
  onProvider: (provider: Provider) => void;
  /** Called when the customer chooses to get a login link by email. If undefined, this option is hidden. */
  onEmailLink?: () => void;
}

/** Size of the Google and Apple buttons. Apple can reject the app if Apple's button is smaller than Google's. */
const buttonSize = {
  width: VynButtonWidthSize.LARGE,
  height: 56,
  borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
};

/**
 * Buttons for the accounts with which the customer can verify the email ID. Google comes first, because most customers
 * have a Google account.
 */
export function WaysToSignIn({ onProvider, onEmailLink }: WaysToSignInProps) {
  // `as const` keeps the names as literal types, so that they fit `Provider`; a plain string array
  // wouldn't compile. Each text is also the React key of its row and must therefore be unique.
  const ways: Way[] = (['Microsoft', 'Yahoo'] as const).map((provider) => ({
    text: `Continue with ${provider}`,
    mark: <ProviderMark provider={provider} />,
    onPress: () => onProvider(provider),
  }));
  // The email link is added after the providers, so it is the third row, at index 2, and gets a
  // separator above it like each row but the first.
  if (onEmailLink) {
    const mark = <Icon name="email" size={22} color={THEME.text_body_main} />;
    ways.push({ text: 'Get a login link by email', mark, onPress: onEmailLink });
  }

  return (
    <>
      <VynButton
        text="Continue with Google"
        type={VynButtonTypes.ACTIVE}
        {...buttonSize}
        prepend={<ProviderMark provider="Google" size={22} color={THEME.text_white} />}
        onPress={() => onProvider('Google')}
      />
      {os.name === 'ios' && <AppleButton onPress={() => onProvider('Apple')} />}
      <View style={styles.or}>
        <View style={styles.line} />
        <VynText size="xxs" color={THEME.text_gray}>
          or use another account
        </VynText>
        <View style={styles.line} />
      </View>
      <View style={styles.list}>
        {ways.map(({ text, mark, onPress }, index) => (
          <View key={text}>
            {index > 0 && <View style={styles.separator} />}
            <Touchable onPress={onPress} style={styles.row}>
              <View style={styles.mark}>{mark}</View>
              <VynText size="s" fontStyle="semiBold" textAlign="left" style={styles.text}>
                {text}
              </VynText>
              <Icon name="chevron-right" size={20} color={THEME.text_gray} />
            </Touchable>
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * This is a component of its own so that `useMeantPress` runs only where Apple's button is
 * rendered. Hooks must not be called conditionally, so the call couldn't move into the iOS branch
 * of `WaysToSignIn`.
 */
function AppleButton({ onPress }: { onPress: () => void }) {
  // Apple's button doesn't ignore accidental taps by itself, unlike `VynButton`.
  const pressMeant = useMeantPress(onPress, 'Continue with Apple');
  // If `pressMeant` is undefined, the optional call does nothing and the tap is dropped.
  return (
    <View style={styles.apple}>
      <appleSignIn.Button {...buttonSize} onPress={() => pressMeant?.()} />
    </View>
  );
}

/**
 * The fixed width of `mark` makes the texts of the rows start at the same position, whatever the
 * size of the icon. The left margin of `separator` is a plain number, so it doesn't follow changes
 * to the padding, the gap or that width.
 */
const styles = StyleSheet.create({
  apple: { alignItems: 'center', marginTop: DIMENSIONS.SPACING.sm },
  or: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    marginVertical: DIMENSIONS.SPACING.l,
  },
  line: { flex: 1, height: 1, backgroundColor: THEME.borderColor },
  list: {
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  separator: { height: 1, marginLeft: 56, backgroundColor: THEME.borderColor },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    minHeight: 60,
    paddingHorizontal: DIMENSIONS.SPACING.r,
  },
  mark: { width: 28, alignItems: 'center' },
  text: { flex: 1 },
});
