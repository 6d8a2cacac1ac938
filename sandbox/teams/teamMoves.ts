import { type Id, MessageTypes, UserEventTypes } from '../../src/protocol';
import { postMessage } from '../chat/chatMessages';
import { captainOf, nameAndLogoOf, type Club } from './clubs';
import { addEvent } from '../home/inbox';
import { leaveComingPlays } from '../match/matchRosters';
import { isBeginner, playerRecord, type Person } from '../core/people';
import { transferWindowOf } from '../core/season';
import type { World } from '../world';

/** Why a player cannot join a club, or nothing. Players without a club can join one at any time of the season. */
export function whyNotMove(world: World, person: Person, club: Club): string | undefined {
  if (club.national) return 'National teams choose their players';
  if (club.members.has(person.id)) return 'You are already playing for this team';
  if (club.members.size >= club.maxPlayers) return "This team is full and can't accept new members";
  if (person.level < club.minRequiredLevel) return 'Your level is too low for this team';
  if (world.humans.get(person.id)?.leftTeams.has(club.id)) return 'You cannot return to a team you left this season';
  if (person.clubId !== 0 && transferWindowOf(world).status === 'closed') {
    return 'You cannot join this team outside of the transfer window!';
  }
  return undefined;
}

function passOnCaptaincy(world: World, club: Club, leaving: Id): void {
  if (club.captainId !== leaving) return;
  const next = [...club.members]
    .flatMap((id) => world.people.get(id) ?? [])
    .filter((person) => !isBeginner(person))
    .sort((one, other) => Number(one.bot) - Number(other.bot) || other.level - one.level)[0];
  club.captainId = 0;
  if (next) appointCaptain(world, club, next);
}

export function appointCaptain(world: World, club: Club, person: Person): void {
  club.captainId = person.id;
  postMessage(world, club, { type: MessageTypes.NEW_CAPTAIN, user: person });
  const human = world.humans.get(person.id);
  if (human) addEvent(world, human, { type: UserEventTypes.BECAME_CAPTAIN, team: nameAndLogoOf(club) });
}

/** Removes a player from his club. The message in its chat says why. */
export function leaveClub(world: World, person: Person, messageType: number): void {
  const club = world.clubs.get(person.clubId);
  if (!club) return;
  club.members.delete(person.id);
  person.clubId = 0;
  world.humans.get(person.id)?.leftTeams.add(club.id);
  leaveComingPlays(world, club, person.id);
  postMessage(world, club, { type: messageType, user: person });
  passOnCaptaincy(world, club, person.id);
}

export function moveTo(world: World, person: Person, club: Club, messageType: number = MessageTypes.JOINED): void {
  leaveClub(world, person, MessageTypes.LEFT);
  world.clubs.forEach(({ requests }) => requests.delete(person.id));
  club.members.add(person.id);
  person.clubId = club.id;
  postMessage(world, club, { type: messageType, user: person });
}

export function approve(world: World, person: Person, club: Club): void {
  const captain = captainOf(world, club);
  moveTo(world, person, club, MessageTypes.TRANSFERRED);
  const human = world.humans.get(person.id);
  if (human && captain)
    addEvent(world, human, {
      type: UserEventTypes.APPLICATION_APPROVED,
      team: { id: club.id, ...nameAndLogoOf(club) },
      captain: playerRecord(captain),
    });
}
