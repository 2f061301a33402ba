/*
 * Can be instantiated despite its name; adds nothing to SceneComponent.
 */
namespace Pending;

public class AbstractClientWeapon : SceneComponent { }
