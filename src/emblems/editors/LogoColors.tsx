import { dispatch, useAppSelector } from '../../core';
import type { Logo } from '../../protocol';
import { updateLogoEditorItems } from '../logoEditor.slice';
import { ColorsRow } from './ColorsRow';

const ROWS: readonly (readonly [keyof Logo, string])[] = [
  ['shapeColor', 'Main color'],
  ['patternColor', 'Secondary color'],
  ['symbolColor', 'Icon'],
  ['outlineColor', 'Outline'],
];

export function LogoColors() {
  const logo = useAppSelector(({ logoEditor }) => logoEditor);
  return ROWS.map(([field, title]) => (
    <ColorsRow
      key={field}
      title={title}
      selected={logo[field]}
      onSelect={(color) => dispatch(updateLogoEditorItems({ [field]: color }))}
    />
  ));
}
