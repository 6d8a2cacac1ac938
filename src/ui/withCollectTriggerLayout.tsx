import { type ComponentType, type Ref, useRef } from 'react';
import type { View } from 'react-native';
import { type Layout, setAnimatedItemLayout, useAppDispatch } from '../core';

interface Collectable {
  onPress?: () => unknown;
  itemRef?: Ref<View>;
}

const nowhere: Layout = { pageX: 0, pageY: 0, width: 0, height: 0 };
const PATIENCE = 200;

/** Where a view stands in the window. */
export const placeOf = (view: View | null) =>
  new Promise<Layout>((resolve) => {
    view?.measure((_x, _y, width, height, pageX, pageY) => resolve({ pageX, pageY, width, height }));
    // A view that has gone never answers, and the reward is collected all the same.
    setTimeout(resolve, view ? PATIENCE : 0, nowhere);
  });

/**
 * For buttons that collect a reward: a press tells the flight of the rewards where it starts, and only then calls the
 * handler.
 */
export const withCollectTriggerLayout = <Props extends object>(Component: ComponentType<Props & Collectable>) =>
  function CollectTrigger(props: Props & Pick<Collectable, 'onPress'>) {
    const dispatch = useAppDispatch();
    const item = useRef<View>(null);

    const collect = async () => {
      dispatch(setAnimatedItemLayout({ key: 'triggerItemLayout', layout: await placeOf(item.current) }));
      await props.onPress?.();
    };

    return <Component {...props} itemRef={item} onPress={collect} />;
  };
