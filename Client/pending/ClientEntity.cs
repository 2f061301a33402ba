/*
 * Derives from SceneComponent without implementing the IClientEntity interface.
 */
namespace Pending;

public class ClientEntity : SceneComponent { }
