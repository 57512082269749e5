import { Component, type ReactNode } from 'react';
import { showStandardErrorToast } from '../../core/errors/showStandardErrorToast';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';

interface Props {
  name: string;
  onFailure: () => void;
  children: ReactNode;
}

/** Error boundary that removes a sheet and shows a toast if the sheet throws an error. The pages below keep working. */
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
