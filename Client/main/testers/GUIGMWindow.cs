namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A tester's tool that sends a typed command. Nothing in the game opens it; the server decides what a command may do.</summary>
public sealed class GUIGMWindow : SceneComponent
{
    private const int PushTitleText = 210000, PushText = 210001;

    [FromTemplate] private UITextField m_command = null!;
    [FromTemplate] private UITextField m_args = null!;

    public void Show() => SceneObject.SetActive(true);

    public void ClosePanel() => SceneObject.SetActive(false);

    public void SendCommand()
    {
        var command = m_command.Value.Trim();
        SCDebug.Info(command == "" ? "Command Is Null" : "SendCommand command = " + command);
        if (command != "")
            Utils.SendCommonRequest(command, m_args.Value.Trim());
    }

    public void PushTest() => TrialNotification.Schedule(PushTitleText, PushText);
}
