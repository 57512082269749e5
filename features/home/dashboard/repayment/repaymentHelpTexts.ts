/*
 * Builds the help content for repayments from the remote configuration. Lists of unknown shape are
 * narrowed to typed items, and items without their required texts are left out. Built-in questions
 * stand in when no configured one is usable.
 */
import { remoteConfigValues } from '../../../../core/config/remoteConfigValues';
import { textAt } from '../../../../core/helpers/textAt';
import type { RepaymentArticle } from '../../banners/cards/RepaymentBlog';
import type { RepaymentVideo } from '../../banners/cards/VideoCard';
import type { Faq } from './DashboardFaq';

const ownFaqs: readonly Faq[] = [
  {
    ques: 'What happens when my bill is late?',
    ans: 'Late fees and interest are added until it is paid, and a late bill may lower your credit score.',
  },
  {
    ques: 'Is the minimum amount enough?',
    ans: 'It keeps your card in good standing. Interest goes on for the rest until that is paid, too.',
  },
  {
    ques: 'When does a payment show in the app?',
    ans: 'Usually within minutes. A bank transfer can take up to one working day.',
  },
];

/**
 * A missing key or a value of another type becomes an empty list, so `repaymentHelp` never maps
 * over something that is no array.
 */
const listAt = (key: string): unknown[] => {
  const list = remoteConfigValues.repaymentDashboardData[key];
  return Array.isArray(list) ? list : [];
};

/** Videos, articles and questions about paying, as far as the remote configuration has any. */
export function repaymentHelp() {
  // An item without a link would have nothing to open, so it is dropped; the title and image
  // aren't required.
  const videos = listAt('videos').flatMap((item): RepaymentVideo[] => {
    const link = textAt('link', item);
    return link ? [{ link, title: textAt('title', item), image: textAt('image', item) }] : [];
  });
  const blogs = listAt('blogs').flatMap((item): RepaymentArticle[] => {
    const src = textAt('src', item);
    return src ? [{ src, title: textAt('title', item), img: textAt('img', item) }] : [];
  });
  const faqs = listAt('faqs').flatMap((item): Faq[] => {
    const [ques, ans] = [textAt('ques', item), textAt('ans', item)];
    return ques && ans ? [{ ques, ans }] : [];
  });
  // The built-in questions replace the list as a whole: one valid configured question is enough to
  // hide all three. Videos and articles have no such fallback and may be empty.
  return { videos, blogs, faqs: faqs.length > 0 ? faqs : ownFaqs };
}
