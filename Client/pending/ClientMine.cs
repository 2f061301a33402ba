/*
 * Declares no members, so its behaviour is that of SceneComponent.
 */
namespace Pending;

public class ClientMine : SceneComponent { }
