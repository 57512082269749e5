/*
 * Builds a card from the loosely structured details of an account restriction: a picture, a box
 * with title and text, and a button for the first action. The values are looked up by key, and an
 * absent icon or action has its own fallback. Pressing the button logs the event, informs the
 * parent through `pressAction` and then redirects.
 */
import { StyleSheet, View } from 'react-native';
import { Circle, Path, Rect } from 'react-native-svg';
import { checkForKey, checkInNested, stringAt } from '../../core/helpers/lookups';
import { EventLogger } from '../../core/logging/EventLogger';
import { useNavigation } from '../../core/navigation/useNavigation';
import { VynButton, VynButtonWidthSize } from '../../ui/buttons/VynButton';
import { Illustration } from '../../ui/illustrations/Illustration';
import { palette } from '../../ui/theme/palette';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../ui/theme/THEME';
import { VynStoreImage } from '../../ui/VynStoreImage';
import { VynText } from '../../ui/VynText';
import type { BlockCodeCard } from '../kyc-hub/KydStatusCases';
import { redirectTo } from '../links/redirectTo';
import type { CardProps } from './carousel/CardProps';

/** Shows a restriction of the customer's account, with a button to resolve the restriction. */
export function BlockCard({ data, pressAction }: CardProps<BlockCodeCard>) {
  const navigation = useNavigation();
  const details = data.additionalDetails;
  const largeIcon = stringAt('largeIcon', details);
  // Only the first entry of `cta` is used. Without a name for it, the card has no button.
  const action = checkInNested('cta[0]', details, true);
  const actionName = stringAt('name', action);

  // `pressAction` runs before the redirect, so the parent can react while this page is still the
  // current one. It is optional, and the redirect doesn't depend on it.
  const follow = () => {
    EventLogger.actionEvent({ action: 'block_code_cta', pageName: 'StatusScreen' });
    pressAction?.();
    // The order of the keys must match the order of the destructured names. No `redirectParam` is
    // read here, unlike for the offer tiles.
    const [type, value] = ['redirectType', 'redirectValue'].map((name) => checkForKey(name, action, true));
    redirectTo(navigation, type, value);
  };

  return (
    <View style={styles.card}>
      {largeIcon ? <VynStoreImage uri={largeIcon} containerStyle={styles.picture} /> : <AccountPicture />}
      <View style={styles.box}>
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          {stringAt('title', details)}
        </VynText>
        <VynText size="xxs" color={THEME.text_body_main} style={styles.body}>
          {stringAt('body', details)?.trim()}
        </VynText>
      </View>
      {actionName && <VynButton text={actionName} width={VynButtonWidthSize.AUTO} onPress={follow} />}
    </View>
  );
}

/**
 * Stands in if the details have no `largeIcon`. It draws a phone that shows a payment card, with a
 * pause sign on a gold coin. Later shapes cover earlier ones, so the coin must follow the phone:
 * it spans x 176 to 240 and overlaps the phone's right edge at 214.
 */
const AccountPicture = () => (
  <Illustration width={133}>
    <Circle cx={160} cy={120} r={112} fill={palette.blueTint} />
    <Rect x={106} y={28} width={108} height={184} rx={20} fill={palette.deepBlue} />
    <Rect x={116} y={40} width={88} height={160} rx={12} fill={palette.white} />
    <Rect x={126} y={62} width={68} height={44} rx={8} fill={palette.blue} />
    <Path d="M126 78h68" stroke={palette.deepBlue} strokeWidth={8} />
    <Path d="M130 126h60M130 144h40" stroke={palette.line} strokeWidth={9} strokeLinecap="round" />
    <Circle cx={208} cy={176} r={32} fill={palette.gold} />
    <Path d="M198 164v24M218 164v24" stroke={palette.ink} strokeWidth={8} strokeLinecap="round" />
  </Illustration>
);

/**
 * The card is as wide as the screen and centres its content. On a screen 400 wide, the box is 360
 * wide with 20 free on either side.
 */
const styles = StyleSheet.create({
  card: { width: SCREEN_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  picture: { width: 100, height: 100 },
  box: {
    width: SCREEN_WIDTH * 0.9,
    gap: 5,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    borderWidth: 1,
    borderColor: THEME.divider_grey,
  },
  body: { lineHeight: 18 },
});
