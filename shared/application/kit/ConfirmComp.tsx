import type { ReactNode } from 'react';
import { ConfirmHeader2 } from './ConfirmHeader2';
import { FormPage, type FormPageProps } from './FormPage';

interface ConfirmCompProps extends Omit<FormPageProps, 'header'> {
  title: string;
  subTitle?: string | null;
  /** The picture in the head. */
  headerSvgComp: ReactNode;
}

/** A page of the application on which something is filled in and confirmed. */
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
