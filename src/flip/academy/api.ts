import { get, post } from '../../core';
import type { Id } from '../../protocol';

export const getAcademy = (id: Id) => get(`academy-training/${id}`);
export const collectAcademy = (id: Id) => post(`academy-training/${id}/reward`);
