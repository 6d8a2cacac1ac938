import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { createStyles, MODAL_PICTURE_RATIO, type PictureName, useScale } from '../../core';
import {
  AndroidBackPressEventCatcher,
  hardTextShadow,
  ImageIcon,
  InfoButton,
  ModalGround,
  Picture,
  PictureBackground,
  PressGuard,
  SteelLight,
  thumbSlop,
  Touchable,
  Translation,
  TrophyImage,
} from '../../ui';
import { CloseModalButton } from './CloseModalButton';
import { Crest } from './FrameFittings';
import type { ModalPartProps } from './StandardModal';

/** Tabs and lists, below the header band. */
export function CommonLargeContentContainer({ propStyles, children }: ModalPartProps) {
  const styles = useStyles();
  return <View style={[styles.content, propStyles]}>{children}</View>;
}

interface ModalHeaderBarProps extends Pick<ModalPartProps, 'propStyles'> {
  /** Translated. */
  title?: string;
  hasBackButton?: boolean;
  onBackPress?: () => void;
  /** Without it there is no close button. */
  onClose?: () => void;
}

export function ModalHeaderBar({
  title,
  hasBackButton = false,
  onBackPress,
  onClose,
  propStyles,
}: ModalHeaderBarProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  return (
    <View style={[styles.bar, propStyles]}>
      <ModalGround at="top">
        <SteelLight isLeading />
        <Picture name="modal_header_plate" resizeMode="stretch" style={StyleSheet.absoluteFill} />
      </ModalGround>
      <Crest />
      {hasBackButton && (
        <Touchable
          label="Back"
          onPress={onBackPress}
          hitSlop={thumbSlop({ width: vspt(11), height: vspt(15) })}
          style={styles.back}
        >
          <ImageIcon type="BACK" height={vspt(11)} />
        </Touchable>
      )}
      {!!title && (
        <View accessibilityRole="header">
          <Translation textStyles={styles.barTitle}>{title}</Translation>
        </View>
      )}
      {onClose && <CloseModalButton onPress={onClose} />}
      {/* The back button leads from page to page: each new title counts as a new page. */}
      <PressGuard key={title} isKnown />
    </View>
  );
}

export interface CompetitionHeaderContainerProps {
  bgUri: PictureName;
  /** The `ModalHeaderBar` that lies over the picture's upper edge. */
  bar?: ReactNode;
  /** Replaces closing the modal as the back button's action. */
  onAndroidBackPress?: () => void;
  children?: ReactNode;
}

/** The picture band on top of a large modal. */
export function CompetitionHeaderContainer({
  bgUri,
  bar,
  onAndroidBackPress,
  children,
}: CompetitionHeaderContainerProps) {
  const styles = useStyles();
  return (
    <View style={styles.header}>
      {onAndroidBackPress && <AndroidBackPressEventCatcher onAndroidBackPress={onAndroidBackPress} />}
      <View style={styles.barPlace}>{bar}</View>
      <PictureBackground name={bgUri} style={styles.band}>
        {children}
      </PictureBackground>
    </View>
  );
}

interface CompetitionInfoProps {
  competitionType: number;
  /** Translated. */
  competitionName: string;
  children?: ReactNode;
}

export function CompetitionInfo({ competitionType, competitionName, children }: CompetitionInfoProps) {
  const styles = useStyles();
  return (
    <View style={styles.competition}>
      <TrophyImage competitionType={competitionType} propStyles={styles.trophy} />
      <Translation textStyles={styles.competitionName} adjustsFontSizeToFit>
        {competitionName}
      </Translation>
      {children}
    </View>
  );
}

export function CompetitionInfoButton({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  return <InfoButton onPress={onPress} propStyles={styles.info} />;
}

const useStyles = createStyles(
  ({ vspt, hspt, text, MODAL_HEADER_BAR_HEIGHT, MODAL_LARGE_CONTENT_CONTAINER_HEIGHT }) => ({
    content: {
      width: '100%',
      height: MODAL_LARGE_CONTENT_CONTAINER_HEIGHT,
      flexShrink: 1,
      paddingHorizontal: hspt(2),
      paddingBottom: hspt(2),
      overflow: 'hidden',
    },
    bar: {
      zIndex: 2,
      width: '100%',
      height: MODAL_HEADER_BAR_HEIGHT,
      alignItems: 'center',
      justifyContent: 'center',
      borderTopLeftRadius: vspt(3),
      borderTopRightRadius: vspt(3),
      backgroundColor: 'rgba(21, 22, 28, 0.6)',
    },
    back: { position: 'absolute', left: hspt(6), height: '100%', justifyContent: 'center' },
    barTitle: text.p7,
    header: { width: '100%', aspectRatio: MODAL_PICTURE_RATIO },
    band: {
      flex: 1,
      paddingTop: MODAL_HEADER_BAR_HEIGHT,
      borderTopLeftRadius: vspt(3),
      borderTopRightRadius: vspt(3),
      overflow: 'hidden',
    },
    barPlace: { position: 'absolute', top: 0, right: 0, left: 0, zIndex: 2 },
    competition: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: hspt(70) },
    trophy: { height: vspt(42) },
    competitionName: {
      ...text.h6small,
      ...hardTextShadow,
      maxWidth: hspt(150),
      marginLeft: hspt(7),
      textAlign: 'left',
    },
    info: { position: 'absolute', right: hspt(16), bottom: vspt(6) },
  }),
);
