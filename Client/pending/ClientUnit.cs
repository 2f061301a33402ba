/*
 * Derives from SceneComponent directly, not from ClientEntity, and adds nothing.
 */
namespace Pending;

public class ClientUnit : SceneComponent { }
