import { BulletList } from '../../../ui/BulletList';
import { CollapsibleBlock } from './CollapsibleBlock';

interface OfferDescriptionProps {
  title: string;
  data?: readonly { title?: string }[];
  isOpen?: boolean;
}

/** Shows the terms of an offer in a section that the customer can open and close. */
export function OfferDescription({ title, data, isOpen }: OfferDescriptionProps) {
  if (!data) return null;
  return (
    <CollapsibleBlock title={title} isOpen={isOpen}>
      <BulletList size="xxs" texts={data.map((item) => item.title ?? '')} />
    </CollapsibleBlock>
  );
}
