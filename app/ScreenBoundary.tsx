import { Component, type ReactNode } from 'react';
import { View } from 'react-native';
import { sendErrorToFirebase } from '../core/logging/sendErrorToFirebase';
import { ScreenErrorView } from '../ui/errorPages/ScreenErrorView';
import { THEME } from '../ui/theme/THEME';

interface Props {
  routeName: string;
  children: ReactNode;
}

/**
 * Each screen stands in one of these: one that throws, or whose code can't be loaded, shows an error page while
 * the rest of the app lives on. A retry builds the screen anew.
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
