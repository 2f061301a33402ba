/*
 * Adds no state or behaviour to the SceneComponent it derives from.
 */
namespace Pending;

public class BulletMagnet : SceneComponent { }
