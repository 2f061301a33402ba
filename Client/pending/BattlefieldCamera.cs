/*
 * A scene component whose behaviour comes wholly from its base class.
 */
namespace Pending;

public class BattlefieldCamera : SceneComponent { }
