/*
 * Shows a store's name, address and PIN code, with a call button if there is a usable phone
 * number. The fields come straight from the backend, so each one is checked or given a fallback
 * before it is displayed.
 */
import { StyleSheet, View } from 'react-native';
import { links } from '../../../platform/links';
import { os } from '../../../platform/os';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Store as the backend returns it. Each field can be missing, and numbers can be strings. */
export type OemStore = Partial<
  Record<'STORE_NAME' | 'ADDRESS1' | 'STORE_STATE' | 'PINCODE' | 'CONTACT', string | number | null>
>;

/**
 * Accepts numbers and strings that consist of digits alone: 560001 and '560001' pass, while null,
 * '' and '12-34' don't. It decides whether the PIN code and the call button appear.
 */
const isNumeric = (value: unknown): value is string | number => /^\d+$/.test(String(value ?? ''));

/**
 * Adds the country code itself, so `contact` has to be a number without one: '12345' opens
 * 'tel:+9112345'. If the link can't be opened, the error is ignored and the press does nothing.
 */
const call = (contact: string | number) =>
  links.open(`${os.name === 'ios' ? 'telprompt' : 'tel'}:+91${contact}`).catch(() => {});

export function OemStoreRow({ data }: { data: OemStore }) {
  // An empty object renders nothing. A store with a single field still gets a row, in which the
  // absent texts are blank.
  if (Object.keys(data).length === 0) return null;
  // The address and the state are joined after the absent ones are removed, so a store with just a
  // state gets one line and no empty line above it.
  const { STORE_NAME, ADDRESS1, STORE_STATE, PINCODE, CONTACT } = data;
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <VynText fontStyle="bold" textAlign="left">
          {STORE_NAME ?? ''}
        </VynText>
        <VynText size="xxs" textAlign="left" style={styles.address}>
          {[ADDRESS1, STORE_STATE].filter(Boolean).join('\n')}
        </VynText>
        <VynText size="xxs" color={THEME.text_gray} textAlign="left">
          {isNumeric(PINCODE) ? `PIN code : ${PINCODE}` : ''}
        </VynText>
      </View>
      {isNumeric(CONTACT) && (
        <Touchable
          label={`Call ${STORE_NAME ?? 'the store'}`}
          onPress={() => call(CONTACT)}
          style={styles.call}
        >
          <Icon name="call" size={22} color={THEME.waitlist_blue} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The texts take the width that the call button leaves, so a long address wraps and doesn't push
 * the button out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: DIMENSIONS.SPACING.r, ...PANEL_STYLE },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  address: { lineHeight: 18 },
  call: { width: MIN_TOUCH_SIZE, height: MIN_TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
});
