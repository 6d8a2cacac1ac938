/*
 * Draws heads seen from the front, giving each as a body and the ink on it. Nearly everything is
 * written for the left side: `symmetric` closes a half that begins and ends at x = 150, while
 * `both` repeats forms that stand clear of the middle or reach over it. `drawing` runs the steps
 * from first to last, so ink has to come before what is cleared from it, and a `front` part before
 * the features on it.
 */
import { symmetric, union } from '../outline';
import { both, clear, disc, drawing, front, ink, line, oval, taper } from './drawing';

/**
 * The eyes depend on the order. A disc of 36 less one of 26 leaves a ring, the pupil of 15 goes
 * into the cleared middle, and the light of 5 is cut from the pupil. Clearing the 26 later would
 * wipe the pupil out.
 */
export const owl = () =>
  drawing(
    symmetric('M150 92C134 86 120 84 106 76L50 47C58 70 56 90 50 112C42 152 54 190 84 216C104 233 128 242 150 243'),
    [
      ink(both(disc(105, 140, 36))),
      clear(both(disc(107, 142, 26))),
      ink(both(disc(111, 143, 15)), symmetric('M150 124L62 74L84 114L150 152')),
      clear(both(disc(106, 138, 5))),
      ink(symmetric('M150 148L130 168L150 210')),
      ink(both(line('M72 184Q82 198 98 202', 7), line('M92 208Q104 220 120 222', 7))),
    ],
  );

/**
 * The strands of the mane run up to the face or slightly into it. `front` cuts off what lies
 * inside and its edge of 5 joins their ends, so the strands come before it and eyes, nose and
 * mouth after it.
 */
export const lion = () =>
  drawing(
    symmetric(
      'M150 47L136 62L116 47L110 70L82 58L84 84L54 84L66 108L40 120L60 138L42 164L66 170L58 196L84 196L88 220L110 214L126 238L138 228L150 244',
    ),
    [
      ink(both(taper(136, 60, 138, 96), taper(108, 68, 122, 92), taper(82, 82, 106, 104), taper(64, 108, 104, 122))),
      ink(
        both(taper(58, 138, 106, 146), taper(64, 170, 112, 164), taper(84, 196, 116, 178), taper(110, 216, 126, 196)),
      ),
      front(symmetric('M150 94L130 96L112 84L98 98L110 114L104 144L114 174L118 196L134 212L150 214'), 5),
      ink(both('M106 126L142 140L138 156L116 150Z')),
      clear(both('M118 140L132 145L130 149L121 147Z')),
      ink(symmetric('M150 166H128L136 182L150 190'), both(line('M150 188V198Q140 208 126 199', 6))),
      ink(both(line('M140 152L134 168', 6)), symmetric('M150 104L142 108L150 130')),
    ],
  );

/**
 * No part lies in front here, so the features go straight onto the body. The small form cleared
 * after the eyes lies wholly within them and leaves a dark rim all round.
 */
export const wolf = () =>
  drawing(symmetric('M150 94L124 83L92 47L68 104L58 128L43 158L63 156L53 185L77 181L80 207L102 202L122 230L150 243'), [
    ink(both('M93 70L82 110L110 94Z')),
    ink(both('M82 134L130 156L126 172L98 163Z')),
    clear(both('M101 151L116 158L113 162L104 159Z')),
    ink(symmetric('M150 196H130L138 214L150 224'), both(line('M131 162L127 190', 7))),
    ink(symmetric('M150 106L142 132L150 152')),
  ]);

/**
 * The eyes reach a little into the muzzle, which is drawn later and cuts their inner corners off.
 * The teeth are cleared last but one, once the dark mouth is there.
 */
export const bear = () =>
  drawing(
    symmetric(
      'M150 68C134 64 118 66 107 72C98 47 60 48 55 78C52 94 58 106 68 114C56 132 52 150 54 166L42 182L58 188L54 206L78 210C94 232 122 243 150 243',
    ),
    [
      ink(both(disc(81, 84, 14))),
      ink(both('M84 118L132 144L126 162L98 150Z')),
      clear(both('M102 138L117 146L114 150L105 147Z')),
      front(symmetric('M150 152C122 152 102 172 102 196C102 222 124 236 150 236'), 6),
      ink(symmetric('M150 160H126C124 172 136 182 150 184'), both(line('M150 180V196', 7))),
      ink(symmetric('M150 194C138 200 128 200 118 194C120 216 134 228 150 228')),
      clear(both('M125 197L136 198L132 210Z')),
      ink(symmetric('M150 84L140 96L150 120')),
    ],
  );

/**
 * The muzzle goes down to y = 256, past the chin at 243, and its upright sides lie outside the
 * body too. The cut to the silhouette removes those edges, so just the upper one and the slants
 * show.
 */
export const bull = () =>
  drawing(
    symmetric(
      'M150 92H118C92 92 64 82 50 47C34 82 48 116 84 126L62 138L80 156L106 152L114 196L112 222C122 238 136 243 150 243',
    ),
    [
      ink(both('M108 136L138 156L134 170L114 162Z')),
      ink(symmetric('M150 92H126L136 122L150 142')),
      front(symmetric('M150 194H124L104 214V256H150'), 5),
      ink(both(oval(129, 214, 9, 6))),
      ink(line('M134 226Q150 252 166 226', 8)),
      ink(both(line('M92 94Q84 112 92 128', 6))),
    ],
  );

/**
 * The three tapers start at notches of the silhouette. Part of their broad ends lies outside and
 * is cut off, so the dark begins right at the edge.
 */
export const dragon = () =>
  drawing(
    symmetric(
      'M150 76L134 88L118 84C100 76 88 62 84 40C68 66 74 96 96 112L50 100L68 126L38 136L66 152L46 178L84 174L100 190L108 222L126 240L150 246',
    ),
    [
      ink(both(taper(68, 127, 104, 132), taper(66, 152, 102, 146), taper(84, 175, 106, 158))),
      ink(both('M98 122L142 150L134 168L108 154Z')),
      clear(both('M112 144L130 155L126 160L115 154Z')),
      ink(both('M96 66Q86 78 92 92L98 88Q94 78 104 74Z', 'M104 84Q94 94 102 106L108 102Q104 96 112 90Z')),
      ink(symmetric('M150 92L138 102L150 116'), symmetric('M150 122L140 130L150 142')),
      ink(both('M122 196L138 204L134 212L122 206Z')),
      ink(symmetric('M150 222C138 222 126 218 112 206L114 218C128 230 140 232 150 232')),
      ink(both(line('M132 168L120 192', 6))),
    ],
  );

export const warrior = () => {
  // Open below y = 176 between x = 134 and 166. The silhouette repeats this outline without the
  // opening, so that the body goes on there and can be inked dark after `front`. A change to the
  // outer edge belongs in both.
  const helmet = symmetric('M150 80C112 80 90 106 90 140L84 204L114 240L134 232V176L150 182');
  return drawing(
    union(
      symmetric('M150 42C90 42 52 82 50 138L66 146L84 152H150'),
      symmetric('M150 80C112 80 90 106 90 140L84 204L114 240L150 222'),
    ),
    [
      ink(
        both(
          taper(128, 40, 136, 80, 9),
          taper(98, 50, 116, 86, 9),
          taper(72, 72, 100, 100, 9),
          taper(54, 104, 90, 118, 9),
        ),
      ),
      front(helmet, 6),
      ink(symmetric('M150 176H134V250H150')),
      ink(both('M100 142C112 140 130 148 138 160L134 170C118 172 104 162 100 142Z')),
      ink(symmetric('M150 96L142 112L146 150H150'), both(line('M98 196L118 222', 6))),
    ],
  );
};
