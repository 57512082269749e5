import { useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { depositTexts } from '../../../shared/fd/FdStatus';
import { callBot } from '../../../shared/support/callBot';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';
import { StatusPage } from '../StatusPage';

interface DepositStatusProps {
  /** Status of the FD. Null if the status is unknown. */
  status: string | null;
  /** Title to show instead of the default title for the status. */
  title?: string;
  /** Text to show instead of the default texts for the status. */
  text?: string;
  onSeeRefund?: () => void;
}

export function DepositStatus({ status, title, text, onSeeRefund }: DepositStatusProps) {
  const navigation = useNavigation();
  const { header, subTitle, next, isGood } = depositTexts(status);
  const [isApplicant] = useState(!GLOBAL_DATA.cardToken);
  const leave = () => {
    // For applicants, the router (`StatusScreen`) opens the next step of the card application.
    if (!isApplicant) navigation.goBack();
    else navigation.navigate('StatusScreen');
    return true;
  };
  return (
    <StatusPage
      name="Fixed Deposit Status"
      title={title ?? header}
      isGood={isGood}
      paragraphs={text ? [text] : [subTitle, next]}
      onBackPress={leave}
      right={<Icon name="help-outline" color={THEME.text_white} />}
      rightLabel="Help"
      onRightPress={() => callBot(navigation, { calledFrom: 'default' })}
      footer={
        <>
          <VynButton text={isApplicant && isGood === null ? 'Check status' : 'Got It'} onPress={leave} />
          {onSeeRefund && <VynButton text="See refund details" {...tinted} onPress={onSeeRefund} />}
        </>
      }
    />
  );
}
