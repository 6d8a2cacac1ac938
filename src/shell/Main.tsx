import { LayoutComponents } from './LayoutComponents';

export function Main() {
  return <LayoutComponents />;
}
