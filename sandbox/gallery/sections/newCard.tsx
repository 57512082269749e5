/*
 * Builds the gallery section for components that a customer meets while getting a new card. The
 * specimens use fixed props and hold no state, so pressing the token box that isn't chosen changes
 * nothing here.
 */
import { CuringBanner } from '../../../features/card-issuance/delivery/status/CuringBanner';
import { StoryComponent } from '../../../features/card-issuance/offered/StoryComponent';
import { TokenBox } from '../../../features/card-issuance/tokens/kit/TokenBox';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { Row } from '../Row';
import type { Section } from '../Section';

/**
 * The `as const` keeps these as literal types instead of string. Each value is used as the status,
 * the title and the React key, so it must be unique.
 */
const statuses = ['SUCCESS', 'PENDING', 'FAILURE', 'ALREADY_TOKENIZED'] as const;

/**
 * The story gets three images and three texts, one text for each image. The last TokenBox has no
 * status and is the only one with isSelected and onPress.
 */
export const newCard: Section = {
  title: 'A new card',
  specimens: [
    [
      'StoryComponent',
      () => (
        <Row>
          <StoryComponent
            storyImageData={[1, 2, 3]}
            storyTextData={['Open your kit', 'Scan the code in it', 'Choose a PIN']}
            width={DIMENSIONS.CONTAINER_WIDTH}
          />
        </Row>
      ),
    ],
    [
      'TokenBox',
      () => (
        <Row>
          {statuses.map((status) => (
            <TokenBox key={status} status={status} title={status} />
          ))}
          <TokenBox title="Not chosen" isSelected={false} onPress={() => {}} />
        </Row>
      ),
    ],
    [
      'CuringBanner',
      () => (
        <Row>
          <CuringBanner
            header="KYC Pending"
            subHeader="Please complete the process to reactivate your account"
            cardStatus="Pending"
            cardStattusColorCode={THEME.text_warn}
            link="https://www.quorvel.example"
          />
        </Row>
      ),
    ],
  ],
};
