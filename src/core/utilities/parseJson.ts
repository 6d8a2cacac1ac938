/** Parses a stored text; null if missing or damaged. The type is not checked. */
export const parseJson = <T>(text: string | null): T | null => {
  try {
    return text ? (JSON.parse(text) as T) : null;
  } catch {
    return null;
  }
};
