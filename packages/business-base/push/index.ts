export const useAliCloudPush = () => ({initPush: async () => {}, acceptNotice: () => {}})
