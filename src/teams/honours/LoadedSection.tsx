import type { ReactNode } from 'react';
import { dispatch, readState, updateDataLoaded, useAppSelector, useLoad } from '../../core';
import { LoadFailure } from '../../frame';
import { LoadingContainer } from '../../ui';
import { isOnShow } from '../isOnShow';

export interface LoadedSectionProps<Answer> {
  /** The caption of the tab. */
  name: string;
  request: (teamId: number) => Promise<Answer>;
  store: (answer: Answer) => void;
  children: ReactNode;
}

/** A tab whose data is asked for once while the team's profile is open, and kept also if it arrives behind another tab. */
export function LoadedSection<Answer>({ name, request, store, children }: LoadedSectionProps<Answer>) {
  const teamId = useAppSelector(({ teamProfile }) => teamProfile.team.id ?? 0);
  const isLoaded = useAppSelector(({ teamProfile }) => teamProfile.dataLoaded.includes(name));

  const load = async () => {
    const answer = await request(teamId);
    if (!isOnShow(teamId)) return;
    store(answer);
    dispatch(updateDataLoaded([...readState().teamProfile.dataLoaded, name]));
  };
  const { hasFailed, loadAgain } = useLoad(isLoaded ? 0 : teamId, { request: load });

  if (isLoaded) return children;
  return hasFailed ? <LoadFailure onRetry={loadAgain} /> : <LoadingContainer />;
}
