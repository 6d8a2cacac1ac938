/** As high as the window: in a browser the navigation would let a screen grow with its content. */
export const screenStyle = { flex: 1, overflow: 'hidden' } as const;
