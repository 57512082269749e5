/*
 * Gives the controls page and the limits page a common frame and logs how they are used. The store
 * supplies the declined payment and the loading state, while the caller supplies the settings and
 * the save action. Each page view and each press of the button is logged with the remedy type.
 */
import { type ReactNode, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Footer } from '../../../ui/Footer';
import { DIMENSIONS, PANEL_STYLE } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { DeclineHeader } from './DeclineHeader';
import type { Remedy } from './declinedTexts';
import { useInternationalDeclined } from './useInternationalDeclined';

const { ACTIVE, INACTIVE, LOADING } = VynButtonTypes;

interface RemedyPageProps {
  /**
   * Only used in the logged events; it doesn't change the layout.
   */
  type: Remedy;
  title: string;
  /** True if there are no changes to save. */
  isEmpty?: boolean;
  /** Saves the changes. Undefined if the customer can't change the settings on this page. */
  onSave?: () => void;
  /** Text below `children`. */
  note?: ReactNode;
  children: ReactNode;
}

/**
 * Layout with the reason for the declined payment, the settings that the customer can change, and the "Save Changes"
 * button.
 */
export function RemedyPage({ type, title, isEmpty = false, onSave, note, children }: RemedyPageProps) {
  const notice = useInternationalDeclined((state) => state.notice);
  const isBtnLoading = useInternationalDeclined((state) => state.isBtnLoading);
  // Both remedies log the same page name, so `type` is what tells their events apart.
  const pageName = 'InternationalTransDeclined';

  // The store creates a new `notice` object each time the page opens. A second payment with the
  // same decline reason is therefore logged again, whereas a change of the button state isn't.
  useEffect(() => {
    if (notice)
      EventLogger.pageEvent({
        pageName,
        type,
        domain: notice.domain,
        declineReason: notice.declineReason,
      });
  }, [notice, type]);

  // The footer is outside the `ScrollView`, so the button doesn't scroll away with the settings.
  // Loading takes precedence over `isEmpty` when the button type is chosen.
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <DeclineHeader />
        <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.title}>
          {title}
        </VynText>
        <View style={styles.card}>{children}</View>
        {note}
      </ScrollView>
      {onSave && (
        <Footer>
          <VynButton
            text="Save Changes"
            type={isBtnLoading ? LOADING : isEmpty ? INACTIVE : ACTIVE}
            onPress={() => {
              // The save isn't awaited, so the event records the press and not the outcome. `save`
              // in the store ignores further presses while a request is pending, but each press
              // that reaches this handler is still logged.
              onSave();
              EventLogger.actionEvent({ action: 'SaveChanges', pageName, type });
            }}
          />
        </Footer>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.r },
  title: { width: DIMENSIONS.CONTAINER_WIDTH, marginTop: DIMENSIONS.SPACING.s },
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
});
