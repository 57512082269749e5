import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { DepositPicture } from '../../../shared/card/banners/bannerPictures';
import type { FdAccount } from '../../../shared/fd/FdDetailsState';
import { FdStatus } from '../../../shared/fd/FdStatus';
import { getBannerText } from '../../../shared/fd/fdBannerTexts';
import { Touchable } from '../../../ui/buttons/Touchable';
import { CARD, DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CornerBadge } from './CornerBadge';

/** A deposit that the bank is still making, or couldn't make. */
export function FDStatusBanner_FED({ data }: { data: FdAccount }) {
  const navigation = useNavigation();
  const { title, subTitle, status, style } = getBannerText(data.status);
  const open = () => {
    new FdStatus().setStatus('FAILED');
    navigation.navigate('FDStatusScreen', { calledFrom: 'MyFd', status: 'FAILED' });
  };
  const hasMore = data.status === 'FAILED';
  return (
    <Touchable
      role={hasMore ? 'button' : 'none'}
      disabled={!hasMore}
      onPress={hasMore ? open : undefined}
      style={styles.card}
    >
      <CornerBadge text={status} color={style.textColor} {...style.badgeColor} />
      <DepositPicture />
      <View style={styles.texts}>
        <VynText fontStyle="bold" textAlign="left">
          {title}
        </VynText>
        <VynText size="xxs" color={THEME.text_body_main} textAlign="left" style={styles.text}>
          {subTitle.replace(/\s+/g, ' ')}
        </VynText>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    ...CARD,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.xl,
    paddingBottom: DIMENSIONS.SPACING.r,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  text: { lineHeight: 18 },
});
