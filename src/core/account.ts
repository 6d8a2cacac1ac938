type LoadAccount = () => void;

let load: LoadAccount | undefined;

/** The account service gives its way of asking the server anew; the answer ends it again. */
export const provideAccount = (loadAccount: LoadAccount) => {
  load = loadAccount;
  return () => {
    if (load === loadAccount) load = undefined;
  };
};

/** For whoever cannot know what the server has done: the account is asked anew. Nothing happens outside the game. */
export const requestAccount = () => load?.();
