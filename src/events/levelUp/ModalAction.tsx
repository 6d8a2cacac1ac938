import { View } from 'react-native';
import {
  canLinkAccount,
  collectLevel,
  createStyles,
  dispatch,
  GUEST_LOGIN_SYNC_REMINDER_LEVEL,
  ModalTypes,
  openUnasked,
  readState,
  setModalViewZIndex,
  SHARE_LINKS,
  useAppSelector,
} from '../../core';
import { CollectButton, LastToCome, useCollect, useCloseModal } from '../../frame';
import { rewardsOf, type ShownLevelUp } from './levelUps';

const FACEBOOK_PAGE_LEVELS = 20;

const isGuestReminded = (level: number) => level === 4 || level % GUEST_LOGIN_SYNC_REMINDER_LEVEL === 0;

export function ModalAction({ levelUp }: { levelUp: ShownLevelUp }) {
  const styles = useStyles();
  const close = useCloseModal();
  const hasAccountToLink = useAppSelector(canLinkAccount);

  const { collect, isCollecting } = useCollect({
    name: `level ${levelUp.level}`,
    // Nothing to request: the account already includes these rewards, only the header does not show them yet.
    request: async () => ({ success: true }) as const,
    rewards: rewardsOf(levelUp),
    pause: 500,
    onPaid: () => {
      close();
      if (SHARE_LINKS.facebookPage && levelUp.level % FACEBOOK_PAGE_LEVELS === 0) {
        openUnasked({ type: ModalTypes.FacebookPage });
      }
      // Who has reached several levels at once is asked after the last of them.
      const isLast = levelUp.level === readState().userAccount.levelData.level;
      if (hasAccountToLink && isLast && isGuestReminded(levelUp.level)) {
        openUnasked({ type: ModalTypes.GuestLoginSync });
      }
      dispatch(collectLevel());
    },
  });

  const collectReward = () => {
    // So that the rewards fly above the modal.
    dispatch(setModalViewZIndex(1));
    return collect();
  };

  return (
    <View style={styles.action}>
      <LastToCome>
        <CollectButton
          color="orange"
          animated
          collectsOnBack
          isCollecting={isCollecting}
          collect={collectReward}
          propStyles={styles.button}
        />
      </LastToCome>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  action: { height: vspt(48), alignItems: 'center', justifyContent: 'center' },
  button: { width: hspt(170) },
}));
