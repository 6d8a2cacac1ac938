import { answerOf } from './standIn';

export const getEnv = async () => answerOf('env') ?? '';
