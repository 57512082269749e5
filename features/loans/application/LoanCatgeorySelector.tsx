/*
 * Shows a sheet of loan purposes as a group of radio chips, with a button that confirms the marked
 * one. The list comes from the loanPurposes query, which is started when the content mounts and
 * again when the customer retries after a failure. A tap on a chip changes local state alone, and
 * the parent receives the purpose through onContinue when "Proceed" is pressed. The parent then
 * stores it and closes the sheet.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { PurposePicture } from '../PurposePicture';
import { loanPurposes } from './loanPurposes';

interface LoanCatgeorySelectorProps {
  isVisible: boolean;
  /**
   * Purpose confirmed earlier, or undefined before the first choice.
   */
  chosen: string | undefined;
  closeModal: () => void;
  onContinue: (category: string) => void;
}

/**
 * The visibility props stay with the drawer, and the rest goes to the content, which needs no
 * knowledge of whether the sheet is open.
 */
export const LoanCatgeorySelector = ({ isVisible, closeModal, ...choice }: LoanCatgeorySelectorProps) => (
  <Drawer isVisible={isVisible} closeModal={closeModal} propagateSwipe label="Select Category">
    <DrawerMarker />
    <Choice {...choice} />
  </Drawer>
);

/**
 * Content of the sheet where the customer selects the purpose of the loan. The content is mounted each time the sheet
 * opens, so that an unconfirmed selection is forgotten.
 */
function Choice({ chosen, onContinue }: Pick<LoanCatgeorySelectorProps, 'chosen' | 'onContinue'>) {
  const { data, hasFailed } = loanPurposes.useData();
  // Starts with the confirmed purpose, so reopening the sheet and pressing "Proceed" hands back
  // the same value. While nothing is marked, the button looks inactive and its handler does
  // nothing.
  const [marked, setMarked] = useState(chosen);
  // React treats the return value of an effect as its cleanup function, so void discards the
  // result of the fetch.
  useEffect(() => void loanPurposes.fetchIfNeeded(), []);
  return (
    <View style={styles.column}>
      <VynText size="m" fontStyle="bold" accessibilityRole="header">
        Select Category
      </VynText>
      <SheetScroll
        footer={
          <VynButton
            text="Proceed"
            type={marked ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
            onPress={() => marked && onContinue(marked)}
          />
        }
      >
        <QueryContent
          what="the categories"
          hasFailed={hasFailed}
          onRetry={loanPurposes.fetchIfNeeded}
          placeholder={<VynLoader height={120} />}
        >
          {data && (
            <View accessibilityRole="radiogroup" style={styles.chips}>
              {data.map((purpose) => (
                <Touchable
                  key={purpose}
                  role="radio"
                  state={{ checked: purpose === marked }}
                  onPress={() => setMarked(purpose)}
                  style={[styles.chip, purpose === marked && styles.marked]}
                >
                  <PurposePicture purpose={purpose} size={28} />
                  <VynText fontStyle="medium" numberOfLines={1} style={styles.name}>
                    {purpose}
                  </VynText>
                </Touchable>
              ))}
            </View>
          )}
        </QueryContent>
      </SheetScroll>
    </View>
  );
}

/**
 * A chip grows with its text up to the full row. Because the name can shrink, a longer one is cut
 * to a single line and the picture keeps its place.
 */
const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.r },
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingBottom: DIMENSIONS.SPACING.r,
  },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    maxWidth: '100%',
    gap: DIMENSIONS.SPACING.s,
    paddingLeft: DIMENSIONS.SPACING.s,
    paddingRight: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: THEME.divider_grey,
    borderRadius: 22,
  },
  marked: { borderColor: THEME.waitlist_blue, backgroundColor: THEME.bg_blue_tint },
  name: { flexShrink: 1 },
});
