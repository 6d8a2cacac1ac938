/**
 * Caches what `build` returns for the same arguments, which must be plain values. A player restarts when it is given another
 * object, even an equal one.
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
