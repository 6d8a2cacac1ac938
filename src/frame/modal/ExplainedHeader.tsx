import {
  CompetitionHeaderContainer,
  type CompetitionHeaderContainerProps,
  CompetitionInfoButton,
  ModalHeaderBar,
} from './LargeModal';

interface ExplainedHeaderProps extends Pick<CompetitionHeaderContainerProps, 'bgUri' | 'children'> {
  /** Translated. */
  title: string;
  /** The rules are open, over the modal's content. */
  hasInfo: boolean;
  showInfo: (isShown: boolean) => void;
  onClose: () => void;
}

/** The header of a modal with rules: opens them, leads back from them, and closes the modal. */
export function ExplainedHeader({ bgUri, title, hasInfo, showInfo, onClose, children }: ExplainedHeaderProps) {
  const closeInfo = () => showInfo(false);
  return (
    <CompetitionHeaderContainer
      bgUri={bgUri}
      onAndroidBackPress={hasInfo ? closeInfo : onClose}
      bar={
        <ModalHeaderBar
          title={hasInfo ? 'Info' : title}
          hasBackButton={hasInfo}
          onBackPress={closeInfo}
          onClose={onClose}
        />
      }
    >
      {children}
      {!hasInfo && <CompetitionInfoButton onPress={() => showInfo(true)} />}
    </CompetitionHeaderContainer>
  );
}
