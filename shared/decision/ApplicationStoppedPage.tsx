import type { ReactNode } from 'react';
import { MessagePage } from '../../ui/MessagePage';

interface ApplicationStoppedPageProps {
  picture: ReactNode;
  title: string;
  paragraphs: readonly string[];
  /** Under the words. */
  link?: ReactNode;
  /** The way on, at the foot. */
  children?: ReactNode;
}

/** A page on which the application stops, for now or for good. The back key does nothing: behind it lies nothing. */
export const ApplicationStoppedPage = ({ link, children, ...message }: ApplicationStoppedPageProps) => (
  <MessagePage {...message} onBackPress={() => true} footer={children}>
    {link}
  </MessagePage>
);
