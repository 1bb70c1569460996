import { layoutStyles } from '@/core/theme';
import { CentredText } from '@/widgets';

interface Props {
  title: string;
  info?: string;
}

/** Says in the middle of a page what it is for. */
export const PageTitle = ({ title, info }: Props) => (
  <>
    <CentredText accessibilityRole="header" style={layoutStyles.pageTitleText}>
      {title}
    </CentredText>
    {info && <CentredText style={layoutStyles.pageTitleInfoText}>{info}</CentredText>}
  </>
);
