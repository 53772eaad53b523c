import { Component, type ErrorInfo, type ReactNode } from "react";

type Props = {
  children: ReactNode;
  /** What stands in place of what can't be drawn. */
  fallback: (error: Error | null, retry: () => void) => ReactNode;
};

type State = { hasError: boolean; error: Error | null };

/** Catches a failure while drawing. */
export class ErrorBoundary extends Component<Props, State> {
  state: State = { hasError: false, error: null };

  static getDerivedStateFromError(error: Error): State {
    return { hasError: true, error };
  }

  componentDidCatch(error: Error, info: ErrorInfo) {
    console.error("[ErrorBoundary] Caught error:", error, info.componentStack);
  }

  retry = () => this.setState({ hasError: false, error: null });

  render() {
    return this.state.hasError ? this.props.fallback(this.state.error, this.retry) : this.props.children;
  }
}
