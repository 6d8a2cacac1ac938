import {
  CompetitionHeaderContainer,
  type CompetitionHeaderContainerProps,
  CompetitionInfoButton,
  ModalHeaderBar,
} from './LargeModal';

interface ExplainedHeaderProps extends Pick<CompetitionHeaderContainerProps, 'bgUri' | 'children'> {
  /** Translated. */
  title: string;
  /** The rules cover what the modal shows. */
  hasInfo: boolean;
  showInfo: (isShown: boolean) => void;
  onClose: () => void;
}

/** The header of a modal with rules of its own: into them, back from them, and out of the modal. */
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
