/*
 * Shows a text from the backend beside a link, and keeps track of whether the sheet with the terms
 * is open. The link sets the state, and the sheet resets it through its `close` callback. The
 * sheet stays in the tree all the time, and `isVisible` decides whether it shows.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { stringAt, stringsAt } from '../../../../core/helpers/lookups';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { ChestTnCModal } from '../../ChestTnCModal';
import type { CampaignElement } from './CampaignElement';

/** Link that opens the terms of a league in a bottom sheet. */
export function TermsConditionDrawer({ compDetails }: Pick<CampaignElement, 'compDetails'>) {
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    // Logs openings only. Closing the sheet sends no event.
    EventLogger.actionEvent({ action: 'CampaignTnC_Clicked', pageName: 'VynEngageCampaign' });
    setIsOpen(true);
  };
  // Without texts the sheet gets an empty list, and the link is still shown.
  const tncData = stringsAt('texts', compDetails) ?? [];
  return (
    <View style={styles.row}>
      <VynText size="xxs">{stringAt('text', compDetails)}</VynText>
      <UnderlineButton text="Terms and Conditions" fontSize="xxs" onPress={open} />
      <ChestTnCModal tncData={tncData} isVisible={isOpen} close={() => setIsOpen(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.xs,
  },
});
