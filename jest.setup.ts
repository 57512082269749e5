import { startAnew } from './sandbox/testing';

beforeEach(startAnew);
