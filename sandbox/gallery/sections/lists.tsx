/*
 * Builds the gallery section for what a list shows around or instead of its rows: loaders, a
 * header, a footer loader, and the empty and failed states.
 */
import { VynButton } from '../../../ui/buttons/VynButton';
import { FooterLoader } from '../../../ui/placeholders/FooterLoader';
import { ListError } from '../../../ui/placeholders/ListError';
import { ListHeader } from '../../../ui/placeholders/ListHeader';
import { ListLoader, type LoaderType, loaderTypes } from '../../../ui/placeholders/ListLoader';
import type { Section, Specimen } from '../Section';

/**
 * Object.keys is typed as string[], hence the cast. A key added to loaderTypes gets its own
 * specimen here without further changes, with the key as its label.
 */
const loaders = (Object.keys(loaderTypes) as LoaderType[]).map(
  (type): Specimen => [type, () => <ListLoader loaderType={type} noOfLoader={2} loaderHeight={100} />],
);

/**
 * The two ListError specimens differ by hasFailed and by the retry button, which is passed in as a
 * child.
 */
export const lists: Section = {
  title: 'Lists',
  specimens: [
    ...loaders,
    ['ListHeader', () => <ListHeader header="Your gift cards" />],
    ['FooterLoader', () => <FooterLoader refreshing />],
    [
      'ListError: none',
      () => <ListError header="No FDs yet" description="The first one takes two minutes." />,
    ],
    [
      'ListError: couldn’t be read',
      () => (
        <ListError
          hasFailed
          header="We couldn’t load your FDs"
          description="We can’t show this now. Please try again."
        >
          <VynButton text="Try again" />
        </ListError>
      ),
    ],
  ],
};
