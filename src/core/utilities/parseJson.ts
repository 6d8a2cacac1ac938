/** What a stored text holds, or null: for a text that is missing or damaged, too. Its fields are still to be checked. */
export const parseJson = <T>(text: string | null): T | null => {
  try {
    return text ? (JSON.parse(text) as T) : null;
  } catch {
    return null;
  }
};
