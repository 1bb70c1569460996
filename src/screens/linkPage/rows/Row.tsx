import { Text } from 'react-native';

import { layoutStyles } from '@/core/theme';
import { PencilIcon } from '@/icons';
import { IconButton } from '@/widgets';

import { RowCard, type RowProps } from './RowCard';

const Line = ({ label, text }: { label: string; text: string | null | undefined }) => (
  <Text numberOfLines={1} style={layoutStyles.regularTxtSmall}>
    <Text style={layoutStyles.semiBoldTxt}>{label}: </Text>
    {text}
  </Text>
);

export function Row({ onEdit, ...props }: RowProps & { onEdit: () => void }) {
  const { type, title, link } = props.row;

  return (
    <RowCard
      {...props}
      action={
        <IconButton label={`Edit ${title}`} hitSlop={10} onPress={onEdit}>
          <PencilIcon width={20} height={20} />
        </IconButton>
      }
    >
      {type === 'heading' ? (
        <Line label="Heading" text={title} />
      ) : (
        <>
          <Line label="Title" text={title} />
          <Line label="Link" text={link} />
        </>
      )}
    </RowCard>
  );
}
