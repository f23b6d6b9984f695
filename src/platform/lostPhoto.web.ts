/** A browser keeps the page while the camera is open. */
export const leaveTrace = <Photo>(takePhoto: () => Promise<Photo>): Promise<Photo> => takePhoto();

export const getLostPhoto = () => null;
