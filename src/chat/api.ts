import { get, post } from '../core';
import type { Id } from '../protocol';

export const getChat = (teamId: Id) => get(`teams/${teamId}/chat`);
export const getOlderMessages = (teamId: Id, messageId: Id) => get(`teams/${teamId}/chat/older/${messageId}`);
export const postMessage = (teamId: Id, content: string, importantMessage: boolean) =>
  post(`teams/${teamId}/chat`, { content, importantMessage });
export const togglePin = (teamId: Id, messageId: Id) => post(`teams/${teamId}/chat/toggle-pin`, { messageId });
