export * from './scene';
export * from './sceneManager';
export * from './scope';
