/*
 * Shows the titles of a list as bullets in a collapsible section.
 */
import { BulletList } from '../../../ui/BulletList';
import { CollapsibleBlock } from './CollapsibleBlock';

interface OfferDescriptionProps {
  title: string;
  data?: readonly { title?: string }[];
  isOpen?: boolean;
}

export function OfferDescription({ title, data, isOpen }: OfferDescriptionProps) {
  // Without data, the heading disappears too. An empty array still shows it.
  if (!data) return null;
  return (
    <CollapsibleBlock title={title} isOpen={isOpen}>
      <BulletList size="xxs" texts={data.map((item) => item.title ?? '')} />
    </CollapsibleBlock>
  );
}
