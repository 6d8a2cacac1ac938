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

/** A competition's content below its header; the rules lie over it while they are open. */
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
