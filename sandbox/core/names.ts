import type { Country } from '../../src/protocol';

export const COUNTRIES: readonly { id: number; flag: Country; name: string; people: readonly string[] }[] = [
  { id: 1, flag: 'us', name: 'United States', people: ['Marcus', 'Tyrell', 'Jalen', 'Brooke', 'Devin', 'Kayla'] },
  { id: 2, flag: 'ro', name: 'Romania', people: ['Andrei', 'Ioana', 'Mihai', 'Radu', 'Elena', 'Vlad'] },
  { id: 3, flag: 'es', name: 'Spain', people: ['Pablo', 'Lucia', 'Sergio', 'Carmen', 'Alvaro', 'Nuria'] },
  { id: 4, flag: 'de', name: 'Germany', people: ['Jonas', 'Lena', 'Moritz', 'Hannah', 'Finn', 'Greta'] },
  { id: 5, flag: 'rs', name: 'Serbia', people: ['Nikola', 'Milica', 'Bogdan', 'Jovana', 'Vuk', 'Marko'] },
  { id: 6, flag: 'lt', name: 'Lithuania', people: ['Domantas', 'Ruta', 'Jonas', 'Egle', 'Tomas', 'Lukas'] },
  { id: 7, flag: 'fr', name: 'France', people: ['Mathieu', 'Chloe', 'Killian', 'Manon', 'Hugo', 'Ines'] },
  { id: 8, flag: 'it', name: 'Italy', people: ['Luca', 'Giulia', 'Matteo', 'Sofia', 'Danilo', 'Chiara'] },
  { id: 9, flag: 'gr', name: 'Greece', people: ['Yannis', 'Eleni', 'Kostas', 'Thanasis', 'Maria', 'Nikos'] },
  { id: 10, flag: 'ph', name: 'Philippines', people: ['Jayson', 'Althea', 'Kiefer', 'Bea', 'Paolo', 'Trisha'] },
  { id: 11, flag: 'tr', name: 'Turkey', people: ['Cedi', 'Elif', 'Emre', 'Zeynep', 'Kerem', 'Deniz'] },
  { id: 12, flag: 'br', name: 'Brazil', people: ['Thiago', 'Larissa', 'Caio', 'Bianca', 'Rafael', 'Joana'] },
];

export const SURNAME_MARKS = ['', '', '', ' B', ' K', ' M', ' R', ' S', ' V', '7', '11', '23', '24', '99', ' Jr'];

export const CLUBS: readonly (readonly [name: string, flag: Country])[] = [
  ['Harbor Kings', 'us'],
  ['Carpathian Wolves', 'ro'],
  ['Sierra Falcons', 'es'],
  ['Rhine Rockets', 'de'],
  ['Danube Hawks', 'rs'],
  ['Amber Storm', 'lt'],
  ['Lagoon Lions', 'it'],
  ['Alpine Comets', 'fr'],
  ['Aegean Titans', 'gr'],
  ['Manila Sharks', 'ph'],
  ['Bosphorus Bulls', 'tr'],
  ['Rio Thunder', 'br'],
  ['Northside Owls', 'us'],
  ['Black Sea Pirates', 'ro'],
  ['Costa Sol Giants', 'es'],
  ['Hamburg Anchors', 'de'],
  ['Belgrade Foxes', 'rs'],
  ['Baltic Bears', 'lt'],
  ['Vesuvio Flames', 'it'],
  ['Marseille Waves', 'fr'],
  ['Spartan Guard', 'gr'],
  ['Cebu Volcanoes', 'ph'],
  ['Ankara Eagles', 'tr'],
  ['Sao Paulo Jets', 'br'],
];

const FORBIDDEN = ['admin', 'hoopvale', 'idiot', 'damn'];

export const isForbidden = (name: string) => FORBIDDEN.some((word) => name.toLowerCase().includes(word));

export const isWellFormed = (name: string, longest: number) =>
  name.trim().length >= 2 && name.length <= longest && /^[\p{L}\p{M}\p{N} ]+$/u.test(name);
