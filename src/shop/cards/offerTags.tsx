import { createStyles } from '../../core';
import { OfferType } from '../../protocol';
import { FitText, hairline, LinearGradient, Picture, PictureBackground, Translation } from '../../ui';

export const offerTitle = (offerType: number) => (offerType === OfferType.EXTRA_GOLD ? 'SPECIAL OFFER' : 'HUGE OFFER');

/** A ribbon at the bottom of a pack's picture. */
export function BetterPackOfferTag({ offerType }: { offerType: number }) {
  const styles = useStyles();
  return (
    <LinearGradient colors={['rgb(232, 24, 20)', 'rgb(168, 4, 4)']} style={styles.ribbon}>
      <Translation textStyles={styles.ribbonText} numberOfLines={1} adjustsFontSizeToFit>
        {offerTitle(offerType)}
      </Translation>
    </LinearGradient>
  );
}

export function OfferTagSpecialOffer() {
  const styles = useStyles();
  return <Picture name="icon_offer_tag_special_offer" style={styles.special} />;
}

/** The label on the picture of an improved pack. */
export function OfferTag({ title }: { title: string }) {
  const styles = useStyles();
  return (
    <PictureBackground name="icon_offer_tag_better_pack" style={styles.titled}>
      <Translation textStyles={styles.ribbonText} numberOfLines={1} adjustsFontSizeToFit>
        {title}
      </Translation>
    </PictureBackground>
  );
}

export function AnniversarySeasonOfferTag() {
  const styles = useStyles();
  return (
    <PictureBackground name="anniversary_season_icon_offer_tag" style={styles.anniversary}>
      <FitText style={styles.anniversaryText}>+20%</FitText>
    </PictureBackground>
  );
}

const useStyles = createStyles(({ vspt, hspt, text, aspectRatioScale }) => ({
  ribbon: {
    width: '83%',
    height: vspt(9),
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: -vspt(4),
    marginBottom: vspt(1.5),
    paddingHorizontal: hspt(4),
    borderTopWidth: 2 * hairline,
    borderTopColor: 'rgb(255, 128, 118)',
    borderBottomWidth: 2 * hairline,
    borderBottomColor: 'rgb(104, 0, 0)',
  },
  ribbonText: {
    ...text.h8,
    textAlign: 'center',
    textShadowColor: 'rgba(0, 0, 0, 0.6)',
    textShadowOffset: { width: 0, height: 2 * hairline },
    textShadowRadius: hairline,
  },
  special: { position: 'absolute', top: vspt(24), right: hspt(20), height: vspt(13), aspectRatio: 1.5135 },
  titled: {
    position: 'absolute',
    bottom: vspt(5) * aspectRatioScale,
    height: vspt(10),
    aspectRatio: 6,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: hspt(10),
  },
  anniversary: {
    position: 'absolute',
    top: vspt(13),
    right: hspt(6),
    height: vspt(9),
    aspectRatio: 157 / 68,
    justifyContent: 'center',
    paddingLeft: '18%',
    transform: [{ rotate: '-20deg' }],
  },
  anniversaryText: { ...text.h7, textAlign: 'center' },
}));
