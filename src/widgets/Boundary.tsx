import { Component, type ReactNode } from 'react';

import { ShowMessage } from '@/core/notices';
import { crashReporter } from '@/device/crashReporter';

interface Props {
  /** Stands in place of what can't be drawn. `again` tries once more. */
  fallback?: (again: () => void) => ReactNode;
  onFail?: () => void;
  /** What the content is about: another one is tried anew. */
  of?: unknown;
  children: ReactNode;
}

interface State {
  of?: unknown;
  hasFailed: boolean;
}

/** Keeps what goes wrong while drawing from taking the whole app away. Only a class can catch that. */
export class Boundary extends Component<Props, State> {
  state: State = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  static getDerivedStateFromProps = ({ of }: Props, last: State) =>
    of === last.of ? null : { of, hasFailed: false };

  componentDidCatch(error: unknown) {
    crashReporter.report(error);
    ShowMessage.consoleError(error);
    this.props.onFail?.();
  }

  render() {
    const { children, fallback } = this.props;
    return this.state.hasFailed ? fallback?.(() => this.setState({ hasFailed: false })) : children;
  }
}
