import { type ReactNode, useState } from 'react';
import { FoldingBlock } from './FoldingBlock';

interface CollapsibleBlockProps {
  title: string;
  /** At first. */
  isOpen?: boolean;
  children: ReactNode;
}

/** A block that opens and closes under its title. */
export function CollapsibleBlock({ title, isOpen: isOpenAtFirst = false, children }: CollapsibleBlockProps) {
  const [isOpen, setIsOpen] = useState(isOpenAtFirst);
  return (
    <FoldingBlock title={title} isOpen={isOpen} onPress={() => setIsOpen(!isOpen)}>
      {children}
    </FoldingBlock>
  );
}
