/*
 * A scene component that declares nothing beyond what it inherits.
 */
namespace Pending;

public class ClientBonusBox : SceneComponent { }
