/*
 * Shows one restriction as a picture, a title, a text and, if the record names an action, a
 * button. All details are looked up by key instead of being read as typed fields, because their
 * shape isn't certain. Pressing the button logs the event, tells the owner of the card and then
 * redirects.
 */
import { StyleSheet, View } from 'react-native';
import { checkForKey, checkInNested } from '../../../core/helpers/lookups';
import { textAt } from '../../../core/helpers/textAt';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import type { BlockCodeCard } from '../../kyc-hub/KydStatusCases';
import type { CardProps } from '../banners/cards/CardProps';
import { redirectTo } from '../redirect/redirectTo';
import { AccountPicture } from './AccountPicture';

/** One restriction of the account, and what lifts it. The backend writes some of these records. */
export function BlockCard({ data, pressAction }: CardProps<BlockCodeCard>) {
  const navigation = useNavigation();
  const details = data.additionalDetails;
  const largeIcon = textAt('largeIcon', details);
  // Just the first call to action counts; later entries of the list are ignored. Its name decides
  // whether there is a button, so follow can't run for an action without a name.
  const action = checkInNested('cta[0]', details, true);
  const actionName = textAt('name', action);

  const follow = () => {
    EventLogger.actionEvent({ action: 'block_code_cta', pageName: 'StatusScreen' });
    // Optional: a card without a pressAction still redirects. The callback runs before the
    // navigation starts.
    pressAction?.();
    // The order of the two names must match the order of type and value in the destructuring.
    const [type, value] = ['redirectType', 'redirectValue'].map((name) => checkForKey(name, action, true));
    redirectTo(navigation, type, value);
  };

  return (
    <View style={styles.card}>
      {largeIcon ? <VynStoreImage uri={largeIcon} containerStyle={styles.picture} /> : <AccountPicture />}
      <View style={styles.box}>
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          {textAt('title', details)}
        </VynText>
        <VynText size="xxs" color={THEME.text_body_main} style={styles.body}>
          {textAt('body', details)?.trim()}
        </VynText>
      </View>
      {actionName && <VynButton text={actionName} width={VynButtonWidthSize.AUTO} onPress={follow} />}
    </View>
  );
}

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
