/**
 * Builds what an animation needs once for the same arguments, plain values all, and gives out that very object ever after: a
 * player that is handed another document starts over, even if the two are alike.
 */
export const builtOnce = <Arguments extends readonly unknown[], Built>(build: (...given: Arguments) => Built) => {
  const known = new Map<string, Built>();
  return (...given: Arguments) => {
    const key = JSON.stringify(given);
    const built = known.get(key) ?? build(...given);
    known.set(key, built);
    return built;
  };
};
