/*
 * Explains a declined payment in a coloured box. `headerType` in the `useInternationalDeclined`
 * store picks the colours, the badge and the wording together, while `notice` supplies the
 * payment's details. The box and the text inside it subscribe to the store separately.
 */
import { useIsAddOnHolder } from '../../../core/session/cardHolder';
import { InfoNoteContainer, LOGO_TYPES } from '../../../ui/boxes/InfoNoteContainer';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { DeclineMark } from './DeclineMark';
import { useInternationalDeclined } from './useInternationalDeclined';

/**
 * Looked up by `headerType` and spread into the box's style, so a new header type needs an entry
 * here to get its colours.
 */
const headerUi = {
  ECOM_DISABLED: { backgroundColor: palette.redTint, borderColor: palette.red },
  LIMIT_EXCEEDED: { backgroundColor: palette.amberTint, borderColor: palette.amber },
  LIMIT_SAFE: { backgroundColor: palette.greenTint, borderColor: palette.green },
};

const Bold = ({ text }: { text: string }) => (
  <VynText size="xxs" fontStyle="bold">
    {text}
  </VynText>
);

function DeclineHeaderText() {
  const headerType = useInternationalDeclined((state) => state.headerType);
  const notice = useInternationalDeclined((state) => state.notice);
  const isAddOnHolder = useIsAddOnHolder();
  // Has to stay below the hooks, which must run in the same order on every render. Without a
  // notice the box is drawn with no text.
  if (!notice) return null;
  const { domain, currency, amount, merchant } = notice;
  // This wording names no payment details. The space before "transaction limits" sits inside the
  // bold text because JSX drops the line break between the two.
  if (headerType === 'LIMIT_SAFE')
    return (
      <VynText size="xxs" textAlign="left" style={{ lineHeight: 19 }}>
        To be sure, please review your
        <Bold text=" transaction limits" />
      </VynText>
    );
  // Every type other than 'ECOM_DISABLED' that gets here is worded as an exceeded limit. Add-on
  // holders read "of your card" instead of "set by you".
  return (
    <VynText size="xxs" textAlign="left" style={{ lineHeight: 19 }}>
      Your recent transaction of <Bold text={`${currency} ${amount}`} /> at <Bold text={merchant} /> was not
      successful as{' '}
      {headerType === 'ECOM_DISABLED' ? (
        <>
          your <Bold text={`${domain} transactions are disabled`} />
        </>
      ) : (
        <>
          the amount exceeded the <Bold text={`${domain} transaction limit`} />{' '}
          {isAddOnHolder ? 'of your card' : 'set by you'}
        </>
      )}
    </VynText>
  );
}

/**
 * Says why the payment was declined. After the customer has changed the controls, this header suggests a review of the
 * limits.
 */
export function DeclineHeader() {
  const headerType = useInternationalDeclined((state) => state.headerType);
  // Only 'LIMIT_SAFE' gets the reassuring badge, so an exceeded limit shows the red alert badge in
  // an amber box.
  return (
    <InfoNoteContainer
      logoType={LOGO_TYPES.logo}
      logoData={{ logo: () => <DeclineMark badge={headerType === 'LIMIT_SAFE' ? 'reassurance' : 'alert'} /> }}
      style={{
        ...headerUi[headerType],
        borderWidth: 1,
        borderRadius: DIMENSIONS.BORDER_RADIUS_3,
        padding: DIMENSIONS.SPACING.r,
      }}
      text={<DeclineHeaderText />}
    />
  );
}
