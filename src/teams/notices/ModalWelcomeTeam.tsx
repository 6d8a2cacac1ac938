import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import {
  AppAnalyticsEvents,
  AppAnalyticsEventsParams,
  closeModal,
  createStyles,
  dispatch,
  logEvent,
  markEventRead,
  ModalTypes,
  type QueuedModal,
  useAppSelector,
  useScale,
} from '../../core';
import { UserAvatar } from '../../emblems';
import type { Player, Team } from '../../protocol';
import { AndroidBackPressEventCatcher, Layer, Translation, useLingering } from '../../ui';
import { LockerRoom, LockerRoomButton, LockerRoomText, LockerRoomTitle, TeamName, Wreath } from './LockerRoom';
import { Teammates } from './Teammates';

const SLIDE = 200;

export interface JoinedTeam {
  team: Pick<Team, 'id' | 'name' | 'logo'>;
}

export interface ApprovedTransfer extends JoinedTeam {
  eventId: number;
  captain?: Pick<Player, 'avatar' | 'playerUsername'>;
}

type Joined = QueuedModal & { type: typeof ModalTypes.WelcomeTeam; data: JoinedTeam };
type Approved = QueuedModal & { type: typeof ModalTypes.TransferApproved; data: ApprovedTransfer };

const isJoined = (entry: QueuedModal): entry is Joined => entry.type === ModalTypes.WelcomeTeam;
const isApproved = (entry: QueuedModal): entry is Approved => entry.type === ModalTypes.TransferApproved;
const isWelcome = (entry: QueuedModal): entry is Joined | Approved => isJoined(entry) || isApproved(entry);

interface InfoProps<Entry extends QueuedModal> {
  entry: Entry;
  /** The other notice is shown at the same time. */
  isOneOfTwo: boolean;
}

function TransferApprovedInfo({ entry, isOneOfTwo }: InfoProps<Approved>) {
  const styles = useStyles();
  const { vspt } = useScale();
  const { team, captain } = entry.data;
  return (
    <>
      <Wreath team={team} isSmall={isOneOfTwo} />
      {captain && (
        <View style={styles.captain}>
          <UserAvatar avatar={captain.avatar} height={vspt(14)} />
          <Translation
            textStyles={styles.approval}
            textContainer
            numberOfLines={1}
            adjustsFontSizeToFit
            containerStyles={styles.approvalText}
            values={{ player: captain.playerUsername }}
            icons={[{ type: 'CAPTAIN_TAG', propStyles: { height: vspt(6) } }]}
          >
            #player# #icon# has approved your request to join
          </Translation>
        </View>
      )}
      <TeamName>{team.name}</TeamName>
    </>
  );
}

function WelcomeTeamInfo({ entry, isOneOfTwo }: InfoProps<Joined>) {
  const { team } = entry.data;
  return (
    <>
      <Wreath team={team} isSmall={isOneOfTwo} />
      <LockerRoomText>You are now playing for</LockerRoomText>
      <TeamName>{team.name}</TeamName>
    </>
  );
}

function ModalInfo({ modals }: { modals: readonly QueuedModal[] }) {
  const approved = modals.find(isApproved);
  const joined = modals.find(isJoined);
  const isOneOfTwo = Boolean(approved && joined);
  return (
    <>
      {approved && <TransferApprovedInfo entry={approved} isOneOfTwo={isOneOfTwo} />}
      {joined && <WelcomeTeamInfo entry={joined} isOneOfTwo={isOneOfTwo} />}
    </>
  );
}

function ModalAction({ entry }: { entry: Joined | Approved }) {
  const teamId = entry.data.team.id;

  useEffect(() => {
    logEvent(AppAnalyticsEvents.JOINED_TEAM, { [AppAnalyticsEventsParams.TEAM_ID]: teamId });
    // Logged only once: two notices at a time are about one new team.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const goOn = () => {
    if (isApproved(entry)) void markEventRead(entry.data.eventId);
    dispatch(closeModal(entry.addedAt));
  };
  return (
    <>
      <AndroidBackPressEventCatcher onAndroidBackPress={goOn} />
      <LockerRoomButton onPress={goOn}>CONTINUE</LockerRoomButton>
    </>
  );
}

/** Welcomes the player to his new team, before any other waiting modal. */
export function ModalWelcomeTeam() {
  const styles = useStyles();
  const { viewportHeight } = useScale();
  const queue = useAppSelector(({ modalSystem }) => modalSystem.modals.some(isWelcome) && modalSystem.modals);
  const modals = useLingering(queue, SLIDE);
  const isOpen = queue !== false;
  const entry = modals && modals.find(isWelcome);
  const below = { transform: [{ translateY: 1.2 * viewportHeight }] };
  const slide: CSSAnimationProperties = {
    animationName: isOpen ? { from: below } : { to: below },
    animationDuration: SLIDE,
    animationFillMode: 'forwards',
  };

  if (!entry) return null;
  return (
    <Layer part="notice" style={styles.layer} pointerEvents={isOpen ? 'auto' : 'none'}>
      <Animated.View style={[styles.content, slide]}>
        <LockerRoom>
          <Teammates />
          <LockerRoomTitle>WELCOME</LockerRoomTitle>
          <ModalInfo modals={modals} />
          <ModalAction entry={entry} />
        </LockerRoom>
      </Animated.View>
    </Layer>
  );
}

const useStyles = createStyles(({ hspt, text }) => ({
  // Above the level-up, which is above the header.
  layer: { ...StyleSheet.absoluteFill, zIndex: 11 },
  content: { flex: 1 },
  captain: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: hspt(6) },
  approvalText: { flexShrink: 1 },
  approval: text.p7,
}));
