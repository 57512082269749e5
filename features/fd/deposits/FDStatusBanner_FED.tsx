/*
 * Shows a deposit that isn't open as a card with a status badge and an explanation. The texts and
 * colours all follow from the deposit's status through getBannerText.
 */
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { FdAccount } from '../../../shared/fd/deposits';
import { FdStatus } from '../../../shared/fd/FdStatus';
import { getBannerText } from '../../../shared/fd/fdBannerTexts';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { DepositCard } from './DepositCard';

/** Shows an FD that the bank is still opening, or that the bank couldn't open. */
export function FDStatusBanner_FED({ data }: { data: FdAccount }) {
  const navigation = useNavigation();
  const { title, subTitle, status, style } = getBannerText(data.status);
  // Given to the card for the status FAILED only, so a pending deposit can't be pressed. The
  // shared status is set before navigating, so it is in place when the status page opens.
  const open = () => {
    new FdStatus().setStatus('FAILED');
    navigation.navigate('FDStatusScreen', { status: 'FAILED' });
  };
  // Line breaks and repeated spaces in the subtitle become single spaces, so the text wraps to the
  // width of the card.
  return (
    <DepositCard
      badge={{ text: status, color: style.textColor, ...style.badgeColor }}
      onPress={data.status === 'FAILED' ? open : undefined}
    >
      <VynText fontStyle="bold" textAlign="left">
        {title}
      </VynText>
      <VynText size="xxs" color={THEME.text_body_main} textAlign="left" style={{ lineHeight: 18 }}>
        {subTitle.replace(/\s+/g, ' ')}
      </VynText>
    </DepositCard>
  );
}
