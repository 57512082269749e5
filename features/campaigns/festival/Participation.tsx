/*
 * Sums up the festival for one customer: the points won, when they are credited, the stamps, and a
 * message to share. The points come from the customer's entry and the credit date from the
 * campaign, both read with lookups that tolerate a missing festival. Whether there are any points
 * decides the wording of the page and which message is shared. BonanzaPage covers loading, errors
 * and a missing festival.
 */
import { StyleSheet, View } from 'react-native';
import { daysLeftFromCurrentDate } from '../../../core/helpers/dates';
import { numberAt } from '../../../core/helpers/lookups';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { settings } from '../../../core/settings';
import { BonanzaTree } from '../../../shared/rewards/exclusives/BonanzaTree';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { Coin } from '../../../ui/money/Coin';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { momentAt } from '../prizes/Prize';
import { creditText } from '../prizes/stampFace';
import { BonanzaPage } from './BonanzaPage';
import { bonanzaTerms } from './bonanzaTerms';
import { FestivalStamps } from './FestivalStamps';
import { ShareHelper } from './ShareHelper';
import { useBonanza } from './useBonanza';

/**
 * Built once when the module loads, from the settings at that moment, and used by both messages.
 */
const imageUrl = `${settings.scoreWebUrl}/assets/share/share_join_quorvel_2x.png`;
/**
 * Messages that customers can share after the festival: `winner` for customers who have won points, `player` for all
 * others.
 */
const shareObjects = {
  winner: {
    shareText:
      'Hi, I enjoyed playing Christmas Bonanza with Quorvel. Join Quorvel to experience the superior Credit Card payment experience. Try Now: ',
    imageUrl,
  },
  player: {
    shareText:
      'Hi, It was fun playing the Christmas Bonanza. Don’t miss out on using the fun Quorvel. Try it now: ',
    imageUrl,
  },
};

/** Result page after the end of the festival. It shows the stamps and points that the customer has won. */
export default function Participation() {
  const navigation = useNavigation();
  const bonanza = useBonanza();
  const { festival } = bonanza;
  // A missing entry or value counts as 0, which hides the amount and the credit text and selects
  // the player message.
  const points = numberAt('wonRewards', festival?.entry) ?? 0;
  const creditOn = momentAt('additionalData.creditOn', festival?.campaign);
  // The undefined check has to come first, because the day count needs a date. A count of 3 means
  // not credited yet, while 0 or less counts as credited, so the credit day itself is included.
  const isCredited = creditOn !== undefined && daysLeftFromCurrentDate(creditOn) <= 0;
  // The conditions on points compare with 0 instead of using the number itself. A bare 0 before &&
  // would be rendered as text outside a text component, which React Native does not allow. The
  // heading about the end depends on isOver, so the page can also be opened earlier without
  // claiming that the festival has ended.
  return (
    <BonanzaPage title={festival?.name || 'Christmas Bonanza'} bonanza={bonanza}>
      <View style={styles.column}>
        <BonanzaTree />
        {bonanza.isOver && (
          <VynText size="l" fontStyle="bold" accessibilityRole="header">
            This bonanza is now over.
          </VynText>
        )}
        <VynText style={styles.text}>Thanks for participating in the Christmas Bonanza with Quorvel!</VynText>
        {points > 0 && (
          <View style={styles.points}>
            <Coin size={28} />
            <VynText size="xxl" fontStyle="bold">
              {getMoney(points, true, true)}
            </VynText>
          </View>
        )}
        {points > 0 && <VynText>{creditText(creditOn, 'DD MMMM, YYYY', isCredited)}</VynText>}
        <VynText style={styles.text}>Hope to see you again next year!</VynText>
      </View>
      <FestivalStamps none="You didn’t get any stamps with bonus points during this offer." />
      <ShareHelper shareObject={points > 0 ? shareObjects.winner : shareObjects.player} />
      <UnderlineButton
        text="Terms and Conditions"
        onPress={() => navigation.navigate('TermsAndConditions', { terms: bonanzaTerms })}
      />
    </BonanzaPage>
  );
}

const styles = StyleSheet.create({
  column: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
  },
  text: { lineHeight: 21 },
  points: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
});
