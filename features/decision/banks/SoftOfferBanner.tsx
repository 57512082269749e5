/*
 * Draws one bank's offer as a selectable panel that acts as a radio button. The offer arrives as
 * an untyped record, so the bank name and the limit are derived from it on each render, and both
 * feed the accessibility label as well as the visible text. The banner keeps no state: the parent
 * passes `isSelected`, hears of presses through `onClick`, and has to make sure that only one
 * banner is selected.
 */
import { StyleSheet, View } from 'react-native';
import { stringAt } from '../../../core/helpers/lookups';
import { PRODUCT_CONSTANTS } from '../../../core/records/PRODUCT_CONSTANTS';
import { limitOf } from '../../../shared/decision/limitOf';
import { Touchable } from '../../../ui/buttons/Touchable';
import { CHECK_TYPES, CheckBox } from '../../../ui/forms/CheckBox';
import { getMoney } from '../../../ui/money/getMoney';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { BackgroundPatterns } from './BackgroundPatterns';

interface SoftOfferBannerProps {
  data: Readonly<Record<string, unknown>>;
  isSelected: boolean;
  onClick: () => void;
}

const names: Readonly<Record<string, string>> = PRODUCT_CONSTANTS.bankName;

/** Radio button with the offer of one bank. */
export function SoftOfferBanner({ data, isSelected, onClick }: SoftOfferBannerProps) {
  const code = stringAt('bankCode', data) ?? '';
  // `Object.hasOwn` keeps inherited keys such as `toString` from being taken for a bank. A missing
  // code or an unlisted one, such as 'NEW', gives 'Partner bank'.
  const name = Object.hasOwn(names, code) ? names[code] : 'Partner bank';
  // A falsy limit, including 0, counts as undecided in the label and in the panel alike, so both
  // tell the applicant the same.
  const limit = limitOf(data);
  return (
    <Touchable
      role="radio"
      label={`${name}, ${limit ? getMoney(limit, true) : 'limit to be decided'}`}
      state={{ checked: isSelected }}
      onPress={onClick}
      style={[styles.banner, isSelected && styles.selected]}
    >
      <BackgroundPatterns data={data} />
      <View style={styles.bank}>
        <VynText size="m" fontStyle="bold" textAlign="left" style={styles.name}>
          {name}
        </VynText>
        <CheckBox isChecked={isSelected} checkType={CHECK_TYPES.CHECK} />
      </View>
      <View style={styles.limit}>
        <VynText size="xxs" color="inactive">
          Credit limit
        </VynText>
        {limit ? (
          <MoneyComp amount={limit} hideSuperScript size="l" />
        ) : (
          <VynText size="s" fontStyle="semiBold">
            The bank will decide your limit
          </VynText>
        )}
      </View>
    </Touchable>
  );
}

/**
 * The border is 2 wide in both states and only its colour changes, so selecting a banner doesn't
 * move its content.
 */
const styles = StyleSheet.create({
  banner: {
    ...PANEL_STYLE,
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderWidth: 2,
    borderColor: THEME.bg_white,
    overflow: 'hidden',
  },
  selected: { borderColor: THEME.waitlist_blue },
  bank: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  name: { flex: 1 },
  limit: { alignItems: 'flex-start' },
});
