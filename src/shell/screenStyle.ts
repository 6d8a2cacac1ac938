/** As high as the window: in a browser the navigation would let a screen grow with its content. */
export const screenStyle = {
  flex: 1,
  overflow: 'hidden',
  // The navigation's own is white, which would flash until a screen's picture is there.
  backgroundColor: '#1B1C24',
} as const;
