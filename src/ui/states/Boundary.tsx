import { Children, Component, type ErrorInfo, type PropsWithChildren, type ReactNode } from 'react';
import { logException } from '@/core/logging/log';

interface Props extends PropsWithChildren {
  /** The tag under which a failure is logged. */
  tag: string;
  /** What is being drawn. Once it changes, a part that failed is tried again. */
  subject?: unknown;
  /** Drawn in place of what failed, which is otherwise left out. */
  renderFailed?: (retry: () => void) => ReactNode;
  onFailed?: (retry: () => void) => void;
}

interface State {
  hasFailed: boolean;
  subject: unknown;
}

/** A hundred rows that lack the same field are one fault, and are drawn again whenever the list scrolls. */
const loggedFaults = new Set<string>();

function logOnce(error: unknown, tag: string, componentStack: ErrorInfo['componentStack']): void {
  const fault = `${tag} ${String(error)} ${componentStack}`;
  if (loggedFaults.has(fault)) return;
  loggedFaults.add(fault);
  logException(error, tag, true, { componentStack });
}

/** Keeps a failure while drawing to its children: it is logged, and what stands around them stays. */
export class Boundary extends Component<Props, State> {
  override state: State = { hasFailed: false, subject: this.props.subject };

  static getDerivedStateFromError(): Partial<State> {
    return { hasFailed: true };
  }

  static getDerivedStateFromProps({ subject }: Props, state: State): State | null {
    return Object.is(subject, state.subject) ? null : { hasFailed: false, subject };
  }

  private readonly retry = () => this.setState({ hasFailed: false });

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    logOnce(error, this.props.tag, componentStack);
    this.props.onFailed?.(this.retry);
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return this.props.renderFailed?.(this.retry) ?? null;
  }
}

/** Draws each child in a boundary of its own: the sections of a page, or rows outside a `List`. */
export function Siblings({ subject, children }: PropsWithChildren<Pick<Props, 'subject'>>) {
  return Children.map(children, (child) => (
    <Boundary tag="drawSection" subject={subject}>
      {child}
    </Boundary>
  ));
}
