import { View } from 'react-native';
import { createStyles, useBusy, useScale } from '../../core';
import { Button, FacebookFilledIcon, hardTextShadow, ModalGround, Translation } from '../../ui';
import { InviteText, ProgressBar } from '../invite/inviteProgress';

interface FacebookStepProps {
  text?: string;
  label: string;
  onPress: () => Promise<void>;
}

/** A step that the player has to take on Facebook, and what it is good for. */
export function FacebookStep({ text, label, onPress }: FacebookStepProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const { isBusy, run } = useBusy(onPress);
  return (
    <>
      <ModalGround at="foot" picture="bg_no_friends" />
      <View style={styles.step}>
        <InviteText />
        <ProgressBar />
        {text && (
          <Translation textStyles={styles.text} numberOfLines={1} adjustsFontSizeToFit>
            {text}
          </Translation>
        )}
        <Button color="fb" label={label} isLoading={isBusy} onPress={run} propStyles={styles.button}>
          <FacebookFilledIcon propStyles={{ height: vspt(11) }} />
          <Translation textStyles={styles.label} numberOfLines={1} adjustsFontSizeToFit>
            {label}
          </Translation>
        </Button>
      </View>
    </>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  step: { width: '100%', alignItems: 'center', gap: vspt(6), paddingHorizontal: hspt(10) },
  text: { ...text.p7, ...hardTextShadow, textAlign: 'center' },
  button: { width: hspt(226), height: vspt(26), marginTop: vspt(6) },
  label: { ...text.h6small, flexShrink: 1, marginLeft: hspt(8) },
}));
