/*
 * Lays out a page with an optional back arrow at the top, scrolling content in the middle and the
 * buttons in a footer. The given view supplies texts, icon and tone, while the callbacks decide
 * what a press does. The component keeps no state, so a page changes its look by passing another
 * view.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { tinted, VynButton } from '../../../../ui/buttons/VynButton';
import { Footer } from '../../../../ui/Footer';
import { ARROW_TOP, BackArrow } from '../../../../ui/headers/BackArrow';
import { RoundIcon } from '../../../../ui/icons/RoundIcon';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { TransactionDetails } from './TransactionDetails';
import type { UnusualPurchase } from './unusualPurchase';
import type { ViewState } from './viewStates';

interface VelocityDeclineContainerProps {
  view: ViewState;
  purchase?: UnusualPurchase;
  /**
   * The back arrow is only drawn if this is given.
   */
  onBack?: () => void;
  onPrimary: () => void;
  /**
   * Has an effect only if the view has a `secondaryButtonText`, because the second button is left
   * out otherwise. A page can therefore pass it in every state.
   */
  onSecondary?: () => void;
}

/**
 * Each pair is the icon's color followed by its background. The order matters because the
 * component takes them apart by position, and every tone of `ViewState` needs an entry here.
 */
const tones = {
  question: [THEME.waitlist_blue, THEME.bg_blue_tint],
  good: [THEME.state_success, THEME.pl_bg_status_success],
  late: [THEME.text_warn, THEME.pl_bg_status_pending],
} as const;

/** Shared layout of the two pages about a purchase that was declined as unusual. */
export function VelocityDeclineContainer(props: VelocityDeclineContainerProps) {
  const { view, purchase, onBack, onPrimary, onSecondary } = props;
  const [color, backgroundColor] = tones[view.tone];
  return (
    <View style={styles.page}>
      <View style={styles.head}>
        {onBack && <BackArrow onPress={onBack} icon="arrow-back" color={THEME.text_black} />}
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <RoundIcon name={view.logo} size={96} color={color} backgroundColor={backgroundColor} />
        <VynText size="l" fontStyle="bold" accessibilityRole="header">
          {view.title}
        </VynText>
        {view.subtitle ? (
          <VynText color={THEME.text_body_main} style={styles.text}>
            {view.subtitle}
          </VynText>
        ) : null}
        {purchase && (
          <TransactionDetails purchase={purchase} showTime={view.showTime} opacity={view.opacityValue} />
        )}
      </ScrollView>
      <Footer>
        <VynText size="xxs" color={THEME.text_gray} style={styles.text}>
          {view.notes}
        </VynText>
        <VynButton text={view.primaryButtonText} onPress={onPrimary} />
        {view.secondaryButtonText && (
          <VynButton text={view.secondaryButtonText} {...tinted} onPress={onSecondary} />
        )}
      </Footer>
    </View>
  );
}

/**
 * `flexGrow` lets short content fill the free height, so that `justifyContent` can center it;
 * longer content scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center' },
  head: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'flex-start', paddingTop: ARROW_TOP },
  content: {
    flexGrow: 1,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.r,
  },
  text: { lineHeight: 20 },
});
