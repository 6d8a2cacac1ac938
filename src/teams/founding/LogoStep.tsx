import { View } from 'react-native';
import { createStyles, dispatch, useAppSelector, useScale, useTranslation } from '../../core';
import { LogoEditor } from '../../emblems';
import { Checkbox, Touchable, Translation } from '../../ui';
import { toggleTakeOverTeamIsMergeConfirmed } from '../takeOverTeam.slice';
import { FormActions } from './FormActions';
import { TAKE_OVER_TEAM_PRICE } from './foundTeam';

const MERGE_RULE = 'I am aware that teams with less than 12 players will be merged at the end of the season';

function TeamMergeConfirm({ isChecked }: { isChecked: boolean }) {
  const styles = useStyles();
  const toggle = () => dispatch(toggleTakeOverTeamIsMergeConfirmed(!isChecked));
  return (
    <View style={styles.agreement}>
      <Checkbox isChecked={isChecked} label={MERGE_RULE} onPress={toggle} />
      <Touchable accessible={false} tabIndex={-1} aria-hidden onPress={toggle} style={styles.rule}>
        <Translation textStyles={styles.ruleText} numberOfLines={2} adjustsFontSizeToFit>
          {MERGE_RULE}
        </Translation>
      </Touchable>
    </View>
  );
}

interface LogoStepProps {
  onCancel?: () => void;
  onPay: () => unknown;
  isPaying: boolean;
}

/** The new team's logo and the price of the team. */
export function LogoStep({ onCancel, onPay, isPaying }: LogoStepProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const gold = useTranslation('Gold');
  const isConfirmed = useAppSelector(({ takeOverTeam }) => takeOverTeam.isMergeConfirmed);
  return (
    <View style={styles.page}>
      <LogoEditor />
      <View style={styles.footer}>
        <TeamMergeConfirm isChecked={isConfirmed} />
        <FormActions
          onCancel={onCancel}
          onPress={onPay}
          isBusy={isPaying}
          isDisabled={!isConfirmed}
          label={`${TAKE_OVER_TEAM_PRICE} ${gold}`}
        >
          <Translation
            textStyles={styles.price}
            icons={[{ type: 'HARD_CURRENCY', propStyles: { height: vspt(12) } }]}
          >{`${TAKE_OVER_TEAM_PRICE} #icon#`}</Translation>
        </FormActions>
      </View>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text, MODAL_HEADER_BAR_HEIGHT }) => ({
  page: { flex: 1, width: '100%', paddingTop: MODAL_HEADER_BAR_HEIGHT },
  footer: { paddingTop: vspt(4), paddingBottom: vspt(8), paddingHorizontal: hspt(12) },
  agreement: { flexDirection: 'row', alignItems: 'center', gap: hspt(10) },
  rule: { flex: 1 },
  ruleText: { ...text.p8, textAlign: 'left' },
  price: text.h6small,
}));
