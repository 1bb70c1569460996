/*
 * Lays out a project that has a job: title, artist lines, status, commission, description, poster,
 * shipping, requirements and reference images, in that order. It settles what may be read of the
 * title and description, and passes the project on to sections that apply their own conditions.
 * The reading state passes through to the description and is kept by the host.
 */
import { Text, View } from 'react-native';

import { useSeller } from '@/core/store';
import { layoutStyles } from '@/core/theme';
import { readsAnyJob } from '@/domain/jobFacts';
import { isArchived, masked } from '@/domain/orderFacts';
import { plainText } from '@/domain/project';
import { linksOf, ShowAttachment } from '@/screens/attachments';
import { Heading } from '@/widgets/project';

import { OrderCommission } from '../OrderCommission';
import { RenderNumberOfArtist } from '../RenderNumberOfArtist';
import { projectStyles } from '../styles';

import { Description, type Reading } from './Description';
import { JobStatus } from './JobStatus';
import { PostedBy } from './PostedBy';
import type { JobProject } from './project';
import { Requirements } from './Requirements';
import { ShippingDetails } from './ShippingDetails';

interface Props {
  project: JobProject;
  /** The budget in the seller's currency. */
  approximate: string | null;
  reading: Reading;
  setReading: (reading: Reading) => void;
}

export function JobLayout({ project, approximate, reading, setReading }: Props) {
  const { job, order, blocked } = project;
  // Looser than blocked: a seller for whom readsAnyJob holds sees the title and description of a
  // blocked order in clear. The poster, the artist lines and the pictures still go by blocked
  // alone.
  const hidden = useSeller((seller) => blocked && !readsAnyJob(seller));
  // An empty project name counts as missing too, so the category name takes its place.
  const title = job.project_name || job.category_name || '';
  // The number of pictures is also the key of ShowAttachment: going from two to three mounts a new
  // one, while a change that keeps the number updates the one in place.
  const pictures = linksOf(job.images);

  return (
    <>
      <Text accessibilityRole="header" style={projectStyles.title}>
        {hidden ? masked(title) : plainText(title)}
      </Text>
      <RenderNumberOfArtist
        order={order}
        source="actionSheet"
        isOutsideMembership={blocked}
        style={projectStyles.artists}
      />
      {order.type_of_order !== 'send_message' && <JobStatus job={job} />}
      <OrderCommission order={order} />
      <Description project={project} hidden={hidden} reading={reading} setReading={setReading} />
      <PostedBy project={project} />
      <ShippingDetails project={project} />
      <View style={layoutStyles.dividerLine} />
      <Requirements project={project} approximate={approximate} />
      {!blocked && !isArchived(order) && pictures.length > 0 && (
        <>
          <View style={layoutStyles.dividerLine} />
          <Heading>Reference Images</Heading>
          <View style={projectStyles.grid}>
            <ShowAttachment key={pictures.length} arrayOfAttachments={pictures} />
          </View>
        </>
      )}
    </>
  );
}
