import { CompetitionRule } from '../../frame';

/** The rules of the trainings. */
export function TrainingsInfo() {
  return (
    <>
      <CompetitionRule>To be part of the Training a player must:</CompetitionRule>
      <CompetitionRule isBullet>complete all the Academies</CompetitionRule>
      <CompetitionRule isBullet>be active in the last 48 hours</CompetitionRule>
      <CompetitionRule isBullet>have an account older than 72 hours</CompetitionRule>
      <CompetitionRule>The Training takes place twice per Season, in Day 11 and Day 21.</CompetitionRule>
      <CompetitionRule>
        Inside the Training you will receive a +100% Skill boost, until the competition ends.
      </CompetitionRule>
      <CompetitionRule>
        Extra MVP Points are received when a player advances to a higher court and by the Top 10 players at the end of
        the Training.
      </CompetitionRule>
    </>
  );
}
