import './jest.clock';
import { cleanup, configure, render } from '@testing-library/react-native';
import { createElement } from 'react';
import type { ReactTestInstance } from 'react-test-renderer';
import { resetSandbox } from './sandbox/testing';

// A busy machine draws late.
configure({ asyncUtilTimeout: 5000 });

const textOf = (element: ReactTestInstance): string =>
  element.children.map((child) => (typeof child === 'string' ? child : textOf(child))).join('');

// A failed expectation writes out the element that was found: without this, with all of React's own records.
Object.getPrototypeOf(render(createElement('View')).root).toJSON = function toJSON(this: ReactTestInstance) {
  return `<${this.type}> "${textOf(this)}"`;
};
cleanup();

beforeEach(resetSandbox);
// What still waits at the end would keep the process.
afterAll(resetSandbox);
