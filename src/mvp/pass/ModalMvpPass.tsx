import { useAppSelector, useSpecialSeasonImage } from '../../core';
import { CommonModalBgContainer } from '../../frame';
import { FooterEnergyInfo, MvpPassBottomBar } from './MvpPassFooter';
import { MvpPassFrame } from './MvpPassFrame';

/** What the pass of this season opens. */
export function ModalMvpPass() {
  const picture = useSpecialSeasonImage('bg_mvp_pass');
  const hasMvpPass = useAppSelector(({ userAccount }) => userAccount.hasMvpPass);
  return (
    <MvpPassFrame
      headline={hasMvpPass ? '<b>EXCLUSIVE</b> REWARDS UNLOCKED' : 'UNLOCK <b>EXCLUSIVE</b> SPECIAL REWARDS!'}
    >
      <CommonModalBgContainer bgUri={picture} />
      <FooterEnergyInfo />
      <MvpPassBottomBar />
    </MvpPassFrame>
  );
}
