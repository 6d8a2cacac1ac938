import { PixelRatio, type StyleProp, type TextStyle, View } from 'react-native';
import { createStyles, useScale, useSpecialSeasonImage, useTranslation } from '../../core';
import {
  Button,
  CountdownTimer,
  hairline,
  hardTextShadow,
  HourglassIcon,
  LinearGradient,
  PictureBackground,
  Touchable,
  Translation,
} from '../../ui';
import { wordsOf } from '../shortcuts/EvenNames';
import type { BannerPage } from './bannerPages';

/** The average width of a capital, as a share of its height. */
const LETTER_WIDTH = 0.75;

/** Horizontal units up to what the picture shows. */
const TITLE_ROOM = 152;
const NEWS_ROOM = 136;

interface FittedTitleProps {
  children: string;
  /** What is no offer is told in smaller letters, on up to three lines. */
  newsSize?: 'h7' | 'h7small';
  textStyle?: StyleProp<TextStyle>;
}

function FittedTitle({ children, newsSize, textStyle }: FittedTitleProps) {
  const styles = useStyles();
  const { hspt, text } = useScale();
  const width = hspt(newsSize ? NEWS_ROOM : TITLE_ROOM);
  // Words are never broken, so the longest one limits the font size.
  const longest = Math.max(...wordsOf(useTranslation(children)).map((word) => word.trim().length));
  const fitting = width / (longest * LETTER_WIDTH * PixelRatio.getFontScale());
  const fontSize = Math.min(text[newsSize ?? 'h5small'].fontSize, fitting);
  return (
    <Translation
      textStyles={[styles.title, textStyle, { width, fontSize }]}
      numberOfLines={newsSize ? 3 : 2}
      adjustsFontSizeToFit
    >
      {children}
    </Translation>
  );
}

function SessionsTitle() {
  const styles = useStyles();
  return (
    <View style={styles.sessions}>
      <LinearGradient colors={['rgb(230, 40, 30)', 'rgb(150, 12, 8)']} style={styles.ribbon}>
        <Translation textStyles={styles.ribbonText} numberOfLines={1} adjustsFontSizeToFit>
          SPECIAL EVENT
        </Translation>
      </LinearGradient>
      <FittedTitle textStyle={styles.centred}>MULTIPLE SESSIONS</FittedTitle>
    </View>
  );
}

const NEWS_SIZES: Partial<Record<string, 'h7' | 'h7small'>> = { luckySeason: 'h7', transfers: 'h7small' };

function Title({ name, title }: Pick<BannerPage, 'name' | 'title'>) {
  const styles = useStyles();
  if (name === 'trainingsEvent') return <SessionsTitle />;
  return (
    <View style={styles.titleBlock}>{!!title && <FittedTitle newsSize={NEWS_SIZES[name]}>{title}</FittedTitle>}</View>
  );
}

function BannerContent({ page }: { page: BannerPage }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const { name, picture, isSeasonal, title, countdown, button, open } = page;
  const seasonal = useSpecialSeasonImage(picture);
  const isCollect = button === 'COLLECT';
  return (
    <PictureBackground name={isSeasonal ? seasonal : picture} style={styles.picture}>
      <Title name={name} title={title} />
      <View style={styles.action}>
        {countdown && !isCollect && (
          <View style={styles.countdown}>
            <HourglassIcon propStyles={{ height: vspt(6.5) }} />
            <CountdownTimer endsIn={countdown.expiresIn} updatedAt={countdown.updatedAt} textStyle={styles.time} />
          </View>
        )}
        <Button
          onPress={open}
          color={isCollect ? 'green' : 'orange'}
          borderBottomWidth={3 * hairline}
          propStyles={styles.button}
          captionStyles={styles.caption}
        >
          {button}
        </Button>
      </View>
    </PictureBackground>
  );
}

interface BannerViewProps {
  page: BannerPage;
  /** Renders only the frame, which keeps the place. */
  isEmpty: boolean;
}

/** One offer or event; a press anywhere opens it. */
export function BannerView({ page, isEmpty }: BannerViewProps) {
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <Touchable isGround activeOpacity={0.9} onPress={page.open} style={styles.frame}>
        {!isEmpty && <BannerContent page={page} />}
      </Touchable>
    </View>
  );
}

const BANNER_RATIO = 988 / 213;
const BANNER_WIDTH = 0.915;

const useStyles = createStyles(({ vspt, hspt, text, viewportWidth, aspectRatioScale }) => ({
  page: { width: viewportWidth, alignItems: 'center', paddingTop: vspt(7) },
  frame: {
    width: BANNER_WIDTH * viewportWidth,
    aspectRatio: BANNER_RATIO,
    overflow: 'hidden',
    borderWidth: hairline,
    borderColor: 'black',
    borderRadius: vspt(2),
  },
  picture: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  titleBlock: { paddingLeft: hspt(18) },
  title: { ...text.h5small, ...hardTextShadow, textAlign: 'left' },
  centred: { textAlign: 'center', lineHeight: 1.06 * text.h5small.fontSize },
  // Like the letters, the ribbon and its distance follow the banner, which is flatter on longer screens.
  sessions: { alignItems: 'center', gap: vspt(2) * aspectRatioScale, paddingHorizontal: hspt(8) },
  ribbon: {
    height: vspt(9) * aspectRatioScale,
    justifyContent: 'center',
    paddingHorizontal: hspt(10),
    borderRadius: vspt(2),
  },
  ribbonText: text.h8,
  action: { width: hspt(136), alignItems: 'center', gap: vspt(2) },
  countdown: { flexDirection: 'row', alignItems: 'center', gap: hspt(4) },
  time: text.p6small,
  button: { width: hspt(100), height: vspt(18) * aspectRatioScale },
  caption: text.h6small,
}));
