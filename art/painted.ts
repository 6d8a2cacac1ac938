/** The names of pictures by artists, such as "trophy_cup". Their files stay as they are: nothing is drawn over them. */
export const painted: readonly string[] = [];
