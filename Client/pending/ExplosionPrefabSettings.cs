/*
 * A scene component that declares no settings of its own.
 */
namespace Pending;

public class ExplosionPrefabSettings : SceneComponent { }
