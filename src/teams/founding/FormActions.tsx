import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles } from '../../core';
import { Button } from '../../ui';

interface FormActionsProps {
  /** Without it nothing can be cancelled now. */
  onCancel?: () => void;
  onPress: () => unknown;
  isBusy: boolean;
  isDisabled: boolean;
  /** The content of the button that continues. */
  children: ReactNode;
  /** The button's label for screen readers if it shows more than a text; translated. */
  label?: string;
}

export function FormActions({ onCancel, onPress, isBusy, isDisabled, children, label }: FormActionsProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Button
        color={onCancel ? 'grey' : 'disabled'}
        isDisabled={!onCancel}
        onPress={onCancel}
        propStyles={styles.button}
      >
        CANCEL
      </Button>
      <Button
        color={isDisabled ? 'disabled' : 'orange'}
        isDisabled={isDisabled}
        isLoading={isBusy}
        onPress={onPress}
        label={label}
        propStyles={styles.button}
      >
        {children}
      </Button>
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  row: { flexDirection: 'row', justifyContent: 'center', gap: hspt(16), marginTop: vspt(8) },
  button: { width: hspt(146), height: vspt(22) },
}));
