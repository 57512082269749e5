/*
 * Explains the consequences of closing the account and lets the customer continue only to the next
 * page, where the request is made. Add-on card holders get a notice instead, and nothing is loaded
 * for them. For all others, each focus clears the consent and reads the list of points again. Each
 * point then has its keywords replaced for display, while its raw text decides whether a press
 * opens a legal document.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { getProductType } from '../../../core/helpers/product';
import { openLegalLink } from '../../../core/links/openLegalLink';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { ProductType } from '../../../core/records/PRODUCT_CONSTANTS';
import { useIsAddOnHolder } from '../../../core/session/cardHolder';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { reportFailure } from '../../../shared/support/closure/reportFailure';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { CheckBoxContainer } from '../../../ui/forms/CheckBoxContainer';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { MessagePage } from '../../../ui/MessagePage';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { membersNotice } from '../profile/membersNotice';
import { documentIn, readDeleteInfo, replaceKeywordFromText } from './deleteInfo';

/**
 * Page that explains what happens when the account is closed. A deep link can also open this page for family members,
 * who can't close the account.
 */
export default function DeleteAccountInfo() {
  // The two cases are separate components, so the hooks in `Meaning`, which load data, don't run
  // for an add-on holder.
  return useIsAddOnHolder() ? <MembersNotice /> : <Meaning />;
}

function MembersNotice() {
  const navigation = useNavigation();
  const { title, text, button } = membersNotice;
  return (
    <MessagePage
      picture={<RoundIcon name="person" size={72} />}
      title={title}
      paragraphs={[text]}
      footer={<VynButton text={button} onPress={navigation.goBack} />}
    />
  );
}

/**
 * `points` is null until the first read succeeds, and the page shows its loading state that long.
 * A later focus keeps the old points visible while it reads them again.
 */
function Meaning() {
  const navigation = useNavigation();
  const bankCode = useSession((data) => data.bankCode);
  const [points, setPoints] = useState<string[] | null>(null);
  // This value stays in use if the product type can't be loaded, so the points can still be shown.
  const [productType, setProductType] = useState<ProductType>('UNSECURED');
  const [tncConsent, setTncConsent] = useState(false);

  // Consent is cleared at each focus, so a customer who comes back from the next page must tick
  // the box again. The product type and the points load independently, and whichever arrives later
  // renders the texts again.
  useFocusEffect(() => {
    let isShown = true;
    setTncConsent(false);
    getProductType().then(setProductType, () => {});
    readDeleteInfo().then(
      (read) => isShown && setPoints(read),
      (error) => {
        // Without the `isShown` check, a late failure would call `goBack` after the customer has
        // moved on, and close a different page. An expired session is neither reported nor shown
        // here.
        if (!isShown || isSessionExpired(error)) return;
        reportFailure(error, { fileName: 'DeleteAccountInfo', funcName: 'getDeleteInfo' });
        showErrorToast(error, {}, 'Error in Service', 'long');
        navigation.goBack();
      },
    );
    // Makes the handlers above ignore a read of the points that finishes after this cleanup.
    return () => {
      isShown = false;
    };
  });

  return (
    <ScreenWithHeader
      navigation={navigation}
      isLoading={points === null}
      title="Close Card/Account"
      footer={
        <>
          <CheckBoxContainer
            text="I understand what happens when I close my account"
            isChecked={tncConsent}
            onChecked={setTncConsent}
            width={DIMENSIONS.CONTAINER_WIDTH}
          />
          <VynButton
            text="Continue"
            type={tncConsent ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
            onPress={() => navigation.navigate('DeleteAccountInitiate')}
          />
        </>
      }
    >
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.card}>
          {points?.map((point, index) => (
            <InfoPoint
              key={point}
              text={replaceKeywordFromText(point, bankCode, productType)}
              onPress={opener(point)}
              isLast={index === points.length - 1}
            />
          ))}
        </View>
      </ScrollView>
    </ScreenWithHeader>
  );
}

/**
 * Takes the raw point, before its keywords are replaced. Returns undefined if the point names no
 * document. `InfoPoint` then disables the press and drops the link role.
 */
function opener(point: string): (() => void) | undefined {
  const document = documentIn(point);
  return document && (() => void openLegalLink(document));
}

/**
 * `isLast` leaves out the dashes below the ring, so the line ends at the last point.
 */
interface InfoPointProps {
  text: string;
  isLast: boolean;
  onPress?: () => void;
}

/**
 * The parentheses matter: `split` keeps a captured separator in its result. A text with one URL in
 * the middle gives three parts: the words before it, the URL and the words after it. `test` then
 * finds the part to colour. The pattern must not get the `g` flag, because `test` would then
 * remember its position between calls and could miss a URL.
 */
const ADDRESS = /(https?:\S+)/;

/** Paragraph about closing the account, shown as a point on a vertical line. */
const InfoPoint = ({ text, isLast, onPress }: InfoPointProps) => (
  <Touchable onPress={onPress} disabled={!onPress} role={onPress ? 'link' : 'none'} style={styles.point}>
    <View style={styles.line}>
      <View style={styles.ring} />
      {!isLast && <View style={styles.dashes} />}
    </View>
    <VynText size="xs" textAlign="left" style={styles.text}>
      {text.split(ADDRESS).map((part) => (
        <VynText key={part} color={ADDRESS.test(part) ? 'primary' : undefined}>
          {part}
        </VynText>
      ))}
    </VynText>
  </Touchable>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.l, paddingVertical: DIMENSIONS.SPACING.l },
  card: { width: DIMENSIONS.CONTAINER_WIDTH, padding: DIMENSIONS.SPACING.r, ...PANEL_STYLE },
  point: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
  line: { alignItems: 'center', width: 12 },
  ring: {
    width: 12,
    height: 12,
    marginTop: 4,
    borderWidth: 2,
    borderRadius: 6,
    borderColor: THEME.waitlist_blue,
  },
  // The view must be wider than its border, because iPhones would draw a solid line instead of dashes otherwise.
  dashes: {
    flex: 1,
    width: 2,
    marginRight: -1,
    marginVertical: 4,
    borderLeftWidth: 1,
    borderStyle: 'dashed',
    borderColor: THEME.text_gray,
  },
  // Without `minWidth: 0`, browsers don't wrap a long URL.
  text: { flex: 1, minWidth: 0, lineHeight: 20, paddingBottom: DIMENSIONS.SPACING.r },
});
