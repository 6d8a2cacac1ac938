import { createReducer } from '@reduxjs/toolkit';
import { nationalChatActions } from '../core/actions/chat';
import { addTeamChat, emptyTeamChat } from './teamChat';

export const wncChatReducer = createReducer(emptyTeamChat, (builder) => addTeamChat(builder, nationalChatActions));
