/*
 * Lays out one suggestion as a panel with an optional picture, the texts and up to two buttons.
 * The banner type decides the look: the notification suggestion has a drawn picture and its
 * buttons in reverse order, while others show the image from `smallIcon`, if there is one. It
 * keeps no state, and presses go straight to the callbacks of the parent.
 */
import { StyleSheet, View } from 'react-native';
import { Circle, Path, Rect } from 'react-native-svg';
import { CtaButton } from '../../../shared/notifications/CtaButton';
import { tinted } from '../../../ui/buttons/VynButton';
import { Illustration } from '../../../ui/illustrations/Illustration';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import type { SuggestedAction } from './useSuggestedActions';

interface SuggestionBannerProps {
  action: SuggestedAction;
  onCta1: () => void;
  onCta2: () => void;
}

export function SuggestionBanner({ action, onCta1, onCta2 }: SuggestionBannerProps) {
  const { bannerType, title, body, smallIcon, cta1, cta2 } = action;
  // Only the suggestion to allow notifications has a filled button. The other suggestions have lighter buttons, so that
  // they don't distract from the bill.
  const isOwn = bannerType === 'S2PNotiSuggestionBanner';
  // Spreading false adds no props, so the notification suggestion keeps the default look of
  // CtaButton. Without a cta1 the value is undefined, which React draws as nothing.
  const first = cta1 && <CtaButton {...(!isOwn && tinted)} text={cta1.ctaText} onPress={onCta1} />;
  // The button row below depends on cta1, so a cta2 on its own is never shown.
  const second = cta2 && <CtaButton {...outlined} text={cta2.ctaText} onPress={onCta2} />;

  // Without a picture the side column is left out entirely, and the texts take the full width.
  return (
    <View style={styles.banner}>
      {(isOwn || smallIcon) && (
        <View style={[styles.side, { width: isOwn ? '27.5%' : '35%' }]}>
          {isOwn ? (
            <AlertPicture />
          ) : (
            <VynStoreImage uri={smallIcon} width="85%" containerStyle={styles.image} />
          )}
        </View>
      )}
      <View style={styles.texts}>
        {title && (
          <VynText fontStyle="semiBold" textAlign="left">
            {title}
          </VynText>
        )}
        {body && (
          <VynText size="xxs" color={THEME.text_body_main} textAlign="left" style={styles.body}>
            {body}
          </VynText>
        )}
        {cta1 && (
          // The main button is on the left. Only the suggestion to allow notifications has it on the right.
          <View style={[styles.buttons, isOwn && styles.reversed]}>
            {first}
            {second}
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * A phone with a message across it. SVG paints in order, so the message must come after the phone.
 * It spans x 72 to 248 and the phone 98 to 222, so it juts out by 26 on both sides.
 */
const AlertPicture = () => (
  <Illustration width={SCREEN_WIDTH * 0.2}>
    <Circle cx="160" cy="120" r="112" fill={palette.blueTint} />
    <Rect x="98" y="24" width="124" height="192" rx="20" fill={palette.deepBlue} />
    <Rect x="108" y="36" width="104" height="168" rx="12" fill={palette.white} />
    <Rect x="72" y="64" width="176" height="54" rx="14" fill={palette.blue} />
    <Circle cx="100" cy="91" r="12" fill={palette.gold} />
    <Path d="M126 82h96M126 100h60" stroke={palette.white} strokeWidth="8" strokeLinecap="round" />
  </Illustration>
);

const outlined = {
  color: THEME.bg_white,
  textColor: THEME.bg_button,
  borderWidth: 1,
  borderColor: THEME.bg_button,
};

/**
 * In `reversed`, the row starts at the right edge, so 'flex-end' is what keeps the buttons on the
 * left, in line with the texts.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  side: { paddingRight: DIMENSIONS.SPACING.sm, alignItems: 'center' },
  image: { borderRadius: DIMENSIONS.BORDER_RADIUS_1 },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  body: { lineHeight: 17 },
  reversed: { flexDirection: 'row-reverse', justifyContent: 'flex-end' },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: DIMENSIONS.SPACING.s,
    marginTop: DIMENSIONS.SPACING.s,
  },
});
