import type { ReactNode } from 'react';
import { useAppSelector } from '../core';
import { SlidingPage } from '../ui';
import { innermostPage, type PageFlag } from './pages';

interface ProfilePageProps {
  flag: PageFlag;
  children: () => ReactNode;
}

/** A page over the profile, open while its flag is set. */
export function ProfilePage({ flag, children }: ProfilePageProps) {
  const isOpen = useAppSelector(({ playerProfile }) => Boolean(playerProfile[flag]));
  const isCovered = useAppSelector((state) => innermostPage(state)?.flag !== flag);
  return (
    <SlidingPage subject={isOpen} isCovered={isCovered}>
      {children}
    </SlidingPage>
  );
}
