export * from './arrows';
export * from './glyphs';
export * from './iconTable';
export * from './ImageIcon';
export * from './pictureIcons';
export * from './PossessionIcon';
export * from './signs';
export * from './SvgIconWrapper';
export type { ColoredIconProps, IconProps } from './vectorIcon';
