/*
 * Holds a ChooseWindow that must be assigned before use: it starts null.
 */
namespace Pending;

public class LogonScreen : SceneComponent { public GUIChooseWindow ChooseWindow = null!; }
