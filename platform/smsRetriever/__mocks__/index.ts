export * from '../index.web';
