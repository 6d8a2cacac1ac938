import { useAppSelector } from '../../../core';
import { AcademyCard } from './AcademyCard';

/** The academies of a new player, up to his first match and training. */
export function Academies() {
  const academies = useAppSelector(({ homeScreen }) => homeScreen.academies);
  return academies.map((academy) => <AcademyCard key={academy.id} academy={academy} />);
}
