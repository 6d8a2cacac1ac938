/*
 * Draws the game's icons at a common height, and the vector ones once more in large. Neither set
 * is listed by hand: the raster icons come from the keys of ICONS, the vector ones from whatever
 * the icons module exports besides the names taken out below.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { useScale } from '../../core';
import * as icons from '../../ui/icons';
import type { IconName } from '../../ui/icons';
import { Shelf } from '../Shelf';

/**
 * What is named here is kept out of the glyphs: the table, the hook, and components that are given
 * other props. A new export that cannot be drawn from propStyles alone must be added to these
 * names.
 */
const { ICONS, ImageIcon, PossessionIcon, SvgIconWrapper, Arrow, TriangleArrow, useSpecialSeasonIcon, ...drawn } =
  icons;

/**
 * The cast is not checked against each export, so it holds only as long as the line above leaves
 * nothing but such components.
 */
const glyphs = Object.entries(drawn) as [string, ComponentType<{ propStyles: { height: number } }>][];

export function Icons() {
  const { vspt, hspt } = useScale();
  const height = vspt(11);
  return (
    <>
      <Shelf name="Raster icons">
        {(Object.keys(ICONS) as IconName[]).map((type) => (
          <ImageIcon key={type} type={type} height={height} />
        ))}
      </Shelf>
      <Shelf name="Possession">
        <PossessionIcon />
        <PossessionIcon isAwayTeam />
        <PossessionIcon isUserTeamAway />
        <PossessionIcon isAwayTeam isUserTeamAway />
      </Shelf>
      <Shelf name="Vector icons">
        {glyphs.map(([name, Glyph]) => (
          <View key={name} testID={name} style={name === 'AppleIcon' && { backgroundColor: 'white', padding: 2 }}>
            <Glyph propStyles={{ height }} />
          </View>
        ))}
        {(['left', 'right'] as const).map((direction) => (
          <Arrow key={direction} direction={direction} propStyles={{ height }} />
        ))}
        {(['left', 'right', 'top', 'bottom'] as const).map((direction) => (
          <TriangleArrow key={direction} direction={direction} propStyles={{ height }} />
        ))}
      </Shelf>
      <Shelf name="Large">
        {glyphs.map(([name, Glyph]) => (
          <View key={name} style={{ backgroundColor: 'rgb(67, 68, 80)', padding: hspt(4) }}>
            <Glyph propStyles={{ height: vspt(34) }} />
          </View>
        ))}
      </Shelf>
    </>
  );
}
