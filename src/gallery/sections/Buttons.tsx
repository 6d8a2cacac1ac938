import { useState } from 'react';
import { useAppSelector, useScale } from '../../core';
import {
  BackButton,
  BTN_COLORS,
  Button,
  type ButtonColor,
  Checkbox,
  EditButton,
  InfoButton,
  SectionTab,
  TrackingPoints,
  withCollectTriggerLayout,
  XIcon,
} from '../../ui';
import { Shelf } from '../Shelf';

const colors = Object.keys(BTN_COLORS) as ButtonColor[];
const CollectButton = withCollectTriggerLayout(Button);
const tabs = ['SQUAD', 'TRANSFERS', 'A LONG CAPTION', 'CLOSED'];

export function Buttons() {
  const { vspt, hspt } = useScale();
  const [tab, setTab] = useState('SQUAD');
  const [isChecked, setIsChecked] = useState(true);
  const [page, setPage] = useState(1);
  const [presses, setPresses] = useState(0);
  const start = useAppSelector(({ animatedItems }) => animatedItems.triggerItemLayout);
  return (
    <>
      <Shelf name={`Colours (pressed ${presses} times)`}>
        {colors.map((color) => (
          <Button key={color} color={color} onPress={() => setPresses(presses + 1)}>
            {color.toUpperCase()}
          </Button>
        ))}
      </Shelf>
      <Shelf name="States and shapes">
        <Button animated>COLLECT</Button>
        <Button isLoading>COLLECT</Button>
        <Button isDisabled color="disabled">
          DISABLED
        </Button>
        <Button borderRadius="normal">NORMAL</Button>
        <Button borderRadius="large" propStyles={{ width: hspt(220), height: vspt(26) }}>
          LARGE
        </Button>
        <Button>A CAPTION THAT HAS TO SHRINK</Button>
        <Button borderBottomWidth={0}>NO BAND</Button>
        <Button label="Close" color="grey" propStyles={{ width: vspt(18), height: vspt(17) }}>
          <XIcon propStyles={{ height: vspt(8) }} />
        </Button>
      </Shelf>
      <Shelf name={`Rewards fly from ${Math.round(start.pageX)}, ${Math.round(start.pageY)}`}>
        <CollectButton color="green" onPress={() => setPresses(presses + 1)}>
          COLLECT ALL
        </CollectButton>
      </Shelf>
      <Shelf name="Tabs" style={{ gap: 0 }}>
        {tabs.map((name) => (
          <SectionTab
            key={name}
            tab={name}
            isActive={tab === name}
            isDisabled={name === 'CLOSED'}
            hasAlert={name === 'TRANSFERS'}
            onPress={setTab}
          >
            {name}
          </SectionTab>
        ))}
      </Shelf>
      <Shelf name="Small buttons">
        <EditButton />
        <EditButton isDisabled />
        <InfoButton />
        <Checkbox label="Agree" isChecked={isChecked} onPress={() => setIsChecked(!isChecked)} />
        <Checkbox label="Disagree" isChecked={!isChecked} onPress={() => setIsChecked(!isChecked)} />
        <BackButton propStyles={{ position: 'relative', height: vspt(25) }} />
        <BackButton isDisabled propStyles={{ position: 'relative', height: vspt(25) }} />
      </Shelf>
      <Shelf name="Pages" style={{ justifyContent: 'center' }}>
        <TrackingPoints slides={4} scrollIndex={page} onPressTrackingPoint={setPage} />
      </Shelf>
    </>
  );
}
