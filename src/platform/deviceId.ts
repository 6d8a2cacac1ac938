import { getSecret, setSecret } from './secureStore';

const KEY = 'deviceId';

let known: Promise<string> | undefined;

const findOrKeep = async (create: () => Promise<string | null>) => {
  const kept = await getSecret(KEY);
  if (kept) return kept;
  const id = await create();
  if (!id) throw new Error('The phone has no id yet');
  await setSecret(KEY, id).catch(() => undefined);
  return id;
};

/**
 * The id that this device got first. It is kept with the secrets, which outlive a log-out, and on iPhones even the game. A guest is
 * known by it alone, and any other one would give him a second account: so this fails as long as the secrets cannot be read.
 */
export const keepDeviceId = (create: () => Promise<string | null>): Promise<string> => {
  known ??= findOrKeep(create).catch((cause: unknown) => {
    known = undefined;
    // The player may read this.
    throw new Error('Network Error. Please try again', { cause });
  });
  return known;
};
