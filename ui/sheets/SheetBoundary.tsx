import { Component, type ReactNode } from 'react';
import { showStandardErrorToast } from '../../core/errors/showStandardErrorToast';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';

interface Props {
  name: string;
  onFailure: () => void;
  children: ReactNode;
}

/** A sheet over all pages that throws while it is drawn says so and goes; the pages below live on. */
export class SheetBoundary extends Component<Props, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  componentDidCatch(error: Error) {
    const { name, onFailure } = this.props;
    sendErrorToFirebase(`Error in render in ${name} | ${error.name}: ${error.message}`);
    showStandardErrorToast(error);
    onFailure();
  }

  render() {
    return this.state.failed ? null : this.props.children;
  }
}
