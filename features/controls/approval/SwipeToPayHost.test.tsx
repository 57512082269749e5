import { render, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { signInAs } from '../../../sandbox/testing';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import { approvalChannel, isApprovalDue } from '../../../shared/controls/approval/service/approvalRequests';
import { SwipeToPayHost } from './SwipeToPayHost';

test('if no purchase waits after a tap on a notification, the next tap isn’t treated as if the approval sheet was open', async () => {
  const say = jest.spyOn(toast, 'show').mockReturnValue();
  await signInAs('asha');
  await new CardDetailsList().refreshCardDetailList();
  render(<SwipeToPayHost />);
  approvalChannel.emitEvent('open');
  expect(isApprovalDue()).toBe(true);
  await waitFor(() => expect(say).toHaveBeenCalledWith('You have no purchase to approve.', 'long'));
  await waitFor(() => expect(isApprovalDue()).toBe(false));
});
