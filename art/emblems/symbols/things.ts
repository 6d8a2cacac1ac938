/*
 * Draws things rather than heads, with the same steps. A silhouette is a union of parts that
 * overlap, so that no gap opens between them, and a part that also stands in front is used again
 * for its `front` step, which keeps both edges in one place. Ink often runs past the silhouette on
 * purpose, since `drawing` cuts it there. Loading the module only puts text together; outlines are
 * worked out when a function is called.
 */
import { symmetric, union } from '../outline';
import { both, clear, disc, drawing, front, ink, line, shade } from './drawing';
import { ball } from './ball';

const { cos, sin, PI } = Math;

/**
 * Ten corners, 36 degrees apart from the top: even ones at `r`, odd ones at `r * inner`, here 34
 * and about 16 for the mountain.
 */
const star = (x: number, y: number, r: number, inner = 0.47) =>
  `M${Array.from({ length: 10 }, (_, i) => {
    const reach = i % 2 ? r * inner : r;
    const angle = (i * PI) / 5 - PI / 2;
    return `${x + reach * cos(angle)} ${y + reach * sin(angle)}`;
  }).join('L')}Z`;

/**
 * T mirrors the control point before it, so crests and troughs take turns, 26 wide. After eight
 * spans the upper edge ends in a trough; the way back therefore starts with one, at 244, and stays
 * 22 below. An odd number of spans would need a crest there.
 */
const waves = `M46 208Q59 194 72 208${[98, 124, 150, 176, 202, 228, 254].map((x) => `T${x} 208`).join('')}V230Q241 244 228 230${[202, 176, 150, 124, 98, 72, 46].map((x) => `T${x} 230`).join('')}Z`;

/** Open between its cables, so that it is a bridge in a single colour too. */
export const bridge = () => {
  const pylon = symmetric('M150 47H137L127 216H150');
  const deck = symmetric('M150 156Q96 156 43 164V188H150');
  // The contour takes half its width from either side of a cable: with 6, 8 of the 14 stay in
  // colour, with the usual 9 it would be 5.
  const cables = both(line('M144 54L50 168', 14), line('M144 104L98 166', 14));
  return drawing(
    union(cables, pylon, deck, waves),
    [ink(symmetric('M150 168Q96 168 30 175V182Q96 175 150 175')), front(waves, 5)],
    6,
  );
};

export const crown = () =>
  drawing(union(both(disc(58, 96, 16)), symmetric('M150 70L101 146L52 104L70 243H150'), disc(150, 64, 18)), [
    ink(symmetric('M150 194L60 188V198L150 204')),
    ink(symmetric('M150 110L128 148L150 180')),
    clear(symmetric('M150 124L138 146L150 146')),
    ink(both('M80 138L86 176L112 180L104 160Z')),
    ink(both(disc(96, 220, 8)), disc(150, 224, 9)),
  ]);

/**
 * `shade` lays a copy of the body 15 to the left and 10.5 up, and darkens what it leaves bare at
 * the lower right.
 */
export const bolt = () => drawing('M146 42L66 160H122L98 250L234 120H170L208 42Z', [shade(15)]);

/** Without a drop in its heart: on a cross, that is the badge of the Ku Klux Klan. */
export const flame = () =>
  drawing(
    'M160 44C170 78 230 108 230 172C230 216 194 245 150 245C106 245 70 216 70 172C70 140 90 120 98 92C110 102 116 112 118 124C140 106 156 80 160 44Z',
    [
      ink(
        'M160 112C164 138 200 152 200 190C200 216 178 233 150 233C122 233 100 216 100 190C100 172 110 160 116 146C124 152 128 158 130 168C146 154 158 138 160 112Z',
      ),
    ],
  );

/**
 * The lines of the feathers end at or under the ball, which then covers them. Its seams stick out
 * 4 beyond the rim with their round ends, hidden in the dark edge of 7.
 */
export const wingedBall = () =>
  drawing(
    union(
      both(
        'M140 112C104 112 62 92 34 52C28 84 34 108 52 124L38 122C42 146 58 158 78 160L64 164C76 186 100 196 130 190Z',
      ),
      disc(150, 156, 56),
    ),
    [
      ink(both(line('M52 124Q72 136 104 136', 7), line('M78 160Q92 164 104 162', 7), line('M58 92Q84 112 112 114', 7))),
      front(disc(150, 156, 56), 7),
      ink(ball(150, 156, 56, 8)),
    ],
  );

export const anchor = () =>
  drawing(
    union(
      symmetric(
        'M150 80H137V102H90V126H137V204C110 200 90 186 82 166L96 168L62 126L40 176L56 172C70 212 106 238 150 250',
      ),
      disc(150, 68, 27),
    ),
    [
      ink(disc(150, 68, 12)),
      ink(line('M132 146L168 134', 7), line('M132 166L168 154', 7), line('M132 186L168 174', 7)),
      shade(7),
    ],
  );

/**
 * The band starts at x = 70, outside the wall at 78, and the gate ends at 250, below the foot at
 * 243, so no strip of colour is left at the edge.
 */
export const tower = () =>
  drawing(symmetric('M150 47H132V68H112V47H78V108L96 124V208H74V243H150'), [
    ink(
      symmetric('M150 98H70V108H150'),
      symmetric('M150 172C136 172 126 182 126 198V250H150'),
      symmetric('M150 126H141V156H150'),
    ),
    ink(both(line('M96 146H114', 6), line('M96 178H108', 6), line('M96 208H118', 7), line('M96 82H112', 6))),
  ]);

/**
 * The dark sides all face right, so they are written out in full. The first follows the mirrored
 * slope, 300 - x: the corners 110 170 and 88 144 reappear as 190 170 and 212 144. Moving the half
 * means moving these by hand.
 */
export const mountain = () =>
  drawing(union(symmetric('M150 110L110 170L88 144L28 240H150'), star(150, 70, 34)), [
    ink('M150 110L190 170L212 144L272 240H226L206 202L188 216L166 178L172 160L154 146Z'),
    ink('M88 144L110 170L128 200L118 240H96L106 206L92 184Z'),
  ]);

/**
 * The ball comes after the streaks of the tail, so its edge covers their near ends where they
 * meet. Its 25 degrees turn the seams clockwise, against the usual -20.
 */
export const comet = () =>
  drawing(union(disc(110, 184, 58), 'M66 148L226 47L176 108L258 84L194 144L250 146L146 230Z'), [
    ink(line('M140 118L176 92', 7), line('M168 146L206 120', 7), line('M176 174L204 162', 7)),
    front(disc(110, 184, 58), 7),
    ink(ball(110, 184, 58, 8, 25)),
  ]);

export const basketball = () => drawing(disc(150, 146, 92), [ink(ball(150, 146, 92, 13)), shade(6)]);

/** Each of its points has a side in the light and one in the dark. */
export const nauticalStar = () => {
  const corners = Array.from({ length: 10 }, (_, i) => {
    const reach = i % 2 ? 50 : 112;
    const angle = (i * PI) / 5 - PI / 2;
    return `${150 + reach * cos(angle)} ${154 + reach * sin(angle)}`;
  });
  // Joins the middle, a tip and the next inner corner clockwise, which is half a point. The last
  // pair is 8 and 9, so the index needs no wrapping.
  const dark = [0, 2, 4, 6, 8].map((tip) => `M150 154L${corners[tip]}L${corners[tip + 1]}Z`);
  return drawing(`M${corners.join('L')}Z`, [ink(...dark)]);
};

export const rocket = () => {
  // Serves as silhouette and as `front` part. That step clears all ink within the hull, so the
  // window and the bands have to follow it.
  const hull = symmetric('M150 40C114 72 104 118 114 182L122 196H150');
  return drawing(
    union(hull, both('M116 128L74 168L72 220L122 188Z'), symmetric('M150 190H122L132 230L141 220L150 250')),
    [
      front(hull, 6),
      ink(symmetric('M150 82C138 82 126 84 112 90V98C126 92 138 90 150 90'), disc(150, 128, 23)),
      clear(disc(150, 128, 14)),
      ink(symmetric('M150 172Q130 172 108 176V184Q130 180 150 180')),
      ink(symmetric('M150 208H142L150 232')),
    ],
  );
};
