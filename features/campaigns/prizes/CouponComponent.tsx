/*
 * Renders a prize as a tile together with the sheet that the tile opens. `kindOf` decides both
 * halves: a ticket gets a perforated tile and `CouponModal`, and other prizes get a picture with a
 * pill and `JackpotModal`. The two halves share one open state, which a press sets and the sheet's
 * close callback clears. The sheet is rendered even while closed and learns from `isVisible`
 * whether to show.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CouponModal } from './CouponModal';
import { JackpotModal } from './JackpotModal';
import { Perforation } from './Perforation';
import { kindOf, type Prize } from './Prize';
import { PrizePicture } from './PrizePicture';
import { PrizePill } from './PrizePill';
import { contentOf, screenReaderText } from './stampFace';

/**
 * `memo` compares these props shallowly, so a new `data` object renders the tile again even if its
 * contents are equal.
 */
interface CouponComponentProps {
  data: Prize;
  marginRight?: boolean;
}

/** Shows a prize as a small card. A press opens a sheet with the prize's details. */
export const CouponComponent = memo(function CouponComponent({ data, marginRight }: CouponComponentProps) {
  const [isOpen, setIsOpen] = useState(false);
  // The empty default keeps "undefined" out of the label, and `trim` then turns "Coupon " into
  // "Coupon".
  const { stampName = '', imageUrl } = data;
  const { isTicket } = kindOf(data);
  // Feeds both the pill and the screen reader label, so the two describe the same prize.
  const content = contentOf(data);
  const press = () => {
    EventLogger.actionEvent({ action: 'couponClicked', pageName: 'CouponComponent', name: stampName });
    setIsOpen(true);
  };
  // Also serves as `onLeave`, so the sheet closes when the customer goes to the terms.
  const close = () => setIsOpen(false);
  return (
    <View style={marginRight && styles.besides}>
      {isTicket ? (
        <Touchable label={`Coupon ${stampName}`.trim()} onPress={press} style={[styles.tile, styles.ticket]}>
          <View style={styles.picture}>
            <PrizePicture url={imageUrl} width="100%" height="100%" />
          </View>
          <Perforation notch={16} ground={THEME.bg_primary_background} />
          <VynText size="xxs" fontStyle="semiBold" numberOfLines={2} style={styles.heading}>
            {stampName}
          </VynText>
        </Touchable>
      ) : (
        <Touchable label={`Your prize: ${screenReaderText(content)}`} onPress={press} style={styles.tile}>
          <PrizePicture url={imageUrl} width="100%" height={130} />
          <PrizePill content={content} size="xxs" />
        </Touchable>
      )}
      {isTicket ? (
        <CouponModal isVisible={isOpen} onClose={close} onLeave={close} data={data} />
      ) : (
        <JackpotModal
          isVisible={isOpen}
          closeModal={close}
          data={data}
          showReferral
          campaignName={data.campaignName}
        />
      )}
    </View>
  );
});

/**
 * `ticket` follows `tile` in the style array, so its `gap` of 0 and its top alignment replace the
 * tile's values.
 */
const styles = StyleSheet.create({
  besides: { marginRight: SCREEN_WIDTH * 0.05 },
  tile: { width: SCREEN_WIDTH * 0.4, height: 180, alignItems: 'center', justifyContent: 'center', gap: 8 },
  ticket: {
    justifyContent: 'flex-start',
    gap: 0,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: THEME.bg_grey,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_white,
  },
  picture: { width: '85%', height: '50%', marginVertical: 10, borderRadius: 10, overflow: 'hidden' },
  heading: { width: '100%', paddingHorizontal: DIMENSIONS.SPACING.s },
});
