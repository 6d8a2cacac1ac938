import type { ReactNode } from 'react';
import { competitionOf, useAppSelector } from '../../core';
import {
  CompetitionHeaderContainer,
  CompetitionInfo,
  CompetitionInfoButton,
  CompetitionRule,
  ContentWithRules,
} from '../../frame';
import type { CompetitionEntry } from '../../protocol';
import { rulesOf } from './rules';

export interface PanelProps {
  competition: CompetitionEntry;
  showsRules: boolean;
  onShowRules: () => void;
}

const TITLES: Partial<Record<number, string>> = {
  1: 'LEAGUE',
  2: 'CUP',
  3: 'PLAYOFFS',
  4: 'SUPERCUP',
  5: 'World Nations Cup',
};

/** A competition's header and content; its rules can cover the content. */
export function CompetitionPanel({
  competition: { type, name },
  showsRules,
  onShowRules,
  children,
}: PanelProps & { children: ReactNode }) {
  const server = useAppSelector(({ userProfile }) => userProfile.server);
  return (
    <>
      <CompetitionHeaderContainer bgUri={competitionOf(type)?.header ?? 'bg_league_header'}>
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
        {children}
      </ContentWithRules>
    </>
  );
}
