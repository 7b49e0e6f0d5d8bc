import settings from '../../settings.json';

export type EnvironmentName = keyof typeof settings.environments;
export type Environment = (typeof settings.environments)[EnvironmentName];

/** Names the running script build: "v" and this label is what the outside sees. */
export const codepushLabel: string = settings.codepushLabel;

/** What the launch record of a root view has chosen, for the whole process. */
class Configuration {
  activeEnv: EnvironmentName = 'production';
  activeConfig: Environment = { ...settings.environments.production };
  isDebug = false;

  /** Any name but "staging" means production, so that an unknown one can't stop the start. */
  setActiveEnv(name: string | null | undefined) {
    this.activeEnv = name === 'staging' ? 'staging' : 'production';
    this.activeConfig = { ...settings.environments[this.activeEnv] };
  }

  /** A debug launch talks to the chosen servers, but takes its script updates from staging. */
  setIsDebug(flag: unknown) {
    this.isDebug = Boolean(flag);
    if (flag !== true) return;
    const { androidCodePushDeploymentKey, iosCodePushDeploymentKey } =
      settings.environments.staging;
    Object.assign(this.activeConfig, { androidCodePushDeploymentKey, iosCodePushDeploymentKey });
  }
}

export const config = new Configuration();
