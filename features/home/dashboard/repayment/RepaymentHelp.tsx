/*
 * Shows help for paying an overdue bill: videos, articles and questions, in this order. The
 * content comes from the remote configuration, whose untyped lists are checked item by item before
 * they reach the carousels and the FAQ list. Without a usable configured question, built-in ones
 * take over, and these depend on whether a settlement is running.
 */
import { View } from 'react-native';
import { remoteConfigValues } from '../../../../core/config/remoteConfigValues';
import { stringAt } from '../../../../core/helpers/lookups';
import { openLink } from '../../../../core/links/openLink';
import type {
  RepaymentArticle,
  RepaymentVideo,
} from '../../../../shared/banners/carousel/cards/repaymentCards';
import { VynCarousel } from '../../../../shared/banners/carousel/VynCarousel';
import { isOverdue, lastBill } from '../../../../shared/cardBill/lastBill';
import { settlement } from '../../../../shared/repayment/settlement';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { type Faq, RepaymentFaqComponent } from './RepaymentFaqComponent';

export function RepaymentHelp() {
  const isLate = lastBill.useData(({ data }) => isOverdue(data));
  // Missing data counts as no settlement, so the question about the minimum amount shows until a
  // running settlement is known.
  const hasSettlement = settlement.useData(({ data }) => data?.isRunning === true);
  // Comes after both hooks, because React needs the same hooks in the same order in each render.
  if (!isLate) return null;
  const { videos, blogs, faqs } = configuredHelp();
  return (
    <View style={{ gap: DIMENSIONS.SPACING.l }}>
      {videos.length > 0 && (
        <VynCarousel cardType="REPAYMENT_VIDEO_CARD" data={videos} pressAction={openLink} />
      )}
      {blogs.length > 0 && <VynCarousel cardType="REPAYMENT_BLOG_CARD" data={blogs} pressAction={openLink} />}
      <RepaymentFaqComponent data={faqs.length > 0 ? faqs : ownFaqs(hasSettlement)} />
    </View>
  );
}

function configuredHelp() {
  // Gives an empty list for a missing key or a value that is no array, so the callers can map
  // without checks.
  const arrayAt = (key: string): unknown[] => {
    const list = remoteConfigValues.repaymentDashboardData[key];
    return Array.isArray(list) ? list : [];
  };
  // `flatMap` checks and converts in one pass: a usable item becomes a list of one, and an item
  // without a link becomes an empty list and disappears.
  const videos = arrayAt('videos').flatMap((item): RepaymentVideo[] => {
    const link = stringAt('link', item);
    return link ? [{ link, title: stringAt('title', item), image: stringAt('image', item) }] : [];
  });
  const blogs = arrayAt('blogs').flatMap((item): RepaymentArticle[] => {
    const src = stringAt('src', item);
    return src ? [{ src, title: stringAt('title', item), img: stringAt('img', item) }] : [];
  });
  // Needs both texts, so a question without an answer is dropped. If this leaves none,
  // `RepaymentHelp` uses `ownFaqs`.
  const faqs = arrayAt('faqs').flatMap((item): Faq[] => {
    const [ques, ans] = [stringAt('ques', item), stringAt('ans', item)];
    return ques && ans ? [{ ques, ans }] : [];
  });
  return { videos, blogs, faqs };
}

const minimumFaq: Faq = {
  ques: 'Can I pay only the minimum amount due?',
  ans: 'Yes, but you’ll pay interest on the rest.',
};

/**
 * Gives two questions during a settlement and three otherwise, with the one about the minimum
 * amount in the middle.
 */
const ownFaqs = (hasSettlement: boolean): Faq[] => [
  {
    ques: 'What if I pay my bill late?',
    ans: 'You’ll be charged late fees, and interest until you pay your bill. Your credit score may also fall.',
  },
  // A settlement has no minimum amount due.
  ...(hasSettlement ? [] : [minimumFaq]),
  {
    ques: 'When will I see my payment in the app?',
    ans: 'You’ll usually see your payment in a few minutes. A bank transfer can take 1 working day.',
  },
];
