/** The game's own type, for lettering that is part of a picture. The renderer finds fonts by file only. */
const font = (path: string) => require.resolve(`@expo-google-fonts/${path}`);

export const fonts = [
  font('play/700Bold/Play_700Bold.ttf'),
  font('saira-condensed/800ExtraBold/SairaCondensed_800ExtraBold.ttf'),
  font('saira-condensed/900Black/SairaCondensed_900Black.ttf'),
];
