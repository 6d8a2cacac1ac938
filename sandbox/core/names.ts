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

/** Four colours that look good together: main colour, second colour, symbol or text, outline. */
export type Colours = readonly [number, number, number, number];

export const CLUBS: readonly { name: string; flag: Country; symbol: number; colours: Colours }[] = [
  { name: 'Harbor Kings', flag: 'us', symbol: 8, colours: [11, 7, 3, 1] },
  { name: 'Carpathian Wolves', flag: 'ro', symbol: 4, colours: [5, 11, 3, 1] },
  { name: 'Sierra Falcons', flag: 'es', symbol: 5, colours: [4, 7, 3, 1] },
  { name: 'Rhine Rockets', flag: 'de', symbol: 18, colours: [1, 6, 3, 6] },
  { name: 'Danube Dragons', flag: 'rs', symbol: 19, colours: [8, 7, 3, 1] },
  { name: 'Amber Storm', flag: 'lt', symbol: 9, colours: [6, 1, 3, 1] },
  { name: 'Lagoon Lions', flag: 'it', symbol: 3, colours: [13, 11, 3, 11] },
  { name: 'Alpine Comets', flag: 'fr', symbol: 15, colours: [12, 3, 7, 11] },
  { name: 'Aegean Titans', flag: 'gr', symbol: 20, colours: [3, 12, 5, 11] },
  { name: 'Manila Hoops', flag: 'ph', symbol: 16, colours: [5, 1, 3, 1] },
  { name: 'Bosphorus Bulls', flag: 'tr', symbol: 7, colours: [1, 5, 3, 5] },
  { name: 'Rio Thunder', flag: 'br', symbol: 9, colours: [8, 10, 7, 1] },
  { name: 'Northside Owls', flag: 'us', symbol: 1, colours: [14, 15, 7, 1] },
  { name: 'Black Sea Pirates', flag: 'ro', symbol: 12, colours: [1, 13, 3, 13] },
  { name: 'Costa Sol Giants', flag: 'es', symbol: 14, colours: [6, 11, 3, 11] },
  { name: 'Hamburg Anchors', flag: 'de', symbol: 12, colours: [3, 5, 11, 1] },
  { name: 'Belgrade Bridges', flag: 'rs', symbol: 2, colours: [11, 5, 3, 3] },
  { name: 'Baltic Bears', flag: 'lt', symbol: 6, colours: [8, 3, 7, 1] },
  { name: 'Vesuvio Flames', flag: 'it', symbol: 10, colours: [4, 6, 7, 1] },
  { name: 'Marseille Sailors', flag: 'fr', symbol: 17, colours: [11, 13, 3, 1] },
  { name: 'Spartan Guard', flag: 'gr', symbol: 13, colours: [4, 13, 3, 1] },
  { name: 'Cebu Volcanoes', flag: 'ph', symbol: 10, colours: [1, 16, 7, 16] },
  { name: 'Ankara Eagles', flag: 'tr', symbol: 5, colours: [14, 7, 3, 1] },
  { name: 'Sao Paulo Jets', flag: 'br', symbol: 11, colours: [12, 7, 3, 11] },
];

const FORBIDDEN = ['admin', 'hoopvale', 'idiot', 'damn'];

export const isForbidden = (name: string) => FORBIDDEN.some((word) => name.toLowerCase().includes(word));

export const isWellFormed = (name: string, longest: number) =>
  name.trim().length >= 2 && name.length <= longest && /^[\p{L}\p{M}\p{N} ]+$/u.test(name);
