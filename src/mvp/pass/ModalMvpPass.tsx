import { useAppSelector, useSpecialSeasonImage } from '../../core';
import { CommonModalBgContainer } from '../../frame';
import { FooterEnergyInfo, MvpPassBottomBar } from './MvpPassFooter';
import { MvpPassFrame } from './MvpPassFrame';

/** The benefits of this season's pass. */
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
