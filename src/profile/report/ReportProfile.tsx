import { useState } from 'react';
import { View } from 'react-native';
import { carryOut, createStyles, dispatch, readState, showRefusal, useAppSelector, useBusy } from '../../core';
import { Button, Checkbox, GlowAlert, hairline, SlidingPage, Translation } from '../../ui';
import { sendReport } from '../api';
import { REPORTS, type ReportType } from './reports';

const CONDITIONS = [
  'I am aware that sending false report may lead to actions being taken against my account.',
  'I am aware that when submitting a report, my account will also be investigated to make sure that I follow the rules.',
] as const;
type Condition = (typeof CONDITIONS)[number];

interface ReportProfileConditionProps {
  condition: Condition;
  isChecked: boolean;
  onPress: () => void;
}

function ReportProfileCondition({ condition, isChecked, onPress }: ReportProfileConditionProps) {
  const styles = useStyles();
  return (
    <View style={styles.condition}>
      <Checkbox isChecked={isChecked} onPress={onPress} label={condition} />
      <View style={styles.conditionText}>
        <Translation textStyles={styles.text} numberOfLines={4} adjustsFontSizeToFit>
          {condition}
        </Translation>
      </View>
    </View>
  );
}

interface PageProps {
  type: ReportType;
  onResponse: (response: string) => void;
}

function ReportForm({ type, onResponse }: PageProps) {
  const styles = useStyles();
  const { title, nameOf, reportOf, close } = REPORTS[type];
  // Kept in state, so that the name stays while the page slides away.
  const [name] = useState(useAppSelector(nameOf));
  const [agreed, setAgreed] = useState<readonly Condition[]>([]);
  const isReady = agreed.length === CONDITIONS.length;

  const toggle = (condition: Condition) =>
    setAgreed(agreed.includes(condition) ? agreed.filter((each) => each !== condition) : [...agreed, condition]);

  const { isBusy, run: send } = useBusy(async () => {
    const report = reportOf(readState());
    const thank = () => onResponse('Your report was successfully submitted!');
    const done = await carryOut({
      // Only a few are allowed each day: whoever presses again means the same one.
      name: `report ${JSON.stringify(report)}`,
      request: () => sendReport(report),
      complain: (refusal, page, isAnswer) =>
        isAnswer && page.isOpen() ? onResponse(refusal.error) : showRefusal(refusal, page),
      onLate: thank,
    });
    if (done) thank();
  });

  return (
    <>
      <Translation textContainer values={{ name: name ?? '' }} textStyles={styles.title}>
        {title}
      </Translation>
      {CONDITIONS.map((condition) => (
        <ReportProfileCondition
          key={condition}
          condition={condition}
          isChecked={agreed.includes(condition)}
          onPress={() => toggle(condition)}
        />
      ))}
      <GlowAlert propStyles={styles.alert}>
        <Translation textStyles={styles.text} numberOfLines={1} adjustsFontSizeToFit>
          A player can send a total of 3 reports per day.
        </Translation>
      </GlowAlert>
      <View style={styles.actions}>
        <Button color="grey" onPress={() => dispatch(close())} propStyles={styles.button}>
          CANCEL
        </Button>
        <Button
          color={isReady ? 'orange' : 'disabled'}
          isDisabled={!isReady}
          isLoading={isBusy}
          onPress={send}
          captionStyles={styles.report}
          propStyles={styles.button}
        >
          Report
        </Button>
      </View>
    </>
  );
}

function ReportResponse({ type, response }: { type: ReportType; response: string }) {
  const styles = useStyles();
  return (
    <View style={styles.response}>
      <Translation textStyles={styles.title}>{response}</Translation>
      <Button onPress={() => dispatch(REPORTS[type].close())} propStyles={styles.button}>
        OK
      </Button>
    </View>
  );
}

function ReportPage({ type }: { type: ReportType }) {
  const styles = useStyles();
  const [response, setResponse] = useState('');
  return (
    <View style={styles.page}>
      {response ? (
        <ReportResponse type={type} response={response} />
      ) : (
        <ReportForm type={type} onResponse={setResponse} />
      )}
    </View>
  );
}

/** The report page, which covers the reported profile. */
export function ReportProfile({ type }: { type: ReportType }) {
  const isOpen = useAppSelector(REPORTS[type].isOpen);
  return <SlidingPage subject={isOpen}>{() => <ReportPage type={type} />}</SlidingPage>;
}

const useStyles = createStyles(({ vspt, hspt, text, MODAL_HEADER_BAR_HEIGHT }) => ({
  page: { flex: 1, width: '100%', paddingTop: MODAL_HEADER_BAR_HEIGHT + vspt(12), paddingHorizontal: hspt(14) },
  title: { ...text.p6, marginBottom: vspt(8), textAlign: 'center' },
  condition: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: vspt(8),
    borderBottomWidth: hairline,
    borderBottomColor: 'rgba(172, 172, 172, 0.25)',
  },
  conditionText: { flex: 1, marginLeft: hspt(14) },
  text: { ...text.p8, textAlign: 'left' },
  alert: { marginTop: vspt(12) },
  actions: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: hspt(12),
    paddingBottom: vspt(12),
  },
  button: { width: hspt(146), height: vspt(22) },
  report: { ...text.h7small, textTransform: 'uppercase' },
  response: { flex: 1, alignItems: 'center', justifyContent: 'center' },
}));
