import { View } from 'react-native';
import { VynText } from '../../../../ui/VynText';
import { DashboardFaq, type Faq } from './DashboardFaq';

export const RepaymentFaqComponent = ({ data }: { data: readonly Faq[] }) => (
  <View>
    <VynText
      size="s"
      fontStyle="bold"
      textAlign="left"
      accessibilityRole="header"
      style={{ width: '85%', alignSelf: 'center' }}
    >
      FAQs
    </VynText>
    {data.map((entry, index) => (
      // The list never changes its order.
      <DashboardFaq key={entry.ques} data={entry} index={index} />
    ))}
  </View>
);
