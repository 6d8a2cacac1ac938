import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { createStyles, MODAL_PICTURE_RATIO, useAppSelector, useScale } from '../../core';
import { TeamLogo, teamLight } from '../../emblems';
import type { Logo } from '../../protocol';
import { Button, FitText, GlowAlert, hardTextShadow, ModalGround, RowLight, Translation } from '../../ui';
import { RightArrowsIcon } from './RightArrowsIcon';

function TeamLogoName({ logo, name }: { logo?: Logo; name?: string }) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View style={styles.team}>
      <TeamLogo logo={logo} propStyles={{ height: vspt(50) }} />
      <View style={styles.nameBox}>
        <FitText style={styles.teamName} numberOfLines={2}>
          {name}
        </FitText>
      </View>
    </View>
  );
}

function TeamLogos() {
  const styles = useStyles();
  const { vspt } = useScale();
  const formerTeam = useAppSelector(({ userAccount }) => userAccount.activeTeam);
  const { logo, name } = useAppSelector(({ teamProfile }) => teamProfile.team);
  return (
    <View style={styles.teams}>
      {formerTeam?.logo && <RowLight colour={teamLight(formerTeam.logo)} width="50%" />}
      {logo && <RowLight colour={teamLight(logo)} width="50%" from="right" />}
      <TeamLogoName logo={formerTeam?.logo} name={formerTeam?.name} />
      <RightArrowsIcon propStyles={{ height: vspt(22) }} />
      <TeamLogoName logo={logo} name={name} />
    </View>
  );
}

function Warning(text: ComponentProps<typeof Translation>) {
  const styles = useStyles();
  return (
    <GlowAlert propStyles={styles.alert}>
      <Translation textStyles={styles.warning} numberOfLines={2} adjustsFontSizeToFit {...text} />
    </GlowAlert>
  );
}

function TransferAlerts() {
  const { vspt } = useScale();
  const teamName = useAppSelector(({ userAccount }) => userAccount.activeTeam?.name) ?? '';
  return (
    <>
      <Warning textContainer values={{ teamName }}>
        {"You won't be able to return to <b>#teamName#</b> during this season."}
      </Warning>
      <Warning textContainer icons={[{ type: 'POSSESSION', propStyles: { height: vspt(6) } }]}>
        The #icon#Possession already added in upcoming matches will be removed.
      </Warning>
    </>
  );
}

function RequestAlerts() {
  return (
    <>
      <Warning>If your request is approved in 48 Hours, you will automatically join the new team</Warning>
      <TransferAlerts />
    </>
  );
}

interface ConfirmTransferPageProps {
  /** Translated. */
  title: string;
  /** The captain of the new team has to approve. */
  isRequest?: boolean;
  isLoading: boolean;
  onContinue: () => unknown;
}

/** Asks for confirmation, and shows what the player loses by leaving his team. */
export function ConfirmTransferPage({ title, isRequest = false, isLoading, onContinue }: ConfirmTransferPageProps) {
  const styles = useStyles();
  return (
    <>
      <View style={styles.header}>
        <ModalGround at="top" picture="bg_team_profile_header" />
        <Translation textStyles={styles.title} numberOfLines={2} adjustsFontSizeToFit>
          {title}
        </Translation>
      </View>
      <View style={styles.content}>
        <TeamLogos />
        <View style={styles.alerts}>{isRequest ? <RequestAlerts /> : <TransferAlerts />}</View>
        <Button onPress={onContinue} isLoading={isLoading} propStyles={styles.button}>
          CONTINUE
        </Button>
      </View>
    </>
  );
}

const useStyles = createStyles(({ vspt, hspt, text, MODAL_HEADER_BAR_HEIGHT }) => ({
  header: {
    width: '100%',
    aspectRatio: MODAL_PICTURE_RATIO,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: MODAL_HEADER_BAR_HEIGHT,
    paddingHorizontal: hspt(20),
  },
  title: { ...text.h5small, ...hardTextShadow },
  content: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingHorizontal: hspt(12),
  },
  // The light of both teams reaches to the edges.
  teams: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    marginHorizontal: -hspt(12),
    paddingVertical: vspt(8),
  },
  team: { width: '32%', alignItems: 'center' },
  nameBox: { width: '100%', height: vspt(22), marginTop: vspt(4) },
  teamName: { ...text.h7, textAlign: 'center' },
  alerts: { width: '100%', gap: vspt(4) },
  alert: { height: vspt(19) },
  warning: { ...text.p8, textAlign: 'left' },
  button: { width: hspt(146), height: vspt(22) },
}));
