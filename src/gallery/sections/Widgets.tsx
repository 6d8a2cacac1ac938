/*
 * Shows the small pieces that lists and headers are made of: flags, badges, trophies, tags, live
 * dots and backgrounds. Most samples are fixed values, but the trophies follow the list of active
 * competition types, so that shelf grows with it.
 */
import { Text, View } from 'react-native';
import { ACTIVE_COMPETITION_TYPES, createStyles, useScale } from '../../core';
import { MVP_COMPETITION_TYPE } from '../../protocol';
import {
  AcademyIcon,
  EmojiIcon,
  Flag,
  InputBackground,
  ListHeaderBackground,
  LiveBullet,
  OfferTag,
  RowHighlight,
  TrophyImage,
} from '../../ui';
import { Shelf } from '../Shelf';

/**
 * The codes are also the React keys, so each may stand here only once. The flag for 'ch' is drawn
 * apart from them, with a height of its own.
 */
const countries = ['ro', 'rs', 'de', 'es', 'mx', 'fr', 'hr', 'it', 'nl', 'pl', 'br', 'tr', 'us', 'gb-eng', 'jp'];

export function Widgets() {
  const { vspt, hspt } = useScale();
  const styles = useStyles();
  // Each competition type gets three trophies, for places 1 to 3, under a key such as type/place.
  // The MVP type is added to the active ones by hand; if it were also in that list, its keys would
  // repeat. Emojis are numbered from 0 to 8, academy levels from 1.
  return (
    <>
      <Shelf name="Flags">
        {countries.map((code) => (
          <Flag key={code} type={code} />
        ))}
        <Flag type="ch" propStyles={{ height: vspt(20) }} />
      </Shelf>
      <Shelf name="Academies and emojis">
        {[1, 2, 3].map((level) => (
          <AcademyIcon key={level} academyLevel={level} height={vspt(14)} />
        ))}
        {Array.from({ length: 9 }, (_, emoji) => (
          <EmojiIcon key={emoji} emoji={emoji} />
        ))}
      </Shelf>
      <Shelf name="Trophies">
        {[...ACTIVE_COMPETITION_TYPES, MVP_COMPETITION_TYPE].flatMap((type) =>
          [1, 2, 3].map((place) => <TrophyImage key={`${type}/${place}`} competitionType={type} place={place} />),
        )}
      </Shelf>
      <Shelf name="Offer tag and live dots" style={{ gap: hspt(20) }}>
        <OfferTag value={50} />
        <OfferTag value={1200} propStyles={{ height: vspt(20) }} />
        <LiveBullet />
        <LiveBullet hasShadow />
        <LiveBullet size={8} hasShadow />
        <LiveBullet size={8} isAnimated />
      </Shelf>
      <Shelf name="Grounds">
        <ListHeaderBackground hasTopRadius propStyles={styles.header}>
          <Text style={styles.text}>Player</Text>
          <Text style={styles.text}>Points</Text>
        </ListHeaderBackground>
        <View style={styles.row}>
          <RowHighlight />
          <Text style={styles.text}>The player&apos;s own row</Text>
        </View>
        <InputBackground>
          <Text style={[styles.text, { marginLeft: hspt(8) }]}>Pine Ridge</Text>
        </InputBackground>
      </Shelf>
    </>
  );
}

/**
 * In the header, space-between sends the two titles to opposite ends. In the row, justifyContent
 * centres the text from top to bottom, as a View lays out its children in a column unless told
 * otherwise; the fixed height gives it the room for that.
 */
const useStyles = createStyles(({ vspt, hspt, text }) => ({
  header: { alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: hspt(8) },
  row: { width: '100%', height: vspt(15), justifyContent: 'center', paddingHorizontal: hspt(8) },
  text: text.p7small,
}));
