import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { type Competition, competitionOf, useAppSelector } from '../../core';
import {
  CompetitionHeaderContainer,
  CompetitionInfo,
  CompetitionInfoButton,
  CompetitionRule,
  ContentWithRules,
} from '../../frame';
import {
  type CompetitionEntry,
  CUP_TYPE,
  LEAGUE_TYPE,
  PLAYOFFS_TYPE,
  SUPERCUP_TYPE,
  WORLD_NATIONS_CUP_TYPE,
} from '../../protocol';
import { LinearGradient } from '../../ui';
import { rulesOf } from './rules';

export interface PanelProps {
  competition: CompetitionEntry;
  showsRules: boolean;
  onShowRules: () => void;
}

const TITLES: Partial<Record<number, string>> = {
  [LEAGUE_TYPE]: 'LEAGUE',
  [CUP_TYPE]: 'CUP',
  [PLAYOFFS_TYPE]: 'PLAYOFFS',
  [SUPERCUP_TYPE]: 'SUPERCUP',
  [WORLD_NATIONS_CUP_TYPE]: 'World Nations Cup',
};

/** What is left of the header's light below it; deep, since pale texts stand on it. */
const lightOf = ({ colour }: Competition) => {
  const deep = colour.map((part) => Math.round(part * 0.45)).join();
  return [`rgba(${deep}, 0.66)`, `rgba(${deep}, 0.3)`, `rgba(${deep}, 0)`] as const;
};

/** A competition's header and content; its rules can cover the content. */
export function CompetitionPanel({
  competition: { type, name },
  showsRules,
  onShowRules,
  children,
}: PanelProps & { children: ReactNode }) {
  const server = useAppSelector(({ userProfile }) => userProfile.server);
  const shown = competitionOf(type);
  return (
    <>
      <CompetitionHeaderContainer bgUri={shown?.header ?? 'bg_league_header'}>
        <CompetitionInfo competitionType={type} competitionName={TITLES[type] ?? name}>
          {!showsRules && <CompetitionInfoButton onPress={onShowRules} />}
        </CompetitionInfo>
      </CompetitionHeaderContainer>
      <ContentWithRules
        showsRules={showsRules}
        rules={rulesOf(type, server).map((rule) => (
          <CompetitionRule key={rule} isBullet>
            {rule}
          </CompetitionRule>
        ))}
      >
        {shown && <LinearGradient colors={lightOf(shown)} style={styles.light} />}
        {children}
      </ContentWithRules>
    </>
  );
}

const styles = StyleSheet.create({
  light: { position: 'absolute', top: 0, right: 0, left: 0, height: '70%' },
});
