/*
 * Shows message boxes through the window manager and reports which button was pressed. The shorter
 * Show methods fill in defaults and end in the full one, which packs text, buttons and callback
 * into a WindowData and opens this window with it. Each open box thus has its own data, although
 * one component serves them all. Initiate must run before anything is shown or closed.
 */
using com.stonecrow.vyr.services;

namespace com.stonecrow.vyr.gui;

/// <summary>
/// Single bits that can be combined: OkCancel is 3. The results are numbered separately, so Cancel
/// is 2 here but 1 there and a cast between them goes wrong.
/// </summary>
[Flags]
public enum GUIDialogWindowButtons
{
    Ok = 1,
    Cancel = 2,
    OkCancel = Ok | Cancel,
    Custom = 4,
}

public enum GUIDialogWindowResult
{
    Ok,
    Cancel,
    Custom,
}

public enum GUIDialogWindowType
{
    Information,
    Confirmation,
    Warning,
    Error,
    Custom,
}

/// <summary>
/// UserData is the object given to the full Show, and null for boxes opened by the shorter ones.
/// </summary>
public readonly record struct GUIDialogWindowActionArgs(GUIDialogWindowResult Result, object? UserData);

public delegate void GUIDialogWindowAction(GUIDialogWindowActionArgs args);

/// <summary>The message box of a scene. Several may wait; the callback runs after the box is closed. So far it has no picture.</summary>
public partial class GUIDialogWindow : SceneComponent, IGUIManagedWindow
{
    private GUIWindowManager m_windowManager = null!;

    public void Initiate(GUIWindowManager windowManager) => m_windowManager = windowManager;

    public IGUIManagedWindowHandle ShowMessage(string text, FeedbackNotificator? notificator) =>
        Show(text, GUIDialogWindowButtons.Ok, GUIManagedWindowDepth.Normal, null, notificator, null);

    public IGUIManagedWindowHandle ShowNetworkMessage(string text, GUIDialogWindowAction? action) =>
        Show(text, GUIDialogWindowButtons.Ok, GUIManagedWindowDepth.Network, null, null, action);

    public IGUIManagedWindowHandle Show(string text, GUIDialogWindowButtons buttons, FeedbackNotificator? notificator, GUIDialogWindowAction? action) =>
        Show(text, buttons, GUIManagedWindowDepth.Normal, null, notificator, action);

    public IGUIManagedWindowHandle Show(
        string text, GUIDialogWindowButtons buttons, GUIManagedWindowDepth depth, object? userData, FeedbackNotificator? notificator, GUIDialogWindowAction? action) =>
        m_windowManager.WindowShow(this, depth, new WindowData(text, buttons, userData, notificator, action));

    /// <summary>
    /// Doesn't run the box's callback itself; ButtonClick does that.
    /// </summary>
    public void Close(IGUIManagedWindowHandle handle) => m_windowManager.WindowClose(handle);

    /// <summary>What a press on a button of the topmost box does.</summary>
    internal void ButtonClick(GUIDialogWindowResult result)
    {
        // Other windows may be open too, so this takes the last entry that belongs to this one. It
        // raises an error if there is none.
        var handle = m_windowManager.Windows.Last(open => ReferenceEquals(open.Window, this));
        var data = (WindowData)handle.Data!;
        // Closed before the callback runs, so that the callback can open a new box without having
        // it closed here.
        Close(handle);
        data.Action?.Invoke(new GUIDialogWindowActionArgs(result, data.UserData));
    }

    internal sealed record WindowData(
        string Text, GUIDialogWindowButtons Buttons, object? UserData, FeedbackNotificator? Notificator, GUIDialogWindowAction? Action);
}
