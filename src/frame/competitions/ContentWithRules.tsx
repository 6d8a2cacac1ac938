import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Coverable } from '../../ui';
import { CommonLargeContentContainer } from '../modal/LargeModal';
import { CompetitionRules } from './CompetitionRules';

interface ContentWithRulesProps {
  showsRules: boolean;
  /** Each a `CompetitionRule`. */
  rules: ReactNode;
  children: ReactNode;
}

/** What there is to see of a competition below its header; while they are asked for, its rules lie over it. */
export function ContentWithRules({ showsRules, rules, children }: ContentWithRulesProps) {
  return (
    <>
      <Coverable isCovered={showsRules} style={fixed.content}>
        <CommonLargeContentContainer>{children}</CommonLargeContentContainer>
      </Coverable>
      {showsRules && <CompetitionRules>{rules}</CompetitionRules>}
    </>
  );
}

const fixed = StyleSheet.create({ content: { width: '100%' } });
