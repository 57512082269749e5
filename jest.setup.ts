import { configure } from '@testing-library/react-native';
import { startAnew } from './sandbox/testing';

// A busy machine draws late.
configure({ asyncUtilTimeout: 5000 });

beforeEach(startAnew);
// What still waits at the end would keep the process.
afterAll(startAnew);
