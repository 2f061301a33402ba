/*
 * A scene component with inherited behaviour only and no own state.
 */
namespace Pending;

public class ClientFlag : SceneComponent { }
