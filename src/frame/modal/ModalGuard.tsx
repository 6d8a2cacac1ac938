import { Component, type PropsWithChildren } from 'react';
import { bugsnag } from '../../core';

interface ModalGuardProps extends PropsWithChildren {
  /** What it held is gone. */
  onCrash: () => void;
}

/** A modal that cannot be drawn takes nothing else with it. */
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
