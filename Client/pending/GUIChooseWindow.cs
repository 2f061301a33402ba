/*
 * ShowChooseOkOrCancel returns at once and calls none of its four callbacks.
 */
namespace Pending;

public class GUIChooseWindow : SceneComponent { public void ShowChooseOkOrCancel(string a, string b, bool c, Action? d, Action? e, Action? f, Action? g, bool h, string i, string j) { } }
