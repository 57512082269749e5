/*
 * Presents a plan as a panel with its title, a strip of benefit tiles and, where allowed, a button
 * to activate it. The title opens the details page at its first benefit and a tile opens it at
 * that benefit; both pass the plan id together with the enrolment id. Activation runs through
 * `useTask`, whose busy state belongs to this card, so other cards keep their normal button.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { Strip } from '../../../ui/Strip';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { activatePlan } from './activatePlan';
import { Benefitcard } from './Benefitcard';
import { idsOf, mayActivate, type Plan } from './Plan';

interface PlancardProps {
  planDetails: Plan;
  /** Text of the tag in the corner. Without it, the card has no tag. */
  tagText?: string;
  /**
   * Setting this to false hides the button, but true doesn't force it: `mayActivate` must agree as
   * well.
   */
  showActivateBtn?: boolean;
}

export function Plancard({ planDetails, tagText, showActivateBtn = true }: PlancardProps) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  // The same pair goes to navigation, logging and `activatePlan`, so they all refer to one
  // enrolment.
  const ids = idsOf(planDetails);
  // `benefitIndex` is the position in `planDetails.benefits`. The strip shows that array
  // unfiltered and in order, so index 2 opens the third benefit on the details page.
  const openBenefit = (benefitIndex: number) => {
    EventLogger.actionEvent({ action: 'PlanBenefit_Clicked', pageName: 'Plancard', benefitIndex, ...ids });
    navigation.navigate('PlanDetails', { benefitIndex, ...ids });
  };
  // The strip is left out for a plan without benefits, while the title still leads to the details
  // page, which explains that there are none. Several cards can show an "Activate" button at once,
  // so the accessibility label adds the plan title to tell them apart.
  return (
    <View style={styles.card}>
      {tagText && <PlanTag tagText={tagText} />}
      <Touchable onPress={() => navigation.navigate('PlanDetails', ids)} style={styles.title}>
        <VynText size="s" fontStyle="bold" textAlign="left" numberOfLines={2} style={styles.name}>
          {planDetails.metaData.title}
        </VynText>
        <Icon name="chevron-right" size={20} color={THEME.text_gray} />
      </Touchable>
      {planDetails.benefits.length > 0 && (
        <Strip
          data={planDetails.benefits}
          renderItem={(benefit, index) => (
            <Benefitcard data={benefit} index={index} pressAction={openBenefit} />
          )}
          gap={DIMENSIONS.SPACING.s}
          indicatorFrom={Number.POSITIVE_INFINITY}
        />
      )}
      {showActivateBtn && mayActivate(planDetails) && (
        <VynButton
          text="Activate"
          accessibilityLabel={`Activate ${planDetails.metaData.title}`}
          width="100%"
          type={isBusy ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
          onPress={() => run(() => activatePlan(ids, planDetails.metaData.title))}
        />
      )}
    </View>
  );
}

/**
 * Positioned absolutely against the card, so it takes no space in the column and doesn't shift the
 * title.
 */
const PlanTag = ({ tagText }: { tagText: string }) => (
  <View style={styles.tag}>
    <VynText size="xxxs" fontStyle="semiBold">
      {tagText}
    </VynText>
  </View>
);

/**
 * `PANEL_STYLE` is spread first so that the values after it win. `paddingTop` likewise has to
 * stand apart from `padding`, as it gives the top edge, where the tag hangs, its own spacing.
 */
const styles = StyleSheet.create({
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.l,
  },
  title: { minHeight: 32, flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  name: { flex: 1 },
  tag: {
    position: 'absolute',
    top: 0,
    right: 20,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.xxs,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: '#2cff9f',
  },
});
