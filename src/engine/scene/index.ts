export * from './scene.ts';
export * from './sceneManager.ts';
export * from './scope.ts';
