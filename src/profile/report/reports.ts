import { REPORT_TYPES, setChatMessageReport, toggleTeamProfileReport } from '../../core';
import type { RootState } from '../../store';
import type { Report } from '../api';
import { togglePlayerProfileReport } from '../playerProfile.slice';

export type ReportType = (typeof REPORT_TYPES)[keyof typeof REPORT_TYPES];

interface ReportKind {
  title: string;
  isOpen: (state: RootState) => boolean;
  nameOf: (state: RootState) => string | undefined;
  reportOf: (state: RootState) => Report;
  close: () => { type: string };
}

const { userName, teamName, chatMessage } = REPORT_TYPES;

/** Everything that can be reported. */
export const REPORTS: Record<ReportType, ReportKind> = {
  [userName]: {
    title: 'REPORT <b>#name#</b> for an Offensive Username?',
    isOpen: ({ playerProfile }) => playerProfile.reportProfile,
    nameOf: ({ playerProfile }) => playerProfile.user.playerUsername,
    reportOf: ({ playerProfile }) => ({ type: userName, userId: playerProfile.user.id }),
    close: () => togglePlayerProfileReport(false),
  },
  [teamName]: {
    title: 'REPORT <b>#name#</b> for an Offensive Team Name?',
    isOpen: ({ teamProfile }) => teamProfile.reportProfile,
    nameOf: ({ teamProfile }) => teamProfile.team.name,
    reportOf: ({ teamProfile }) => ({ type: teamName, teamId: teamProfile.team.id }),
    close: () => toggleTeamProfileReport(false),
  },
  [chatMessage]: {
    title: 'REPORT <b>#name#</b> for an Offensive Behavior in Chat?',
    isOpen: ({ chat }) => chat.reportMessage !== null,
    nameOf: ({ chat }) => chat.reportMessage?.userName,
    reportOf: ({ chat: { reportMessage } }) => ({
      type: chatMessage,
      userId: reportMessage?.userId,
      content: reportMessage?.content,
    }),
    close: () => setChatMessageReport(null),
  },
};
