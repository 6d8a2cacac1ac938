interface ButtonColors {
  borders: { top: string; bottom: string };
  background: { colors: readonly [string, string, string]; locations: readonly [number, number, number] };
}

export const BTN_COLORS = {
  red: {
    borders: { top: 'rgb(255, 117, 117)', bottom: 'rgb(93, 0, 0)' },
    background: { colors: ['rgb(243, 6, 6)', 'rgb(208, 8, 8)', 'rgb(173, 9, 9)'], locations: [0, 0.53, 0.99] },
  },
  green: {
    borders: { top: 'rgb(94, 213, 108)', bottom: 'rgb(22, 58, 28)' },
    background: { colors: ['rgb(50, 158, 67)', 'rgb(33, 123, 54)', 'rgb(16, 88, 40)'], locations: [0, 0.53, 0.99] },
  },
  orange: {
    borders: { top: 'rgb(255, 194, 77)', bottom: 'rgb(101, 48, 0)' },
    background: { colors: ['rgb(243, 105, 6)', 'rgb(208, 90, 8)', 'rgb(173, 74, 9)'], locations: [0, 0.53, 1] },
  },
  grey: {
    borders: { top: 'rgb(128, 145, 167)', bottom: 'rgb(24, 25, 31)' },
    background: { colors: ['rgb(67, 68, 80)', 'rgb(50, 51, 61)', 'rgb(32, 33, 41)'], locations: [0, 0.53, 1] },
  },
  disabled: {
    borders: { top: 'rgb(174, 174, 174)', bottom: 'rgb(45, 45, 45)' },
    background: { colors: ['rgb(115, 115, 115)', 'rgb(90, 90, 90)', 'rgb(70, 70, 70)'], locations: [0, 0.53, 0.99] },
  },
  fb: {
    borders: { top: 'rgb(76, 153, 253)', bottom: 'rgb(0, 44, 101)' },
    background: { colors: ['rgb(24, 119, 242)', 'rgb(18, 101, 209)', 'rgb(13, 84, 255)'], locations: [0, 0.53, 0.99] },
  },
} as const satisfies Record<string, ButtonColors>;

export type ButtonColor = keyof typeof BTN_COLORS;
