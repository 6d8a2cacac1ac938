const logged = new Set<string>();

/** Logs a message about the app's set-up only once, such as a service that is off. */
export const logOnce = (message: string) => {
  if (logged.has(message)) return;
  logged.add(message);
  console.info(message);
};
