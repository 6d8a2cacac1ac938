import { Component, type PropsWithChildren } from 'react';
import { bugsnag } from '../../core';

interface ModalGuardProps extends PropsWithChildren {
  onCrash: () => void;
}

/** An error boundary: a modal that fails to render must not take the game with it. */
export class ModalGuard extends Component<ModalGuardProps, { hasCrashed: boolean }> {
  override state = { hasCrashed: false };

  static getDerivedStateFromError = () => ({ hasCrashed: true });

  override componentDidCatch(error: unknown) {
    bugsnag.notify(error);
    this.props.onCrash();
  }

  override render() {
    return !this.state.hasCrashed && this.props.children;
  }
}
