/*
 * Shows how translated texts are filled, wrapped and fitted. A text carries markers such as #team#
 * and tags such as <b>; values fill the named markers, while icons, countryFlags and links hold
 * one entry for each marker of their kind, in the order of the text. The lower shelves leave
 * markers aside and put one style into several widths, or several scripts into one width.
 */
import { View } from 'react-native';
import { COLORS, createStyles, useScale } from '../../core';
import { BoldedText, FitText, flagUri, GreatTitle, Translation } from '../../ui';
import { Shelf } from '../Shelf';

export function Texts() {
  const { vspt, hspt } = useScale();
  const styles = useStyles();
  const gold = { color: 'rgb(225, 166, 5)' };
  // Shared by the inline icons, so they have the same height and side margins in the paragraph and
  // in the wrapping row.
  const small = { height: vspt(8), marginHorizontal: hspt(2) };
  // The first team name is a hard case for filling in. As a replacement string in String.replace,
  // its $$ would shrink to $ and its $& would turn into the matched #team#. It also brings a tag
  // and an #icon# of its own, though no icons are given. Texts with tags are written as string
  // expressions, because JSX would take a bare <b> for an element.
  return (
    <>
      <Shelf name="Filled">
        <Translation textStyles={styles.text} values={{ team: 'Ca$$h $& Co <b>#icon#</b>' }}>
          WELCOME TO #team#!
        </Translation>
      </Shelf>
      <Shelf name="One paragraph">
        <Translation
          textContainer
          textStyles={styles.text}
          containerStyles={{ textAlign: 'center' }}
          tagStyles={gold}
          values={{ season: 12 }}
        >
          {
            'GET THE SEASON #season# <b>MVP PASS</b> NOW! It lasts until the end of the season, and <i>every</i> reward is <s> doubled</s>.'
          }
        </Translation>
        <Translation
          textContainer
          textStyles={styles.text}
          icons={[
            { type: 'SKILL', propStyles: small },
            { type: 'LEVEL', propStyles: small },
          ]}
        >
          {'#icon#<b>SKILL</b> helps you grow your #icon#<b>LEVEL</b>.'}
        </Translation>
      </Shelf>
      <Shelf name="Wrapping row">
        <Translation
          textStyles={styles.text}
          values={{ team: 'Pine Ridge' }}
          countryFlags={[{ type: flagUri('ro'), propStyles: { height: vspt(7), aspectRatio: 1, margin: hspt(4) } }]}
        >
          {'Our team is now based in #flag# <b>#team#</b>'}
        </Translation>
        <Translation
          textStyles={styles.text}
          links={[
            { text: 'Terms of service', propStyles: styles.link },
            { text: 'Privacy Policy', propStyles: styles.link },
          ]}
        >
          By proceeding, you agree to our #link# and #link#
        </Translation>
        <Translation
          textStyles={styles.text}
          icons={[
            { type: 'SKILL', propStyles: small },
            { type: 'POSSESSION', propStyles: small },
          ]}
        >
          {'#icon#<b>SKILL</b> #newLine# A higher level helps you add more #icon#Possession.'}
        </Translation>
      </Shelf>
      <Shelf name="Shrinks to fit">
        {[60, 100, 160, 260].map((width) => (
          <View key={width} style={{ width: hspt(width), backgroundColor: 'rgb(50, 51, 61)' }}>
            <FitText style={styles.heading}>Northern Lights</FitText>
          </View>
        ))}
      </Shelf>
      <Shelf name="Great moments">
        <GreatTitle fontSize={styles.great.fontSize}>VICTORY</GreatTitle>
        <GreatTitle fontSize={styles.great.fontSize} metal="steel">
          BLOCKED!
        </GreatTitle>
        {['ELECCIÓN DE LA SUERTE', 'ΑΝΕΒΗΚΕΣ ΕΠΙΠΕΔΟ!', 'ПОБЕДА Ђ', 'ÎNFRÂNGERE ŞŢ', '幸運選擇'].map((text) => (
          <View key={text} style={styles.narrow}>
            <GreatTitle fontSize={styles.great.fontSize}>{text}</GreatTitle>
          </View>
        ))}
      </Shelf>
      <Shelf name="Chat">
        <BoldedText message="<b>Nova</b> has joined the team" />
      </Shelf>
    </>
  );
}

/**
 * The heading has one font size for all four widths, so what differs between them is the work of
 * FitText. Of great only the fontSize is used, as GreatTitle takes a number and not a style. The
 * narrow frame gives the titles in other scripts a set width, which VICTORY and BLOCKED! do
 * without. A link starts from the style of the text around it, so it keeps the same size within
 * the sentence.
 */
const useStyles = createStyles(({ hspt, text }) => ({
  text: text.p7small,
  great: text.h4,
  narrow: { width: hspt(160), alignItems: 'center' },
  heading: { ...text.h6, textAlign: 'center' },
  link: { ...text.p7small, color: COLORS.LIGHT_BLUE, textDecorationLine: 'underline' },
}));
