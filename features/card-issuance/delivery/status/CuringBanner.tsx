/*
 * Shows the texts it is given, a coloured tag in the corner and, if there is a link, a button that
 * opens it. The link travels through the shared object `WEB_REDIRECTION_DATA`, not through route
 * parameters.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { WEB_REDIRECTION_DATA } from '../../../../shared/links/WEB_REDIRECTION_DATA';
import { VynButton, VynButtonTypes } from '../../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../../ui/icons/RoundIcon';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

interface CuringBannerProps {
  header: string;
  subHeader: string;
  /** Text of the banner's tag, for example the state of the KYC. */
  cardStatus: string;
  /**
   * Background colour of the tag. The tag's text is white, so the colour has to contrast with
   * that.
   */
  cardStattusColorCode: string;
  /** Link to the page where the customer can complete the KYC. Undefined if they can't do anything now. */
  link?: string;
}

/** Tells the customer that they can't fully use the card until their KYC is complete. */
export function CuringBanner({
  header,
  subHeader,
  cardStatus,
  cardStattusColorCode,
  link,
}: CuringBannerProps) {
  const navigation = useNavigation();
  const open = () => {
    EventLogger.actionEvent({ action: 'Curing_Banner_Pressed', pageName: 'CardDeliveryStatus' });
    // Set before navigating, because `navigate` passes only the route name. The button exists only
    // if there is a link, so null merely satisfies the type here.
    WEB_REDIRECTION_DATA.url = link ?? null;
    navigation.navigate('ExternalLink');
  };
  return (
    <View style={styles.banner}>
      <RoundIcon name="person" size={48} backgroundColor={THEME.bg_white} />
      <View style={styles.texts}>
        <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
          {header}
        </VynText>
        <VynText size="xxs" textAlign="left" style={styles.subHeader}>
          {subHeader.trim()}
        </VynText>
        {link && (
          <View style={styles.button}>
            <VynButton
              text="Details →"
              type={VynButtonTypes.ACTIVE}
              width="auto"
              height={36}
              onPress={open}
            />
          </View>
        )}
      </View>
      <View style={[styles.tag, { backgroundColor: cardStattusColorCode }]}>
        <VynText size="xxxs" fontStyle="medium" color="white">
          {cardStatus}
        </VynText>
      </View>
    </View>
  );
}

/**
 * The tag is positioned absolutely, so it takes no space in the row and lies over the top right
 * corner. `overflow: 'hidden'` cuts it to the banner's rounded corner; only its bottom left corner
 * has a radius of its own. The button sits in a row of its own because a column would stretch a
 * button of automatic width across the whole text area.
 */
const styles = StyleSheet.create({
  banner: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.l,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_blue_tint,
    overflow: 'hidden',
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  subHeader: { lineHeight: 18 },
  button: { flexDirection: 'row', marginTop: DIMENSIONS.SPACING.s },
  tag: {
    position: 'absolute',
    top: 0,
    right: 0,
    height: 20,
    justifyContent: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    borderBottomLeftRadius: 10,
  },
});
