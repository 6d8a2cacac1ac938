import { createStyles } from '../../core';
import { Button, type ButtonProps } from '../../ui';

/** The common button of dialogs. */
export function DialogButton({ propStyles, captionStyles, ...button }: ButtonProps) {
  const styles = useStyles();
  return (
    <Button {...button} propStyles={[styles.button, propStyles]} captionStyles={[styles.caption, captionStyles]} />
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  button: { width: hspt(146), height: vspt(23) },
  caption: text.h6small,
}));
