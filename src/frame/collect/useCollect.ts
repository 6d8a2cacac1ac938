import { collect, type Collectable, type CollectAnswer } from './collect';
import { useIsCollecting } from './collecting';

/** For a control that collects; its button is wrapped with `withCollectTriggerLayout`, from where the rewards fly. */
export const useCollect = <Given extends CollectAnswer>(collectable: Collectable<Given>) => ({
  isCollecting: useIsCollecting(collectable.name),
  collect: () => collect(collectable),
});
