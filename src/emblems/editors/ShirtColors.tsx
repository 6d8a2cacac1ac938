import type { Shirt } from '../../protocol';
import { setShirtDetails, updateShirtEditorItems } from '../shirtEditorModal.slice';
import { ColorsRow } from './ColorsRow';
import { type Editing, positionOfPattern, SHIRT_POSITIONS } from './shirtOptions';

type ColorField = Exclude<keyof Shirt, 'shirtNumber' | 'pattern'>;

const ROWS: readonly (readonly [ColorField, string])[] = [
  ['mainColor', 'Main color'],
  ['secondaryColor', 'Secondary color'],
  ['textColor', 'Text color'],
  ['backgroundColor', 'Background color'],
];

export function ShirtColors({ editor: { shirt, shirtPosition }, edit }: Editing) {
  const paint = (field: ColorField, color: number) => {
    edit(updateShirtEditorItems({ [field]: color }));
    // With another colour it is no longer the team's kit.
    if (shirtPosition === SHIRT_POSITIONS.team)
      edit(setShirtDetails({ shirtPosition: positionOfPattern(shirt.pattern) }));
  };
  return ROWS.map(([field, title]) => (
    <ColorsRow key={field} title={title} selected={shirt[field]} onSelect={(color) => paint(field, color)} />
  ));
}
