import { Component, type ReactNode } from 'react';
import { View } from 'react-native';
import { sendErrorToFirebase } from '../core/logging/sendErrorToFirebase';
import { ScreenErrorView } from '../ui/errorPages/ScreenErrorView';
import { StatusStrip } from '../ui/StatusStrip';
import { THEME } from '../ui/theme/THEME';

interface Props {
  routeName: string;
  children: ReactNode;
}

/**
 * Error boundary around each page. If a page throws or its code can't be loaded, only this page is replaced by an error
 * message. "Try again" mounts the page again.
 */
export class ScreenBoundary extends Component<Props, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  componentDidCatch(error: Error) {
    sendErrorToFirebase(`Error in render in ${this.props.routeName} | ${error.name}: ${error.message}`);
  }

  render() {
    if (this.state.failed) {
      return (
        <View style={{ flex: 1, backgroundColor: THEME.bg_white }}>
          <StatusStrip barStyle="dark-content" color={THEME.bg_white} hidden={false} />
          <ScreenErrorView
            errorTitle="Oh no!"
            errorDescription="We couldn’t open this page."
            retryBtnText="Try again"
            onRetryPress={() => this.setState({ failed: false })}
          />
        </View>
      );
    }
    return this.props.children;
  }
}
