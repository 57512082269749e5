import { type ReactNode, useState } from 'react';
import { FoldingBlock } from './FoldingBlock';

interface CollapsibleBlockProps {
  title: string;
  /** True if the section is initially open. */
  isOpen?: boolean;
  children: ReactNode;
}

/** Shows a section that the customer can open and close. */
export function CollapsibleBlock({ title, isOpen: isOpenAtFirst = false, children }: CollapsibleBlockProps) {
  const [isOpen, setIsOpen] = useState(isOpenAtFirst);
  return (
    <FoldingBlock title={title} isOpen={isOpen} onPress={() => setIsOpen(!isOpen)}>
      {children}
    </FoldingBlock>
  );
}
