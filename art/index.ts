import { writeTable } from './table';

writeTable();
