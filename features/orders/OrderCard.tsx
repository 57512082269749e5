import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../ui/buttons/Touchable';
import { MoneyComp } from '../../ui/money/MoneyComp';
import { Tag, type TagTone } from '../../ui/Tag';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../ui/theme/THEME';
import { VynStoreImage } from '../../ui/VynStoreImage';
import { VynText } from '../../ui/VynText';

interface OrderCardProps {
  iconUrl: string | undefined;
  /** Status of the order in words, such as "Expired". Undefined if the status is unknown. */
  tag: string | undefined;
  tone: TagTone;
  name: string;
  amount: number | undefined;
  /** More about the order, such as the recharged phone number. */
  about?: string;
  /** Purchase date, such as "Purchased on 5th Mar". "" if the date is unknown. */
  date: string;
  onPress: () => void;
}

const HEIGHT = 136;
const GAP = DIMENSIONS.SPACING.r;
export const ORDER_CARD_HEIGHT = HEIGHT + GAP;

export const OrderCard = memo(function OrderCard(props: OrderCardProps) {
  const { iconUrl, tag, tone, name, amount, about, date, onPress } = props;
  // Expired and used orders are pale.
  const opacity = tone === 'past' ? 0.6 : 1;
  return (
    <Touchable onPress={onPress} style={styles.card}>
      <View style={[styles.icon, { opacity }]}>
        <VynStoreImage uri={iconUrl} containerStyle={styles.picture} />
      </View>
      <View style={[styles.texts, { opacity }]}>
        {tag && <Tag text={tag} tone={tone} />}
        <VynText size="s" fontStyle="bold" textAlign="left" numberOfLines={about ? 1 : 2}>
          {name}
        </VynText>
        {about && (
          <VynText size="xxs" textAlign="left" color={THEME.text_body_main} numberOfLines={1}>
            {about}
          </VynText>
        )}
        {/* Shows a dash instead of ₹ 0 if the amount is unknown. */}
        <MoneyComp amount={amount ?? '₹ –'} size="m" />
        {date !== '' && (
          <VynText size="xxs" color="inactive" textAlign="left" numberOfLines={1}>
            {date}
          </VynText>
        )}
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: HEIGHT,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    marginBottom: GAP,
    padding: DIMENSIONS.SPACING.sm,
  },
  icon: {
    width: 76,
    height: 76,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    borderColor: THEME.borderColor,
  },
  picture: { width: 48, height: 48, borderRadius: DIMENSIONS.SPACING.s },
  texts: { flex: 1, alignItems: 'flex-start', gap: DIMENSIONS.SPACING.xs },
});
