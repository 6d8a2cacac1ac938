import { type ComponentType, type Ref, useRef } from 'react';
import type { View } from 'react-native';
import { dispatch, setAnimatedItemLayout } from '../core';
import { placeOf } from './place';

interface Collectable {
  onPress?: () => unknown;
  itemRef?: Ref<View>;
}

/**
 * For buttons that collect a reward: a press tells the flight of the rewards where it starts, and only then calls the
 * handler.
 */
export const withCollectTriggerLayout = <Props extends object>(Component: ComponentType<Props & Collectable>) =>
  function CollectTrigger(props: Props & Pick<Collectable, 'onPress'>) {
    const item = useRef<View>(null);

    const collect = async () => {
      dispatch(setAnimatedItemLayout({ key: 'triggerItemLayout', layout: await placeOf(item.current) }));
      await props.onPress?.();
    };

    return <Component {...props} itemRef={item} onPress={collect} />;
  };
