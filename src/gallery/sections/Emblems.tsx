/*
 * Shows logos, shirts and avatars built from plain numbers, and below them the editors for such
 * emblems. The helpers at the top turn a number into a whole logo or shirt, so the same number
 * gives the same picture on each render. The editors take another path: a button first puts a
 * random shirt and a fixed team shirt into the store, then mounts the chosen editor. Saving in the
 * avatar or kit editor unmounts it again.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { dispatch, updateUserProfileItems, useScale } from '../../core';
import {
  AvatarImage,
  CourtAvatar,
  getRandomShirt,
  KitGenerator,
  LogoEditor,
  LOGOS,
  OutcomeActionAvatar,
  positionOfPattern,
  setShirtDetails,
  ShirtGenerator,
  SHIRTS,
  TeamLogo,
  UserAvatar,
} from '../../emblems';
import type { Logo, Shirt, UserAvatar as Avatar } from '../../protocol';
import { Button } from '../../ui';
import { Shelf } from '../Shelf';

/** Club, ground, accent and number colours that go together. */
const PALETTES = [
  [11, 7, 3, 1],
  [5, 3, 7, 1],
  [1, 6, 3, 6],
  [8, 10, 3, 1],
  [3, 12, 5, 1],
  [14, 15, 7, 1],
  [13, 11, 3, 11],
] as const;

/**
 * Each part goes through its ids at its own pace by remainder, and the + 1 makes the ids start at
 * 1. Number 8 gives shape 9, pattern 9, symbol 17 (56 % 20 + 1) and the second palette. As 7 and
 * 20 share no factor, twenty numbers in a row give twenty different symbols. Numbers must be whole
 * and not negative: -1 would give shape 0.
 */
const logoOf = (number: number): Logo => {
  // The 7 has to follow the length of PALETTES. With more palettes the added ones would not be
  // reached, and with fewer some numbers would fall back to the first.
  const [shapeColor, patternColor, symbolColor, outlineColor] = PALETTES[number % 7] ?? PALETTES[0];
  return {
    shape: (number % 15) + 1,
    pattern: (number % 10) + 1,
    symbol: ((number * 7) % 20) + 1,
    shapeColor,
    patternColor,
    symbolColor,
    outlineColor,
  };
};

/**
 * One number serves as the pattern id, the printed number and the choice of palette. Pattern 8
 * prints "8" and takes the second palette: main 5, secondary 3, text 7, background 1.
 */
const shirt = (pattern: number): Shirt => {
  const [mainColor, secondaryColor, textColor, backgroundColor] = PALETTES[pattern % 7] ?? PALETTES[0];
  return { shirtNumber: String(pattern), pattern, mainColor, secondaryColor, textColor, backgroundColor };
};

const wearing = (pattern: number): Avatar => ({ type: 'json', data: shirt(pattern) });
const picture: Avatar = { type: 'uri', data: 'avatar_default' };
/**
 * Counts from zero and leaves out the end: upTo(3) gives 0, 1, 2.
 */
const upTo = (count: number) => Array.from({ length: count }, (_, index) => index);

export function Logos() {
  const { aspectRatioScale } = useScale();
  // A style object, because TeamLogo gets its size through propStyles, while the avatars in
  // Players take a bare height.
  const points = (size: number) => ({ height: size / aspectRatioScale });
  return (
    <>
      <Shelf name="Thirty logos">
        {upTo(30).map((number) => (
          <TeamLogo key={number} logo={logoOf(number)} propStyles={points(60)} />
        ))}
      </Shelf>
      <Shelf name="Every shape with every pattern" style={{ gap: 2 }}>
        {Object.keys(LOGOS.shapes).flatMap((shape) =>
          Object.keys(LOGOS.patterns).map((pattern) => (
            <TeamLogo
              key={`${shape} ${pattern}`}
              logo={{ ...logoOf(0), shape: Number(shape), pattern: Number(pattern), symbol: 0 }}
              propStyles={points(30)}
            />
          )),
        )}
      </Shelf>
      <Shelf name="24, 60 and 300 points">
        {[24, 60, 300].map((size) => (
          <TeamLogo key={size} logo={logoOf(3)} propStyles={points(size)} />
        ))}
      </Shelf>
      <Shelf name="Without a team, and with ids that do not exist">
        <TeamLogo propStyles={points(60)} />
        <TeamLogo logo={{ ...logoOf(0), shape: 16, symbol: 1 }} propStyles={points(60)} />
        <TeamLogo logo={{ ...logoOf(0), shapeColor: 17 }} propStyles={points(60)} />
      </Shelf>
    </>
  );
}

export function Players() {
  const { vspt, aspectRatioScale } = useScale();
  const points = (size: number) => size / aspectRatioScale;
  // This player has a shirt and the next one a picture, so both kinds of avatar go through the
  // court and outcome components.
  const user = { id: 7, playerUsername: 'Amelia Ng', avatar: wearing(4) };
  const stranger = { id: 0, playerUsername: 'A very long name', avatar: picture };
  // Has a logo as well as a flag because the outcome shelf uses it twice, the second time as a
  // national team with only nationalTeam and name changed.
  const team = { name: 'Harbour Owls', logo: logoOf(0), flag: 'ro', nationalTeam: false };
  return (
    <>
      <Shelf name="Shirts">
        {Object.keys(SHIRTS.patterns).map((pattern) => (
          <UserAvatar key={pattern} avatar={wearing(Number(pattern))} height={points(60)} />
        ))}
      </Shelf>
      <Shelf name="24, 60 and 300 points">
        {[24, 60, 300].map((size) => (
          <UserAvatar key={size} avatar={wearing(2)} height={points(size)} />
        ))}
      </Shelf>
      <Shelf name="Frames and pictures">
        <UserAvatar avatar={wearing(8)} height={points(60)} profileOf={{ id: 7, playerUsername: 'Ana' }} />
        <UserAvatar avatar={wearing(8)} height={points(60)} borderColor="blue" />
        <UserAvatar avatar={wearing(8)} height={points(60)} borderColor="red" />
        <UserAvatar avatar={picture} height={points(60)} />
        <AvatarImage avatarUri="" height={points(60)} />
      </Shelf>
      <Shelf name="On a court">
        <CourtAvatar user={user} />
        <CourtAvatar user={stranger} color="red" />
        <CourtAvatar user={user} color="orange" hasOpenProfile={false} />
        <CourtAvatar user={stranger} color="black" hasOpenProfile={false} />
      </Shelf>
      <Shelf name="In an outcome" style={{ paddingTop: vspt(12) }}>
        <OutcomeActionAvatar user={user} team={team} isOnline />
        <OutcomeActionAvatar user={stranger} team={{ ...team, nationalTeam: true, name: 'Romania' }} color="blue" />
        <OutcomeActionAvatar user={user} onPress={() => undefined} />
      </Shelf>
    </>
  );
}

/**
 * The type of the open host comes from this list. A name added here gets its button at once, but
 * shows nothing until it has a branch of its own in Editors.
 */
const HOSTS = ['avatar', 'kit', 'logo'] as const;

export function Editors() {
  const { vspt } = useScale();
  // Undefined means that no editor is open, as at the start and after saving.
  const [host, setHost] = useState<(typeof HOSTS)[number]>();
  const open = (next: (typeof HOSTS)[number]) => {
    // Kept in a variable because the shirt and its position must come from the same draw; a second
    // call could give the position of another pattern.
    const edited = getRandomShirt();
    dispatch(updateUserProfileItems({ facebookAvatarUrl: '' }));
    // Sent before the host is set, so the editor finds these details in the store on its first
    // render.
    dispatch(setShirtDetails({ shirt: edited, teamShirt: shirt(3), shirtPosition: positionOfPattern(edited.pattern) }));
    setHost(next);
  };
  // The key on the container mounts it afresh when the host changes. Pressing the button of the
  // open host again changes the store but keeps the mounted editor.
  return (
    <>
      <Shelf name="Hosts">
        {HOSTS.map((name) => (
          <Button key={name} onPress={() => open(name)}>
            {name.toUpperCase()}
          </Button>
        ))}
      </Shelf>
      <View key={host} style={{ height: vspt(300), backgroundColor: 'rgb(32, 33, 41)' }}>
        {host === 'avatar' && <ShirtGenerator onSave={() => setHost(undefined)} />}
        {host === 'kit' && <KitGenerator kit={shirt(3)} onSave={() => setHost(undefined)} />}
        {host === 'logo' && <LogoEditor />}
      </View>
    </>
  );
}
