import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { createStyles, usePlayerUsername, useAppSelector, useScale } from '../../core';
import { UserAvatar } from '../../emblems';
import { Button, type ButtonProps, FitText, hairline, isWord, Picture, Touchable } from '../../ui';

interface CardBodyProps {
  /** What a screen reader calls the card. */
  label: string;
  onPress: () => void;
  isDisabled?: boolean;
  children?: ReactNode;
}

/** The card's picture, which can be pressed like the button. */
export function CardBody({ label, onPress, isDisabled = false, children }: CardBodyProps) {
  return (
    <Touchable label={label} disabled={isDisabled} onPress={onPress} style={StyleSheet.absoluteFill}>
      {children}
    </Touchable>
  );
}

export function CardHeaderContainer({ children }: { children: ReactNode }) {
  return <View style={useStyles().header}>{children}</View>;
}

interface CardColumnsProps {
  left: ReactNode;
  right?: ReactNode;
  /** At the bottom centre of the card. */
  children: ReactNode;
}

export function CardColumns({ left, right, children }: CardColumnsProps) {
  const styles = useStyles();
  return (
    <View style={styles.columns}>
      <View style={styles.side}>{left}</View>
      <View style={styles.middle}>{children}</View>
      <View style={styles.side}>{right}</View>
    </View>
  );
}

export function CardButton({ children, ...props }: ButtonProps) {
  const styles = useStyles();
  return (
    <Button borderBottomWidth={4 * hairline} {...props} propStyles={styles.button} captionStyles={styles.caption}>
      {children}
    </Button>
  );
}

const RATIO = 118 / 119;

/** Replaces the button of an event that is locked or finished. */
export function CardMark({ name }: { name: 'btn_locked' | 'btn_checked' }) {
  return <Picture name={name} style={useStyles().mark} />;
}

interface CardFigureProps {
  /** Not translated. */
  name: string;
  nameStyle?: StyleProp<TextStyle>;
  children: ReactNode;
}

/** A picture above its name, aligned with the one on the other side of the card. */
export function CardFigure({ name, nameStyle, children }: CardFigureProps) {
  const styles = useStyles();
  return (
    <View style={styles.figure}>
      <View style={styles.figurePicture}>{children}</View>
      <FitText numberOfLines={isWord(name) ? 1 : 2} style={[styles.figureName, nameStyle]}>
        {name}
      </FitText>
    </View>
  );
}

export function CardPlayerAvatar() {
  const { vspt } = useScale();
  const avatar = useAppSelector(({ userProfile }) => userProfile.userAvatar);
  return (
    <CardFigure name={usePlayerUsername()}>
      <UserAvatar avatar={avatar} height={vspt(26)} />
    </CardFigure>
  );
}

const useStyles = createStyles(({ vspt, hspt, text, aspectRatioScale }) => ({
  header: {
    alignSelf: 'center',
    minWidth: '39%',
    maxWidth: '96%',
    height: vspt(10),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: hspt(4),
    paddingHorizontal: hspt(8),
    borderBottomLeftRadius: vspt(2),
    borderBottomRightRadius: vspt(2),
    backgroundColor: 'rgba(18, 19, 25, 0.75)',
    pointerEvents: 'none',
  },
  columns: { flex: 1, flexDirection: 'row', pointerEvents: 'box-none' },
  side: { flex: 1, pointerEvents: 'none' },
  middle: {
    width: hspt(130),
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: vspt(3),
    pointerEvents: 'box-none',
  },
  button: { width: '100%', height: vspt(23) },
  caption: text.h6small,
  mark: { height: vspt(22), aspectRatio: RATIO },
  figure: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: hspt(4),
    paddingVertical: vspt(2),
  },
  // On tablets it has room to spare, which a name of two lines needs.
  figurePicture: {
    flexShrink: 1,
    height: vspt(28) * aspectRatioScale,
    alignItems: 'center',
    justifyContent: 'center',
  },
  figureName: { ...text.p7small, flexShrink: 1, maxWidth: '100%', marginTop: vspt(1), textAlign: 'center' },
}));
