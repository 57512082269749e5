import { useNavigation } from '../../../core/navigation/useNavigation';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { ContactUs } from './ContactUs';
import { DeliveryPage } from './DeliveryPage';
import { ExpandableDropDown } from './ExpandableDropDown';

const questions: readonly { text: string; answer: readonly string[] }[] = [
  {
    text: 'When does my card arrive?',
    answer: [
      'Within 10 working days after you have activated the virtual one.',
      'Until then you can pay online with the virtual card.',
    ],
  },
  {
    text: 'What if nobody is at home?',
    answer: [
      'The courier comes again on the next working day.',
      'A card that can’t be handed over comes back to us. You can have it sent again from “Track your card”.',
    ],
  },
  {
    text: 'Can it go to another address?',
    answer: ['Yes, once it has come back to us: press “Resend Card”, then “Change Address”.'],
  },
  {
    text: 'How do I activate it?',
    answer: ['Scan the QR code in its kit with this app.', 'Then choose a PIN for shops and ATMs.'],
  },
];

/** What people ask while their card is on its way. */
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
        text="See how your requests stand"
        onPress={() => navigation.navigate('OpenClosedTicket', { calledFrom: 'CardDeliveryFaq' })}
      />
    </DeliveryPage>
  );
}
