/** A module must offer the browser what it offers phones. The compiler checks it here; nothing of this runs. */
type Same<Phone, Browser extends Phone> = [Phone, Browser];

export type Checked = [
  Same<typeof import('./appState'), typeof import('./appState.web')>,
  Same<typeof import('./appleSignIn'), typeof import('./appleSignIn.web')>,
  Same<typeof import('./back'), typeof import('./back.web')>,
  Same<typeof import('./clipboard'), typeof import('./clipboard.web')>,
  Same<typeof import('./crashReporter'), typeof import('./crashReporter.web')>,
  Same<typeof import('./documents'), typeof import('./documents.web')>,
  Same<typeof import('./drawing'), typeof import('./drawing.web')>,
  Same<typeof import('./googleSignIn'), typeof import('./googleSignIn.web')>,
  Same<typeof import('./line'), typeof import('./line.web')>,
  Same<typeof import('./links'), typeof import('./links.web')>,
  Same<typeof import('./MapView'), typeof import('./MapView.web')>,
  Same<typeof import('./messenger'), typeof import('./messenger.web')>,
  Same<typeof import('./network'), typeof import('./network.web')>,
  Same<typeof import('./PdfPage'), typeof import('./PdfPage.web')>,
  Same<typeof import('./permissions'), typeof import('./permissions.web')>,
  Same<typeof import('./photos'), typeof import('./photos.web')>,
  Same<typeof import('./platform'), typeof import('./platform.web')>,
  Same<typeof import('./push'), typeof import('./push.web')>,
  Same<typeof import('./sandbox'), typeof import('./sandbox.web')>,
  Same<typeof import('./secureStore'), typeof import('./secureStore.web')>,
  Same<typeof import('./sendFile'), typeof import('./sendFile.web')>,
  Same<typeof import('./share'), typeof import('./share.web')>,
  Same<typeof import('./splash'), typeof import('./splash.web')>,
  Same<typeof import('./WebPage'), typeof import('./WebPage.web')>,
];
