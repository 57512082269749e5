import { useNavigation } from '../../../core/navigation/useNavigation';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { ContactUs } from './ContactUs';
import { DeliveryPage } from './DeliveryPage';
import { ExpandableDropDown } from './ExpandableDropDown';

const questions: readonly { text: string; answer: readonly string[] }[] = [
  {
    text: 'When will my card arrive?',
    answer: [
      'Within 10 working days after you activate your virtual card.',
      'Until then you can pay online with the virtual card.',
    ],
  },
  {
    text: 'What if no one is at home?',
    answer: [
      'The courier will try again on the next working day.',
      'If the courier can’t deliver your card, it is returned to us. You can ask us to resend it from “Track your card”.',
    ],
  },
  {
    text: 'Can it go to another address?',
    answer: ['Yes, after it is returned to us. Tap “Resend Card”, then “Change Address”.'],
  },
  {
    text: 'How do I activate it?',
    answer: ['Scan the QR code in your card kit with this app.', 'Then set a PIN for stores and ATMs.'],
  },
];

export default function CardDeliveryFaq() {
  const navigation = useNavigation();
  return (
    <DeliveryPage title="Card delivery" hasQuestions={false} footer={<ContactUs isMain />}>
      {questions.map(({ text, answer }) => (
        <ExpandableDropDown key={text} text={text} expandedTextData={answer} />
      ))}
      <ActionRow
        icon="confirmation-number"
        title="Your tickets"
        text="Track your requests"
        onPress={() => navigation.navigate('OpenClosedTicket', { calledFrom: 'CardDeliveryFaq' })}
      />
    </DeliveryPage>
  );
}
