/*
 * Builds the header of a `FormPage` from texts and an image. `onBackPress` goes to both the page
 * and the header, which shows its arrow only if the callback is set.
 */
import type { ReactNode } from 'react';
import { ConfirmHeader2 } from './ConfirmHeader2';
import { FormPage, type FormPageProps } from './FormPage';

interface ConfirmCompProps extends Omit<FormPageProps, 'header'> {
  title: string;
  subTitle?: string | null;
  headerSvgComp: ReactNode;
}

/** Form page with a title and an image in the header. */
export const ConfirmComp = ({ title, subTitle, headerSvgComp, ...page }: ConfirmCompProps) => (
  <FormPage
    {...page}
    header={
      <ConfirmHeader2
        title={title}
        subTitle={subTitle}
        headerSvgComp={headerSvgComp}
        onBackPress={page.onBackPress}
      />
    }
  />
);
