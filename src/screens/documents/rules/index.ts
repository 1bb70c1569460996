export * from './changes';
export * from './payments';
export * from './price';
export * from './unsaved';
export * from './written';
