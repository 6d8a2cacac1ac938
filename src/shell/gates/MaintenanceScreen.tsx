import { useState } from 'react';
import { BASE_URL, createStyles, dispatch, http, SHARE_LINKS, toggleIsMaintenance, useTimeout } from '../../core';
import { Dialog } from '../../frame';
import { openLink } from '../../platform/links';
import { AppStateHandler, Button, Translation } from '../../ui';
import { DialogLayer } from './DialogLayer';
import { GateBackground } from './GateBackground';

const CHECK_PERIOD = 30_000;
const CHECK_ON_RETURN = 100;

/** Checks regularly, and soon after the player returns, whether the server is back. */
const useMaintenanceCheck = () => {
  const [check, setCheck] = useState({ delay: CHECK_PERIOD });
  const ask = () =>
    http.get(BASE_URL, { responseType: 'text' }).then(
      () => dispatch(toggleIsMaintenance(false)),
      () => setCheck((latest) => (latest === check ? { delay: CHECK_PERIOD } : latest)),
    );
  useTimeout(ask, check.delay, check);
  return () => setCheck({ delay: CHECK_ON_RETURN });
};

export function MaintenanceScreen() {
  const styles = useStyles();
  const checkSoon = useMaintenanceCheck();
  return (
    <GateBackground>
      <AppStateHandler onAppResume={checkSoon} />
      <DialogLayer>
        <Dialog title="MAINTENANCE" picture="bg_maintenance" footerStyles={styles.footer}>
          <Translation textStyles={styles.promise}>WE'LL BE BACK SOON</Translation>
          {SHARE_LINKS.facebookPage !== '' && (
            <>
              <Translation textStyles={styles.text}>Stay in touch with us on our Facebook Page!</Translation>
              <Button propStyles={styles.button} onPress={() => openLink(SHARE_LINKS.facebookPage)}>
                GO
              </Button>
            </>
          )}
        </Dialog>
      </DialogLayer>
    </GateBackground>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  footer: { justifyContent: 'flex-start', paddingTop: vspt(8) },
  promise: text.h7,
  text: { ...text.p7, marginTop: vspt(3), marginBottom: vspt(8) },
  button: { width: hspt(120), height: vspt(23) },
}));
