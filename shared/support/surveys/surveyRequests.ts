import { services } from '../../../core/errors/QuorvelError';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import {
  readOpenItems,
  readPoll,
  readPollResult,
  readQuestions,
  type SurveySubmission,
} from './surveyRecords';

const pathOf = (...parts: string[]) => parts.map((part) => `/${encodeURIComponent(part)}`).join('');

/** Fetches the polls and surveys that the page `screenName` can show. */
export const fetchOpenItems = (screenName: string) =>
  new APIService(API_URLS.getPollsAndSurveys, {
    pathParams: '/',
    queryParams: { screenName },
    validator: readOpenItems,
  }).sendRequest();

/** Fetches the customer satisfaction surveys (NPS), which ask how likely the customer is to recommend the card. */
export const fetchNpsSurveys = () =>
  new APIService(API_URLS.getPollsAndSurveys, {
    queryParams: { screenName: 'NPS', type: 'SURVEY' },
    validator: readOpenItems,
    service: services.PollsAndSurveys,
  }).sendRequest();

export const fetchPoll = (uuid: string) =>
  new APIService(API_URLS.getPollsAndSurveys, {
    pathParams: pathOf('poll', uuid),
    validator: readPoll,
  }).sendRequest();

export const vote = (pollUUID: string, optionUUId: string) =>
  new APIService(API_URLS.pollSelected, {
    method: 'POST',
    body: { pollUUID, optionUUId },
    validator: readPollResult,
  }).sendRequest();

export const fetchSurvey = (uuid: string) =>
  new APIService(API_URLS.getPollsAndSurveys, {
    pathParams: pathOf('survey', uuid),
    validator: readQuestions,
  }).sendRequest();

/**
 * Fetches the questions of the satisfaction survey and of the survey about a declined credit limit. For all other
 * surveys, use `fetchSurvey`.
 */
export const fetchSurveyQuestions = (uuid: string) =>
  new APIService(API_URLS.getPollsSurveysOptions, {
    pathParams: pathOf(uuid),
    validator: readQuestions,
  }).sendRequest();

export const postSurvey = (body: SurveySubmission) =>
  new APIService(API_URLS.surveySelected, { method: 'POST', body }).sendRequest();
