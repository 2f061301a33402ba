/*
 * An empty class; both SelectMainMenu overloads are extensions in WindowsPending.
 */
namespace Pending;

public class GUIMainWindowHelper { }
