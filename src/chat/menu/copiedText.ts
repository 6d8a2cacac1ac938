/** A message without its marks for bold text; what only looks like one, "2 < 3", stays. */
export const copiedText = (content: string) => content.replace(/<\/?[a-z][^<>]*>/gi, '');
