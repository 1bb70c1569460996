import { layoutStyles } from '@/core/theme';
import { CentredText } from '@/widgets';

/** What stands in the area that takes the pictures of a finished job. */
export const UploadPrompt = ({ text }: { text: string }) => (
  <>
    <CentredText style={[layoutStyles.regularTxtSmall, layoutStyles.semiBoldTxt]}>
      Click to add file to this area to upload
    </CentredText>
    <CentredText style={layoutStyles.regularTxtExtraSmall}>{text}</CentredText>
  </>
);

export const FINISHED_WORK =
  "We'd love to see what you have created, please share the final artwork images. We also love WIP shots and photos of the artwork with you in it.";
