import { FooterLoader } from '../../../ui/placeholders/FooterLoader';
import { ListError } from '../../../ui/placeholders/ListError';
import { ListHeader } from '../../../ui/placeholders/ListHeader';
import { ListLoader, type LoaderType, loaderTypes } from '../../../ui/placeholders/ListLoader';
import type { Section, Specimen } from '../Section';

const loaders = (Object.keys(loaderTypes) as LoaderType[]).map(
  (type): Specimen => [type, () => <ListLoader loaderType={type} noOfLoader={2} loaderHeight={100} />],
);

export const lists: Section = {
  title: 'Lists',
  specimens: [
    ...loaders,
    ['ListHeader', () => <ListHeader header="Your gift cards" />],
    ['FooterLoader', () => <FooterLoader refreshing />],
    ['ListError', ListError],
  ],
};
