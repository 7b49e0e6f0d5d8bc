import { Component, type ErrorInfo, type ReactNode } from 'react';
import { ErrorHandler } from './ErrorHandler';

interface Props {
  children: ReactNode;
  onFailure?: () => void;
}

/** Keeps a failure while drawing away from the host. What failed is replaced by nothing. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: Error, info: ErrorInfo) {
    ErrorHandler.reportBoundaryError({ error, info });
    this.props.onFailure?.();
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
