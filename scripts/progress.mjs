const PATIENCE = 2000;
const { stdout } = process;
const clearLine = () => stdout.isTTY && stdout.write('\r\x1b[K');

export const say = (text) => {
  clearLine();
  console.log(text);
};

/** Shows what is going on, if it takes longer than two seconds. */
export async function during(what, work) {
  const begun = Date.now();
  let ticking;
  const tick = () => {
    const seconds = Math.round((Date.now() - begun) / 1000);
    if (clearLine()) stdout.write(`${what} … ${seconds} s`);
    else if (!ticking) console.log(`${what} …`);
  };
  const patience = setTimeout(() => {
    tick();
    ticking = setInterval(tick, 1000);
  }, PATIENCE);
  try {
    return await work;
  } finally {
    clearTimeout(patience);
    clearInterval(ticking);
    if (ticking) clearLine();
  }
}
