/*
 * Fills a grid with what the job asks for, followed by budget, ways to call, place and mail
 * addresses. The first rows come ready from jobRequirements, which combines the job with the
 * service data of the store; the others are added here, each under its own condition. The
 * approximate budget is worked out by the host and only passed along.
 */
import { Text, View } from 'react-native';

import { useServiceData } from '@/core/store';
import { layoutStyles } from '@/core/theme';
import { isNothing } from '@/domain/money';
import { jobRequirements, placeText } from '@/domain/project';
import { Fact, Heading, PlaceFact, SizeChartModal } from '@/widgets/project';

import { projectStyles } from '../styles';

import { Budget } from './Budget';
import { MailAddresses } from './MailAddresses';
import type { JobProject } from './project';

interface Props {
  project: JobProject;
  approximate: string | null;
}

export function Requirements({ project, approximate }: Props) {
  const service = useServiceData();
  // The seller's own mail address is requested here even for a dummy order, unlike in the enquiry
  // layout.
  const { job, buyer, callClient } = project;

  // Each requirement's kind is its React key, so no two rows may share one. It also picks the size
  // row, which gets the size chart beside its value.
  return (
    <>
      <Heading>Specific Requirements</Heading>
      <View style={projectStyles.grid}>
        {jobRequirements(job, service).map(({ kind, label, value }) => (
          <Fact key={kind} kind={kind} label={label === 'Sub Category' ? label : `${label}:`}>
            {kind === 'size' ? (
              <>
                <Text style={layoutStyles.regularTxtSmall}>{`${value}  `}</Text>
                <SizeChartModal />
              </>
            ) : (
              value
            )}
          </Fact>
        ))}
        {!isNothing(job.budget) && <Budget job={job} approximate={approximate} />}
        {callClient && (
          <Fact kind="call" label="Call:" onPress={callClient}>
            Click to Call
          </Fact>
        )}
        {buyer?.mobile ? (
          <Fact shape="wide" kind="call" label="Mobile Number">
            {buyer.mobile}
          </Fact>
        ) : null}
        {job.google_address !== '' && (
          <PlaceFact
            label="Location:"
            place={placeText(job)}
            blocked={project.blocked}
            showOnMap={project.showOnMap}
          />
        )}
        <MailAddresses project={project} showsOwn ownLabel="Your Email Id:" source="Job details popup" />
      </View>
    </>
  );
}
