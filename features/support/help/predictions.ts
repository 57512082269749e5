import { arrayAt, idAt, objectAt, stringAt } from '../../../core/helpers/lookups';
import { read } from './faq';

export interface HelpAction {
  id: string;
  button_text: string;
  /** "BOT" opens the support chat. `redirectTo` handles all other values. */
  redirection_type: string;
  redirection_value: string;
  botLaunchMessage: string | null;
}

/** Help topic that the backend suggests for this customer, with buttons. */
export interface HelpPrediction {
  id: string;
  header: { logo: string; title: string; tag: string };
  entity?: { logo: string; title: string; sub_title: string; value: string } & Pick<
    HelpAction,
    'redirection_type' | 'redirection_value'
  >;
  sub_text: string;
  warning: string;
  actionable_text: readonly HelpAction[];
}

const textIn = (record: unknown) => (name: string) => stringAt(name, record) ?? '';

const targetOf = (record: unknown) => ({
  redirection_type: textIn(record)('redirection_type'),
  redirection_value: idAt('redirection_value', record) ?? '',
});

const readAction = (action: Record<string, unknown>): HelpAction | undefined => {
  const button_text = stringAt('button_text', action);
  if (!button_text) return undefined;
  const botLaunchMessage = stringAt('botLaunchMessage', action) ?? null;
  return { id: idAt('id', action) ?? '', button_text, ...targetOf(action), botLaunchMessage };
};

/**
 * Parses a suggested help topic. Returns undefined if a required field is missing. The list of buttons is required too,
 * but it can be empty.
 */
function readPrediction(prediction: Record<string, unknown>): HelpPrediction | undefined {
  const [header, entity] = [objectAt('header', prediction), objectAt('entity', prediction)];
  const sub_text = stringAt('sub_text', prediction);
  if (!header || !sub_text || !arrayAt('actionable_text', prediction)) return undefined;
  const [ofHeader, ofEntity] = [textIn(header), textIn(entity)];
  const tag = ofHeader('tag');
  return {
    id: idAt('id', prediction) ?? '',
    header: { logo: ofHeader('logo'), title: ofHeader('title'), tag: tag === 'null' ? '' : tag },
    entity: entity && {
      logo: ofEntity('logo'),
      title: ofEntity('title'),
      sub_title: ofEntity('sub_title'),
      value: ofEntity('value'),
      ...targetOf(entity),
    },
    sub_text,
    warning: stringAt('warning.sub_text', prediction) ?? '',
    actionable_text: read('actionable_text', prediction, readAction),
  };
}

export const readPredictions = (answer: unknown) => read('predictions', answer, readPrediction);
