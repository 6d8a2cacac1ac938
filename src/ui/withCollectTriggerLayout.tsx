import { type ComponentType, type Ref, useRef } from 'react';
import type { View } from 'react-native';
import { dispatch, setAnimatedItemLayout } from '../core';
import { layoutOf } from './measure';

interface Collectable {
  onPress?: () => unknown;
  itemRef?: Ref<View>;
}

/**
 * For buttons that collect a reward: a press first stores the button's position, where the rewards start to fly, then calls the
 * handler.
 */
export const withCollectTriggerLayout = <Props extends object>(Component: ComponentType<Props & Collectable>) =>
  function CollectTrigger(props: Props & Pick<Collectable, 'onPress'>) {
    const item = useRef<View>(null);

    const collect = async () => {
      dispatch(setAnimatedItemLayout({ key: 'triggerItemLayout', layout: await layoutOf(item.current) }));
      await props.onPress?.();
    };

    return <Component {...props} itemRef={item} onPress={collect} />;
  };
