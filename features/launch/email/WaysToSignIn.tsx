import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { os } from '../../../platform/os';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ChoiceRow } from './ChoiceRow';
import { ProviderMark } from './providers/ProviderMark';
import type { Provider } from './providers/pressProvider';

interface WaysToSignInProps {
  onProvider: (provider: Provider) => void;
  /** Left out where no link may be mailed. */
  onEmailLink?: () => void;
}

/** Most people have a Google account; the other ways stand below it. */
export function WaysToSignIn({ onProvider, onEmailLink }: WaysToSignInProps) {
  // Apple's sign-in is part of its own phones only.
  const others: Provider[] = os.name === 'ios' ? ['Apple', 'Microsoft', 'Yahoo'] : ['Microsoft', 'Yahoo'];
  const rows: [key: string, row: ReactNode][] = others.map((provider) => [
    provider,
    <ChoiceRow
      key={provider}
      mark={<ProviderMark provider={provider} />}
      text={`Continue with ${provider}`}
      onPress={() => onProvider(provider)}
    />,
  ]);
  if (onEmailLink) {
    const mark = <Icon name="email" size={22} color={THEME.text_body_main} />;
    rows.push([
      'link',
      <ChoiceRow key="link" mark={mark} text="Get a link by email" onPress={onEmailLink} />,
    ]);
  }

  return (
    <>
      <VynButton
        text="Continue with Google"
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.LARGE}
        height={56}
        prepend={<ProviderMark provider="Google" size={22} color={THEME.text_white} />}
        onPress={() => onProvider('Google')}
      />
      <View style={styles.or}>
        <View style={styles.line} />
        <VynText size="xxs" color={THEME.text_gray}>
          or use another account
        </VynText>
        <View style={styles.line} />
      </View>
      <View style={styles.list}>
        {rows.map(([key, row], index) => (
          <Fragment key={key}>
            {index > 0 && <View style={styles.separator} />}
            {row}
          </Fragment>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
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
});
