import { dispatch, useAppSelector } from '../../core';
import type { Shirt } from '../../protocol';
import { setShirtDetails, updateShirtEditorItems } from '../shirtEditorModal.slice';
import { ColorsRow } from './ColorsRow';
import { positionOfPattern, SHIRT_POSITIONS } from './shirtOptions';

type ColorField = Exclude<keyof Shirt, 'shirtNumber' | 'pattern'>;

const ROWS: readonly (readonly [ColorField, string])[] = [
  ['mainColor', 'Main color'],
  ['secondaryColor', 'Secondary color'],
  ['textColor', 'Text color'],
  ['backgroundColor', 'Background color'],
];

export function ShirtColors() {
  const shirt = useAppSelector(({ shirtEditorModal }) => shirtEditorModal.shirt);
  const isTeamKit = useAppSelector(({ shirtEditorModal }) => shirtEditorModal.shirtPosition === SHIRT_POSITIONS.team);
  const paint = (field: ColorField, color: number) => {
    dispatch(updateShirtEditorItems({ [field]: color }));
    // With another colour it is no longer the team's kit.
    if (isTeamKit) dispatch(setShirtDetails({ shirtPosition: positionOfPattern(shirt.pattern) }));
  };
  return ROWS.map(([field, title]) => (
    <ColorsRow key={field} title={title} selected={shirt[field]} onSelect={(color) => paint(field, color)} />
  ));
}
