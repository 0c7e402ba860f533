import { Component, type ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { recordErrorHandler } from '@/core/errors';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';
import { images } from '@/src/assets/images';

interface ErrorBoundaryProps {
  errorTitle?: string;
  /** Stands there in place of the message. */
  fallback?: ReactNode;
  children?: ReactNode;
}

/** A section that fails while it is drawn fails alone: it is reported and replaced by a message. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasError: boolean }> {
  state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  componentDidCatch(error: unknown) {
    recordErrorHandler(error, `ErrorBoundaries ${this.props.errorTitle || 'Default Boundary'}`);
  }

  render() {
    const { children, fallback } = this.props;
    if (!this.state.hasError) return children;
    if (fallback !== undefined) return fallback;
    return (
      <View style={styles.column}>
        <Image
          source={images.somethingWentWrongImg}
          resizeMode="stretch"
          style={styles.picture}
          accessible={false}
        />
        <Text style={[globalStyles.defaultText, styles.title]}>
          {this.props.errorTitle || appStrings.errorboundarycommonmessage}
        </Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  column: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 20,
    // It may stand on a dark page.
    backgroundColor: appColors.white,
  },
  picture: { width: 120, height: 80 },
  title: { marginTop: 10, textAlign: 'center' },
});
