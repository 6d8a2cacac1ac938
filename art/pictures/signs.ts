/** Small signs of the interface: one clear shape each, cut from the same thick enamel. */
import { icon } from '../compose';
import type { Drawings } from '../drawing';
import { ash, badge, cutOut, flag, ivory, padlock, pin, somebody } from '../things/marks';
import { ball } from '../things/props';
import { glyph } from '../solid/letters';
import { enamel, silver } from '../solid/materials';
import { cylinder, posed, ring } from '../solid/shapes';
import { type Material, place } from '../solid/studio';

const blue = enamel(14, 112, 232, 0.2);
const green = enamel(36, 190, 52, 0.2);
const red = enamel(226, 26, 14, 0.2);
const roof = enamel(255, 104, 4, 0.2);
const slateFace = enamel(52, 56, 76, 0.3);
const greyFace = enamel(112, 118, 136, 0.3);
const cross = glyph('<path d="M6 6L18 18M18 6L6 18"/>');
/** Smaller than its field, which has to hold the rim around it as well. */
const tick = glyph('<path d="M5.6 13L10.1 17.3L18.4 7.7" stroke-width="4"/>');

/** An open door with an arrow that tells who comes and who goes. */
const door = (arrow: string, paint: Material) => [
  ...cutOut(glyph('<path d="M8 4.5V3H20.5V21H8V19.5" stroke-width="2.8"/>'), ivory, 0.24, [0, 0, -0.2]),
  ...cutOut(glyph(arrow), paint, 0.4, [0, 0, 0.16]),
];

const arcs = '<path d="M2.5 9.500Q12 1 21.5 9.500M6 13.800Q12 8.4 18 13.8" stroke-width="3"/>';

export const pictures: Drawings = {
  icon_back: icon(() => badge(slateFace, glyph('<path d="M19 12H6M12 5.500L5.5 12L12 18.5" stroke-width="4"/>'))),
  icon_ban: icon(() =>
    cutOut(
      glyph('<circle cx="12" cy="12" r="9.2" stroke-width="4"/><path d="M5.8 5.800L18.2 18.2" stroke-width="4"/>'),
      red,
    ),
  ),
  icon_check_green: icon(() => [
    ...cutOut((x, y) => tick(x, y) - 0.1, ivory, 0.2),
    ...cutOut(tick, green, 0.3, [0, 0, 0.12]),
  ]),
  icon_checked: icon(() => [
    ...cutOut((x, y) => tick(x, y) - 0.1, enamel(12, 44, 24, 0.3), 0.26),
    ...cutOut(tick, green, 0.4, [0, 0, 0.12]),
  ]),
  icon_clock: icon(() =>
    cutOut(
      glyph(
        '<circle cx="12" cy="14" r="7.8" stroke-width="3"/><path d="M12 14.300V10M12 2.600V5M9 2.200H15M18.6 6.400L20 5" stroke-width="2.8"/>',
      ),
    ),
  ),
  icon_copy: icon(() => [
    ...cutOut(
      glyph('<rect x="8" y="3" width="12" height="14" rx="1.6" fill="#000" stroke="none"/>'),
      ash,
      0.2,
      [0, 0, -0.2],
    ),
    ...cutOut(
      glyph('<rect x="3.5" y="7" width="12" height="14" rx="1.6" fill="#000" stroke="none"/>'),
      ivory,
      0.2,
      [0, 0, 0.12],
    ),
  ]),
  icon_eliminated: icon(() => [
    { shape: posed(cylinder(0.94, 0.26, 0.05), { turn: [90, 0, 0] }), paint: slateFace },
    { shape: posed(ring(0.94, 0.09), { turn: [90, 0, 0] }), paint: ash },
    ...place(somebody(greyFace), { at: [0, 0.28, 0.05], size: 0.58 }),
    ...cutOut(cross, red, 0.3, [0.02, -0.02, 0.5], 0.94),
  ]),
  icon_enter: icon(() => door('<path d="M1.8 12H13M9 6.800L14.2 12L9 17.2" stroke-width="4.2"/>', green)),
  icon_exit: icon(() => door('<path d="M15 12H3.500M8 6.800L2.8 12L8 17.2" stroke-width="4.2"/>', red)),
  icon_transfer: icon(() => [
    ...cutOut(
      glyph('<path d="M6.5 3.500H2.500V20.500H6.500M17.5 3.500H21.500V20.500H17.5" stroke-width="2.6"/>'),
      ivory,
      0.24,
      [0, 0, -0.2],
    ),
    ...cutOut(
      glyph('<path d="M6.5 8.500H17M14 5L17.5 8.500L14 12M17.5 15.500H7M10 12L6.5 15.500L10 19" stroke-width="3"/>'),
      blue,
      0.4,
      [0, 0, 0.16],
    ),
  ]),
  // Its owner allows no other look, neither light nor depth.
  icon_facebook: (w) =>
    `<g transform="scale(${w / 24.8}) translate(0.4 0.4)"><circle cx="12" cy="12" r="12" fill="#0866ff"/><path d="M9.101 23.647V15.667H6.627V12H9.101V10.42C9.101 6.335 10.949 4.442 14.959 4.442 15.36 4.442 15.914 4.484 16.427 4.545A8.68 8.68 0 0 1 17.568 4.74V8.065A8.623 8.623 0 0 0 16.915 8.029 26.805 26.805 0 0 0 16.182 8.02C15.475 8.02 14.923 8.116 14.507 8.329A1.686 1.686 0 0 0 13.828 8.951C13.57 9.371 13.454 9.946 13.454 10.703V12H17.373L16.987 14.103 16.7 15.667H13.454V23.912A12 12 0 0 1 9.101 23.647Z" fill="#fff"/></g>`,
  icon_flag: icon(flag, [0, -14, 0]),
  icon_info: icon(() =>
    badge(
      blue,
      glyph('<circle cx="12" cy="5" r="2.7" fill="#000" stroke="none"/><path d="M12 11.500V20" stroke-width="4.8"/>'),
    ),
  ),
  icon_lock_open: icon(() => padlock(true, ivory), [0, -12, 0]),
  icon_lock_closed: icon(() => padlock(false, ivory), [0, -12, 0]),
  icon_member_requests_btn: icon(() => [
    { shape: posed(cylinder(0.94, 0.26, 0.05), { turn: [90, 0, 0] }), paint: blue },
    { shape: posed(ring(0.94, 0.09), { turn: [90, 0, 0] }), paint: silver },
    ...place(somebody(ivory), { at: [-0.18, 0.3, 0.1], size: 0.58 }),
    ...cutOut(glyph('<path d="M12 4V20M4 12H20" stroke-width="7"/>'), ivory, 0.3, [0.48, 0.12, 0.3], 0.3),
  ]),
  icon_no_wifi: icon(() => [
    ...cutOut(glyph(`${arcs}<circle cx="12" cy="18.8" r="2.4" fill="#000" stroke="none"/>`), ivory),
    ...cutOut(glyph('<path d="M4 3.500L20 20.5" stroke-width="3.4"/>'), red, 0.4, [0, 0, 0.24]),
  ]),
  icon_pin: icon(() => pin(red), [18, 0, -38]),
  icon_unpin: icon(() => [
    ...place(pin(greyFace), { turn: [18, 0, -38] }),
    ...cutOut(glyph('<path d="M4 4L20 20" stroke-width="3.6"/>'), red, 0.3, [0, 0, 0.7]),
  ]),
  icon_remove_filter: icon(() => badge(greyFace, cross, ivory, ash)),
  icon_search_filters: icon(() =>
    cutOut(
      glyph(
        '<path d="M2.8 5H21.200M2.8 12H21.200M2.8 19H21.2" stroke-width="2.6"/><g fill="#000" stroke="none"><circle cx="16" cy="5" r="3.3"/><circle cx="7.5" cy="12" r="3.3"/><circle cx="14" cy="19" r="3.3"/></g>',
      ),
    ),
  ),
  icon_speaker: icon(() =>
    cutOut(
      glyph(
        '<path d="M3 9H6.500L12 4V20L6.5 15H3Z" fill="#000" stroke-width="1.6"/><path d="M16 8.500Q18 12 16 15.500M19.3 5.500Q23 12 19.3 18.5" stroke-width="2.6"/>',
      ),
    ),
  ),
  icon_switch_team: icon(() =>
    cutOut(
      glyph(
        '<path d="M3.6 10.500A8.6 8.6 0 0 1 18.5 6.500M20.4 13.500A8.6 8.6 0 0 1 5.5 17.5" stroke-width="3.2"/><path d="M20.5 1.800V9.200H13.200ZM3.5 22.200V14.800H10.800Z" fill="#000" stroke-width="1"/>',
      ),
    ),
  ),
  icon_home: icon(
    () => [
      ...cutOut(
        glyph('<path d="M12 3L2.5 11.500H5V20.500H19V11.500H21.500Z" fill="#000" stroke-width="1.8"/>'),
        ivory,
        0.5,
      ),
      ...cutOut(glyph('<path d="M2.5 11.800L12 3.200L21.5 11.8" stroke-width="3.8"/>'), roof, 0.68),
      ...place(ball(), { at: [0, -0.3, 0.18], size: 0.4, turn: [20, -30, 15] }),
    ],
    [0, -12, 0],
  ),
  icon_alert: icon(() => [
    ...cutOut(
      glyph('<path d="M12 3.500L21.5 20.500H2.500Z" fill="#000" stroke-width="4"/>'),
      enamel(248, 112, 6, 0.16),
      0.4,
    ),
    ...cutOut(
      glyph(
        '<path d="M12 8.800V13.8" stroke-width="3.6"/><circle cx="12" cy="18.7" r="2.1" fill="#000" stroke="none"/>',
      ),
      ivory,
      0.2,
      [0, 0, 0.22],
    ),
  ]),
  HintIcon: icon(() => [
    { shape: posed(ring(0.94, 0.09), { turn: [90, 0, 0] }), paint: ash },
    ...cutOut(
      glyph(
        '<path d="M9.3 15.500Q9.3 14 7.8 12.500A5.6 5.6 0 1 1 16.2 12.500Q14.7 14 14.7 15.500Z" fill="#000" stroke-width="1.6"/><path d="M10 19.600H14" stroke-width="2.6"/>',
      ),
      ash,
      0.34,
      [0, -0.04, 0],
      0.72,
    ),
  ]),
  player_emoji_0: icon(() =>
    cutOut(
      glyph(
        '<circle cx="12" cy="12" r="9.6" stroke-width="2.6"/><path d="M7.5 14.500Q12 19 16.5 14.500M16.5 7V11M14.5 9H18.5" stroke-width="2.4"/><circle cx="8.5" cy="9" r="1.7" fill="#000" stroke="none"/>',
      ),
      { colour: [0.62, 0.65, 0.72], rough: 0.25 },
    ),
  ),
};
