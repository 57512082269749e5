import type { ReactNode } from 'react';
import { MessagePage } from '../../ui/MessagePage';

interface ApplicationStoppedPageProps {
  picture: ReactNode;
  title: string;
  paragraphs: readonly string[];
  link?: ReactNode;
  /** Buttons in the footer. */
  children?: ReactNode;
}

/**
 * Explains why the card application has ended or can't continue at the moment. The back button does nothing, because no
 * page is open below.
 */
export const ApplicationStoppedPage = ({ link, children, ...message }: ApplicationStoppedPageProps) => (
  <MessagePage {...message} onBackPress={() => true} footer={children}>
    {link}
  </MessagePage>
);
