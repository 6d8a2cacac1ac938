/** As high as the window: in browsers the navigator would let a screen grow with its content. */
export const screenStyle = {
  flex: 1,
  overflow: 'hidden',
  // The navigator's default is white, which would flash until the screen's picture is loaded.
  backgroundColor: '#1B1C24',
} as const;
