import { type ReactNode, useState } from 'react';
import { FoldingBlock } from './FoldingBlock';

interface CollapsibleBlockProps {
  title: string;
  /** Initial state of the section: true if the section is open. */
  isOpen?: boolean;
  children: ReactNode;
}

/**
 * Section that the customer can open and close. The component stores its state itself. If the parent has to control the
 * state, use `FoldingBlock`.
 */
export function CollapsibleBlock({ title, isOpen: isOpenAtFirst = false, children }: CollapsibleBlockProps) {
  const [isOpen, setIsOpen] = useState(isOpenAtFirst);
  return (
    <FoldingBlock title={title} isOpen={isOpen} onPress={() => setIsOpen(!isOpen)}>
      {children}
    </FoldingBlock>
  );
}
