import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { createStyles, useAppSelector, useScale } from '../../core';
import { FrameContainer, SVGContainer, TeamLogo } from '../../emblems';
import { type ChatMessage, MessageTypes } from '../../protocol';
import { flagUri, hairline, LinearGradient, Translation } from '../../ui';
import { ChatMessageAvatar, ChatMessageTime } from './parts';

interface NoticeProps {
  message: ChatMessage;
}

/** A picture with a text. */
function NoticeRow({ picture, children }: { picture: ReactNode; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {picture}
      <View style={styles.lines}>{children}</View>
    </View>
  );
}

function AcademyEventMessage({ message: { user } }: NoticeProps) {
  const styles = useStyles();
  if (!user) return null;
  return (
    <NoticeRow picture={<ChatMessageAvatar user={user} />}>
      <Translation textContainer textStyles={styles.text} values={{ player: user.playerUsername }}>
        {'<b>#player#</b> has finished the Academy!'}
      </Translation>
      <Translation textStyles={styles.text}>Welcome to the squad!</Translation>
    </NoticeRow>
  );
}

function TeamNationalityChangedMessage({ message: { data } }: NoticeProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  if (!data || !('countryName' in data)) return null;
  const side = vspt(7);
  return (
    <View style={styles.lines}>
      <Translation
        textStyles={styles.text}
        tagStyles={styles.country}
        values={{ team: data.countryName }}
        countryFlags={[{ type: flagUri(data.countryFlag), propStyles: { width: side, height: side } }]}
      >
        {'Our team is now based in #flag# <b>#team#</b>'}
      </Translation>
      <Translation textStyles={styles.hint}>
        Hint: Teams Location is determined by the most frequent nationality of its members.
      </Translation>
    </View>
  );
}

function TeamDetailsChangedMessage({ message: { data } }: NoticeProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const logo = useAppSelector(({ userAccount }) => userAccount.activeTeam?.logo);
  const name = data && 'type' in data && data.type === 'name' ? data.teamName : undefined;
  if (!logo) return null;
  return (
    <NoticeRow picture={<TeamLogo logo={logo} propStyles={{ width: vspt(16) }} />}>
      <Translation textStyles={styles.text}>{name ? 'Our team is now called:' : 'Our team has a new logo'}</Translation>
      {name && <Text style={styles.headline}>{name}</Text>}
    </NoticeRow>
  );
}

function TeamRecommendedShirtMessage({ message: { data } }: NoticeProps) {
  const styles = useStyles();
  const shirt = data && 'shirt' in data ? data.shirt : undefined;
  return (
    <NoticeRow
      picture={
        shirt && (
          <View style={styles.shirt}>
            <FrameContainer hasFrame>
              <SVGContainer shirt={{ ...shirt, shirtNumber: '10' }} hasFrame />
            </FrameContainer>
          </View>
        )
      }
    >
      <Translation textStyles={styles.text}>Team kit has been changed</Translation>
    </NoticeRow>
  );
}

function TeamMergedMessage({ message: { data } }: NoticeProps) {
  const styles = useStyles();
  if (!data || !('teamNames' in data)) return null;
  const { teamName, teamNames } = data;
  return (
    <Translation
      textContainer
      textStyles={styles.text}
      tagStyles={styles.headline}
      values={{ teamName, teamNames: teamNames.join(', ') }}
    >
      {'<b>#teamName#</b> was merged with <b>#teamNames#</b>'}
    </Translation>
  );
}

/** Notices about the whole team, by message type. If the details are missing, only the time is shown. */
export const NOTICES: Record<number, (props: NoticeProps) => ReactNode> = {
  [MessageTypes.ACADEMY_FINISHED]: AcademyEventMessage,
  [MessageTypes.NATIONALITY_CHANGED]: TeamNationalityChangedMessage,
  [MessageTypes.DETAILS_CHANGED]: TeamDetailsChangedMessage,
  [MessageTypes.KIT_CHANGED]: TeamRecommendedShirtMessage,
  [MessageTypes.MERGED]: TeamMergedMessage,
};

function SystemMessageBackground({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return (
    <LinearGradient
      colors={['rgb(22, 23, 28)', 'rgb(160, 89, 42)', 'rgb(22, 23, 28)']}
      locations={[0, 0.5, 1]}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={styles.band}
    >
      {children}
    </LinearGradient>
  );
}

export function SystemMessage({ message }: NoticeProps) {
  const styles = useStyles();
  const Notice = NOTICES[message.type];
  return (
    <SystemMessageBackground>
      <View style={styles.header}>
        <ChatMessageTime message={message} />
      </View>
      {Notice && <Notice message={message} />}
    </SystemMessageBackground>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  band: {
    width: '100%',
    paddingVertical: vspt(3),
    paddingHorizontal: hspt(10),
    borderWidth: hairline,
    borderColor: 'rgb(180, 181, 182)',
    borderRadius: vspt(5),
  },
  header: { alignItems: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: hspt(10) },
  lines: { flexShrink: 1, alignItems: 'center', gap: vspt(1) },
  text: { ...text.p7small, textAlign: 'center' },
  headline: text.h7small,
  country: { textTransform: 'uppercase' },
  hint: { ...text.p8, textAlign: 'left', color: 'rgba(255, 255, 255, 0.9)' },
  shirt: { height: vspt(17) },
}));
