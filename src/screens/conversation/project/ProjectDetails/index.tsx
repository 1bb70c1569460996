/*
 * Hosts the project sheet: it gathers the open order, its job and buyer and the ways to call, and
 * bundles them into one project object for the layouts. The job decides what is shown: undefined
 * gives the loading or failure notice, null the enquiry layout, and a job with its order the job
 * layout. The map question stands beside the sheet, not in it.
 */
import { useState } from 'react';

import { ShowMessage } from '@/core/notices';
import type { OrderDetails } from '@/core/records';
import { getSeller } from '@/core/store';
import { orderNeedsCard } from '@/domain/cardOnFile';
import { useOpenOrder } from '@/screens/openOrder';
import { NotThere } from '@/widgets';
import { OverAnyScreen } from '@/widgets/overlay';
import { MapQuestion, useApproximateBudget } from '@/widgets/project';
import { hideSheet, Sheet, showSheet } from '@/widgets/sheet';

import { useCall } from '../../useCall';

import type { Reading } from './Description';
import { EnquiryLayout } from './EnquiryLayout';
import { JobLayout } from './JobLayout';
import type { Project } from './project';
import { SheetFrame } from './SheetFrame';
import { useProjectRecords } from './useProjectRecords';

const SHEET = 'project_details_actionsheet';

/**
 * Only opens the sheet, which must be mounted through ProjectDetails. An order that needs a card
 * gets a message instead.
 */
export function openProjectDetails(order: OrderDetails | undefined) {
  if (orderNeedsCard(getSeller(), order))
    ShowMessage.message('Please connect your credit card to view project details');
  else showSheet(SHEET);
}

/** Everything known about the project behind the open order, in a sheet that other screens can open too. */
export function ProjectDetails() {
  const { order, dummyOrder, paid, isOutsideMembership: blocked } = useOpenOrder();
  const { canCall, showCallModal } = useCall();
  const { job, jobLoad, buyer } = useProjectRecords(order);
  const approximate = useApproximateBudget(job?.budget, job?.currency);
  // Outlives the sheet's closing.
  const [reading, setReading] = useState<Reading>('whole');
  // A text here opens the map question, and closing that sets it back to undefined.
  const [place, setPlace] = useState<string>();

  const project: Project = {
    order,
    buyer,
    dummyOrder,
    blocked,
    paid,
    callClient: canCall ? showCallModal : undefined,
    // The place is set only after the sheet has finished hiding, so the question doesn't come up
    // while the sheet is still open.
    showOnMap: (text) => void hideSheet(SHEET).then(() => setPlace(text)),
  };

  return (
    <OverAnyScreen value>
      <Sheet id={SHEET} label="Project Details" draggable={false}>
        {(_, close) => (
          <SheetFrame onClose={close}>
            {job === undefined ? (
              <NotThere {...jobLoad} failed="The project could not be loaded." picture={null} />
            ) : job && order ? (
              <JobLayout
                project={{ ...project, job, order }}
                approximate={approximate}
                reading={reading}
                setReading={setReading}
              />
            ) : (
              <EnquiryLayout project={project} />
            )}
          </SheetFrame>
        )}
      </Sheet>
      <MapQuestion place={place} onClose={() => setPlace(undefined)} />
    </OverAnyScreen>
  );
}
