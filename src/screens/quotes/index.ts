export { AddDocument } from './AddDocument';
export { DocumentView } from './editor';
export { documentsOf } from './editor/documentsOf';
export { OlderDocuments } from './list';
export { renewPapers } from './papers';
export { useDocuments } from './useDocuments';
export { useQuoteEditor } from './useQuoteEditor';
