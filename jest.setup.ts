import './jest.clock';
import { cleanup, configure, render } from '@testing-library/react-native';
import { createElement } from 'react';
import type { ReactTestInstance } from 'react-test-renderer';
import { resetSandbox } from './sandbox/testing';

// On a busy machine, it can take seconds until an element appears.
configure({ asyncUtilTimeout: 5000 });

const textOf = (element: ReactTestInstance): string =>
  element.children.map((child) => (typeof child === 'string' ? child : textOf(child))).join('');

// If an expectation fails, Jest prints the element that was found. Without this function, it would also print React's
// internal data.
Object.getPrototypeOf(render(createElement('View')).root).toJSON = function toJSON(this: ReactTestInstance) {
  return `<${this.type}> "${textOf(this)}"`;
};
cleanup();

beforeEach(resetSandbox);
// Resets the sandbox after the last test too, because open connections and timers would keep the process running.
afterAll(resetSandbox);
