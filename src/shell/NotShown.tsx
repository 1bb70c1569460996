import { EmptyPage, BusyButton } from '@/widgets';

interface Props {
  again: () => void;
  /** Missing where there is no way back. */
  back?: () => void;
}

/** In place of a screen that can't be drawn. */
export const NotShown = ({ again, back }: Props) => (
  <EmptyPage
    title="This page could not be shown."
    text="The rest of the app works as before."
    onRetry={again}
  >
    {back && <BusyButton label="Go back" variant="btnSecondary" onPress={back} />}
  </EmptyPage>
);
