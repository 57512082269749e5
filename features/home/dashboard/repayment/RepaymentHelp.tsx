import { View } from 'react-native';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { VynCarousel } from '../../banners/carousel/VynCarousel';
import { openLink } from '../../redirect/openLink';
import { useHomeTab } from '../data/useHomeTab';
import { RepaymentFaqComponent } from './RepaymentFaqComponent';
import { repaymentHelp } from './repaymentHelpTexts';

/** For whoever is late with a bill. */
export function RepaymentHelp() {
  const isLate = useHomeTab((state) => state.billLastStatus?.billedSummary?.statementState === 'OVERDUE');
  if (!isLate) return null;
  const { videos, blogs, faqs } = repaymentHelp();
  return (
    <View style={{ gap: DIMENSIONS.SPACING.l }}>
      {videos.length > 0 && (
        <VynCarousel cardType="REPAYMENT_VIDEO_CARD" data={videos} pressAction={openLink} />
      )}
      {blogs.length > 0 && <VynCarousel cardType="REPAYMENT_BLOG_CARD" data={blogs} pressAction={openLink} />}
      <RepaymentFaqComponent data={faqs} />
    </View>
  );
}
