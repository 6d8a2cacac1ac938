const said = new Set<string>();

/** Tells whoever runs the app something about its set-up, once however often it comes up. */
export const logOnce = (message: string) => {
  if (said.has(message)) return;
  said.add(message);
  console.info(message);
};
