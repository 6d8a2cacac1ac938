/** Draws the pictures it is handed, one after the other. */
import { drawings } from './drawings';
import { list } from './list';
import { render } from './render';

process.on('message', async (name: string) => {
  try {
    await render(list.get(name)!, drawings.get(name)!.draw);
    process.send?.({ name });
  } catch (error) {
    process.send?.({ name, error: error instanceof Error ? error.message : String(error) });
  }
});
